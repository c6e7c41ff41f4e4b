namespace Lumaren.Game;

/// <summary>
/// Says for a moment what holds the player up, and points at the bed that has to be cleaned. It lies over the strip with the goal,
/// the only place that hides nobody and nothing to tap in any ward.
/// </summary>
public sealed class ClearBedController : OneInScene<ClearBedController>
{
    private const float UntilGone = 2;

    private static readonly Vector2 s_onPillow = new(0.1f, 0.6f);

    /// <summary>The strip's icon stands out at its left.</summary>
    private static readonly Vector2 s_overIcon = new(-16, 9);

    private readonly PointingHand _hand = new();
    private Box _bubble = null!;
    private Label _text = null!;

    [Template("Prefabs/UI/Gameplay/UINotificationGamePlay")]
    internal static SceneObject Template()
    {
        var notice = new ClearBedController();
        notice._bubble = new Box("Bubble", (660, 72), anchor: Anchor.Top)
        {
            new Frame("ui/tip", (80, 80)),
            new Caption("", Lettering.Heading, (600, 60)).Into(out notice._text),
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

    protected override void OnStart()
    {
        _text.SetTextI18n(TermOf(GameSetting.NotificationGamePlay));
        if (GameSetting.NotificationGamePlay == NoticeKind.CleanBed)
        {
            GameController.isShowHandClear = true;
            World.Place(_hand);
            _hand.PointAt(Vector2.Transform(s_onPillow, DevicesController.Instance._Devices_Bed[GameController.Instance!.iDBedClearBed]!.Object.Matrix));
        }
        _bubble.At = (UIGameplay.Instance?.progressBar.At ?? default) + s_overIcon;
        _bubble.LocalScale = new(0.6f);
        _bubble.ScaleTo(1, 0.25f).With(Ease.OutBack).OnRealTime();
        CallLater(nameof(OnClickBtnClose), UntilGone, OnClickBtnClose);
    }

    protected override void OnDestroy()
    {
        _hand.Destroy();
        base.OnDestroy();
    }

    private static string TermOf(int notice) => notice switch
    {
        NoticeKind.CleanBed => "TutorialGamePlay/Tut_cleanbed",
        // Where nothing may be thrown away, or nothing can be, nobody is sent to the bin.
        NoticeKind.TrayFull => GameSetting.Condition2 == 1 || !NurseController.Instance.nurseMovement.HasRubbish
            ? "TutorialGamePlay/Tut_full tray"
            : "TutorialGamePlay/Tut_full tray_bin",
        NoticeKind.NotReady => "TutorialGamePlay/Tut_preparing",
        _ => "TutorialGamePlay/Tut_full bed",
    };
}
