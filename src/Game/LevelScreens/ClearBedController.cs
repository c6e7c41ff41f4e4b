namespace Lumaren.Game;

/// <summary>Says for a moment what holds the player up, and points at the bed that has to be cleaned.</summary>
public sealed class ClearBedController : Component
{
    private const float UntilGone = 2;

    private static readonly Vector2 s_onPillow = new(0.1f, 0.6f);

    private readonly PointingHand _hand = new();
    private Box _bubble = null!;
    private Label _text = null!;

    public static ClearBedController? Instance { get; private set; }

    [Template("Prefabs/UI/Gameplay/UINotificationGamePlay")]
    internal static SceneObject Template()
    {
        var notice = new ClearBedController();
        notice._bubble = new Box("Bubble", (460, 84), at: (0, 26), anchor: Anchor.Bottom)
        {
            new Frame("ui/tip", (80, 80)),
            new Caption("", Lettering.Body, (420, 70)).Into(out notice._text),
        };
        return new Box("Notice") { notice, notice._bubble };
    }

    /// <summary>Takes the bubble away; the next one may come.</summary>
    public void OnClickBtnClose()
    {
        if (GameController.Instance is { } level)
        {
            level.isCheck = false;
        }
        GameController.isShowHandClear = false;
        Object.Destroy();
    }

    protected override void OnEnable() => Instance = this;

    protected override void OnStart()
    {
        _text.SetTextI18n(TermOf(GameSetting.NotificationGamePlay, GameSetting.IDHospital));
        if (GameSetting.NotificationGamePlay == NoticeKind.CleanBed)
        {
            GameController.isShowHandClear = true;
            World.Place(_hand);
            _hand.PointAt(DevicesController.Instance._Devices_Bed[GameController.Instance!.iDBedClearBed]!.Object.Position + s_onPillow);
        }
        _bubble.LocalScale = new(0.6f);
        _bubble.ScaleTo(1, 0.25f).With(Ease.OutBack).OnRealTime();
        CallLater(nameof(OnClickBtnClose), UntilGone, OnClickBtnClose);
    }

    protected override void OnDestroy()
    {
        _hand.Destroy();
        Instance = Instance == this ? null : Instance;
    }

    /// <summary>Other hospitals have other places to lie than beds.</summary>
    private static string TermOf(int notice, int hospital) => (notice, hospital) switch
    {
        (NoticeKind.CleanBed, 3) => "TutorialGamePlay/Tut_cleanbenchpress",
        (NoticeKind.CleanBed, 4) => "TutorialGamePlay/Tut_cleanbicycle",
        (NoticeKind.CleanBed, _) => "TutorialGamePlay/Tut_cleanbed",
        (NoticeKind.TrayFull, _) => "TutorialGamePlay/Tut_full tray",
        (NoticeKind.NotReady, _) => "TutorialGamePlay/Tut_preparing",
        (_, 3) => "TutorialGamePlay/Tut_full_benchpress",
        (_, 4) => "TutorialGamePlay/Tut_full_bicycle",
        _ => "TutorialGamePlay/Tut_full bed",
    };
}
