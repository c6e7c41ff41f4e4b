namespace Lumaren.Game;

/// <summary>The stage beside the pins: a hut, open to the front, with the patient in his chair and the nurse.</summary>
public sealed class PullPinMode : Component
{
    /// <summary>Where the nurse waits, fetches and serves, from the middle of the hut.</summary>
    public const float Waiting = -0.95f;
    public const float Table = -1.5f;
    public const float Chair = -0.25f;

    private const float BubbleTime = 0.3f;

    /// <summary>Where the carried thing is while the nurse lifts it, holds it and hands it over.</summary>
    private static readonly Vector2[] lstPoint = [new(-0.45f, 0.55f), new(0.28f, 0.52f), new(0.6f, 0.72f)];

    private readonly SceneObject _nurse;
    private readonly Figure anminNurse;
    private readonly Sprite _head;
    private readonly Sprite SpritemNurse;
    private readonly SceneObject objCusOrder;

    public PullPinMode(SceneObject hut, SceneObject nurse, Sprite head, SceneObject order, Sprite wish, Sprite carried)
    {
        (_nurse, _head, objCusOrder, SpritemCus, SpritemNurse) = (nurse, head, order, wish, carried);
        anminNurse = nurse.Get<Figure>()!;
        hut.Add(this);
    }

    public static PullPinMode? Instance { get; private set; }

    /// <summary>What the patient asks for.</summary>
    public Sprite SpritemCus { get; }

    public void Play(string animation, bool loop = true, float speed = 1) => anminNurse.Play(0, animation, loop, speed);

    public void WalkTo(float place, float seconds) => _nurse.MoveTo(new(place, _nurse.LocalPosition.Y), seconds).With(Ease.Linear);

    /// <summary>The patient's face.</summary>
    public void Show(string head) => _head.Picture = Pictures.Get(head);

    public void ShowOrder(Picture wish)
    {
        SpritemCus.Picture = wish;
        objCusOrder.Active = true;
        objCusOrder.LocalScale = Vector2.Zero;
        objCusOrder.ScaleTo(1, BubbleTime).With(Ease.OutBack);
    }

    public void CloseOrder() => objCusOrder.ScaleTo(0, BubbleTime).With(Ease.InBack);

    /// <summary>Takes the bubble away, and whatever the nurse carries.</summary>
    public void HideOrder() => objCusOrder.Active = SpritemNurse.Object.Active = false;

    /// <summary>The nurse has this in her hands, at one of three heights.</summary>
    public void Carry(Picture thing, int point)
    {
        SpritemNurse.Picture = thing;
        SpritemNurse.Object.Active = true;
        SpritemNurse.Object.LocalPosition = lstPoint[point];
    }

    /// <summary>A new attempt finds everybody as at first.</summary>
    public void Reset()
    {
        _nurse.StopTweens();
        _nurse.LocalPosition = new(Waiting, _nurse.LocalPosition.Y);
        Show("pins/patient-poorly");
        HideOrder();
    }

    protected override void OnEnable()
    {
        if (Instance.Exists() && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Reset();
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;
}
