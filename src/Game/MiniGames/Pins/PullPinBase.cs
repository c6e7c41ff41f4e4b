namespace Lumaren.Game;

/// <summary>
/// The heart of a pin level: it lets things drop in, asks for what the patient needs, and plays the end. There are two kinds,
/// which differ in what the nurse does.
/// </summary>
public abstract class PullPinBase : OneInScene<PullPinBase>
{
    private const float UntilNextReal = 0.2f;
    private const float UntilNextOther = 0.01f;

    /// <summary>More of either kind than any level has room for.</summary>
    private const int MostItems = 60;

    private readonly List<PullPinItem> lstAllItem = [];

    /// <summary>All that belongs to the play, hidden until the level opens.</summary>
    public SceneObject _gp { get; set; } = null!;

    /// <summary>Makes something at a place.</summary>
    public Func<Picture, Vector2, SceneObject> objReal { get; set; } = null!;

    public Func<Picture, Vector2, SceneObject> objFake { get; set; } = null!;

    public Picture[] _sprItemReal { get; set; } = [];

    public Picture[] _sprItemFake { get; set; } = [];

    /// <summary>What the patient asks for.</summary>
    public Picture _sprItemOrder { get; set; } = null!;

    public Vector2[] spawnPosReal { get; set; } = [];

    public Vector2[] spawnPos { get; set; } = [];

    /// <summary>How hard springy walls throw, sideways and upwards.</summary>
    public float speedItem { get; set; }

    public float speedJumpItem { get; set; }

    public IReadOnlyList<PullPinCrossbar> lstPin { get; set; } = [];

    /// <summary>Some can still be pulled. Toggles only turn.</summary>
    public bool HasPins => lstPin.Any(static pin => pin is { id: PullPinCrossbar.Pin, isStart: false });

    /// <summary>Tells the player to be quick, in levels where it matters.</summary>
    public SceneObject? addSpeed { get; set; }

    protected static PullPinMode Stage => PullPinMode.Instance!;

    protected static PullPinGameController Game => PullPinGameController.Instance!;

    /// <summary>Runs when the level begins and after every tap: now or never for the last pin.</summary>
    public void SetClick()
    {
        if (GameSetting.PlusSpeed == 1 && lstPin is [{ isStart: false }, { isStart: true }, { isStart: true }, ..])
        {
            addSpeed?.Active = true;
        }
    }

    /// <summary>The patient gets what he needs.</summary>
    public abstract void LoadGameWin();

    /// <summary>Nothing will come any more.</summary>
    public abstract void LoadGameLose();

    public Picture RandomReal() => Any(_sprItemReal);

    /// <summary>An explosion throws everything.</summary>
    public void KnockBack() => lstAllItem.FindAll(static item => item.Exists()).ForEach(static item => item.KnockBack());

    protected override void OnEnable() => Game.countItemReal = Game.countItemFake = Game.countPin = 0;

    protected override void OnStart()
    {
        _gp.Active = false;
        Stage.HideOrder();
        Run(Open());
        SetClick();
    }

    /// <summary>The nurse learns what is asked for, and the pins answer.</summary>
    protected abstract IEnumerator<Wait> Open();

    protected void Begin()
    {
        _gp.Active = true;
        Run(Spawn());
    }

    protected void Order()
    {
        AudioManager.PlaySoundBB();
        Stage.ShowOrder(_sprItemOrder);
        Game.isPLay = true;
    }

    private IEnumerator<Wait> Spawn()
    {
        for (var i = 0; i < Math.Min(GameSetting.PinNumReal, MostItems) && spawnPosReal.Length > 0; i++)
        {
            Drop(objReal, _sprItemReal, spawnPosReal);
            yield return Pause(UntilNextReal);
        }
        for (var i = 0; i < Math.Min(GameSetting.PinNumFake, MostItems) && spawnPos.Length > 0; i++)
        {
            Drop(objFake, _sprItemFake, spawnPos);
            yield return Pause(UntilNextOther);
        }
    }

    private static Wait Pause(float seconds)
    {
        var left = seconds;
        return Wait.Until(() => !Game.isPause && (left -= Clock.Delta) <= 0);
    }

    private void Drop(Func<Picture, Vector2, SceneObject> make, Picture[] looks, Vector2[] places)
    {
        var item = World.Place(make(Any(looks), Any(places)), _gp);
        lstAllItem.Add(item.Get<PullPinItem>()!);
    }

    private static T Any<T>(T[] all) => all[Chance.Range(0, all.Length)];
}
