/*
 * Builds the popup for the day's gift ladder: a row of steps that scrolls sideways, two clocks,
 * and one spot shared by a free button, an ad button and a resting notice. Template fills the
 * controller's fields while it creates the tree, then adds a step for each table row and a
 * surprise at the end. Both buttons call ClickWatchAds, which goes by the steps taken, while
 * ShowTime decides which of the three is seen.
 */
namespace Lumaren.Game;

public sealed partial class DailyAdsController
{
    /// <summary>The steps, and behind them whatever may come.</summary>
    public Box steps = null!;

    /// <summary>
    /// UpdateUI glides it so that two taken steps stay in view: after five it stands 5 - 2 = 3
    /// steps along.
    /// </summary>
    public ScrollView scrollRect = null!;
    /// <summary>
    /// Shows Offer/Ended once no time is left, and txtNextDay is hidden then.
    /// </summary>
    public Label txtCountTime = null!;

    /// <summary>Says what that time leads to.</summary>
    public Caption txtNextDay = null!;

    /// <summary>
    /// Refreshed by ShowTime even while groupRest, which holds it, is hidden.
    /// </summary>
    public Label txtTimeDelay = null!;

    /// <summary>The first step of the day.</summary>
    public PushButton groupFree = null!;

    /// <summary>The others.</summary>
    public PushButton groupWatch = null!;

    /// <summary>The ladder rests.</summary>
    public Box groupRest = null!;

    [Template("Prefabs/UI/Map/DailyAds")]
    internal static SceneObject Template()
    {
        var popup = new DailyAdsController();
        var screen = new PopupScreen(popup, new GiftStand(880, new Card("DailyReward/Title", (880, 640))
        {
            new Box("View", (820, 270), at: (0, 74))
            {
                (popup.scrollRect = new ScrollView(vertical: false, horizontal: true)),
                new Box("Content", (LadderStep.Way * (Steps.Count + 1), 0), anchor: Anchor.AlongLeft) { new Box("Steps").Into(out popup.steps) },
            },
            new Caption("DailyReward/After", Lettering.Body, (800, 40), at: (0, -104)),
            new Caption("DailyReward/Next", Lettering.Body, (270, 40), at: (-268, -188)).Into(out popup.txtNextDay),
            new Caption("", Lettering.Counter, (270, 44), at: (-268, -226)).Into(out popup.txtCountTime),
            new PushButton("Common/Free", size: PushButton.Large, at: (90, -210)) { Name = "TakeStep", Tapped = popup.ClickWatchAds }.Into(out popup.groupFree),
            new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (350, 100), at: (90, -210)) { Name = "WatchStep", Tapped = popup.ClickWatchAds }
                .Into(out popup.groupWatch),
            new Box("Rest", (420, 100), at: (90, -210))
            {
                new Caption("Next_In", Lettering.Heading, (240, 50), at: (-90, 0)), new Caption("", Lettering.Counter, (170, 50), at: (120, 0)).Into(out popup.txtTimeDelay),
            }.Into(out popup.groupRest),
        }.Into(out popup.btnClose)));
        // Places count from 0 and labels from 1. The table must be loaded before this runs, as the
        // steps are built here only.
        foreach (var (place, step) in Steps.Index())
        {
            popup.steps.Add(new LadderStep(place, Words.Digits(place + 1), new PrizeTile(step.Rewards)));
        }
        // Its place is Steps.Count, where UpdateUI caps the number it passes to Show. The extra
        // step is why Content is Steps.Count + 1 wide.
        popup.steps.Add(new LadderStep(Steps.Count, Words.Digits(Steps.Count) + "+", PrizeTile.Surprise(), isLast: true));
        return screen;
    }

    [Sample("Prefabs/UI/Map/DailyAds")]
    internal static void Sample(DailyAdsController popup)
    {
        // Clears the counters first, so that the sample does not build on steps taken before.
        DailyRewardManager.ResetData();
        DailyRewardManager.SaveData();
        DailyRewardManager.SaveData();
        popup.UpdateUI();
    }
}
