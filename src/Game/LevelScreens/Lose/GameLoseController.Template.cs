/*
 * Builds the lose screen and keeps hold of the parts that change. Template only lays them out:
 * UpdateUI and ShowWays fill texts, icons and buttons, Present moves the progress bar, the heart
 * and the nurse, and ShowPack makes room for a pack. The fields are null until Template has run,
 * so a controller made in any other way cannot be shown.
 */
namespace Lumaren.Game;

public sealed partial class GameLoseController
{
    /// <summary>
    /// Serves two ends: ShowWays gives it the words and icon for trying again, or those for the map
    /// when CanTryAgain is false.
    /// </summary>
    public PushButton btnTryAgain = null!;
    public Button btnWatchAds = null!;
    /// <summary>
    /// Appears only in an ordinary level and while Skips is above zero.
    /// </summary>
    public Button btnSkip = null!;
    /// <summary>
    /// Emptied by UpdateUI and counted up by Present, so it stays blank for the first second.
    /// </summary>
    public Label txtCoin = null!;
    /// <summary>
    /// Carries its own slash, as in "/12", because the number reached stands in a label of its own
    /// to the left.
    /// </summary>
    public Label txtGoal = null!;
    public Label txtAdvice = null!;
    public Label txtCoinAds = null!;
    /// <summary>
    /// The label of btnWatchAds itself, taken from the same PushButton, so that ShowWays can put in
    /// how many passes are left: Num 3 with 1 used gives 2.
    /// </summary>
    public Label txtAds = null!;
    public Label txtProcessSkip = null!;
    public Icon imgFinish = null!;

    /// <summary>The rule that was broken, if it was one.</summary>
    public Icon imgRule = null!;
    /// <summary>
    /// Runs on the share of the goal, not on the count: 6 of 12 is 0.5.
    /// </summary>
    public ProgressBar progress = null!;
    public BreakingHeart heart = null!;
    /// <summary>
    /// Starts out as "sorry" and changes to "encourage" at the end of Present. ShowPack hides her
    /// in a narrow window to make room for the pack.
    /// </summary>
    public SideFigure nurse = null!;
    /// <summary>
    /// Hidden when coinAdsUpgrade is zero or less, so that no "+0" is shown.
    /// </summary>
    public Box objCoinAds = null!;
    public Box buttons = null!;
    /// <summary>
    /// Kept so that ShowPack can move it left in a narrow window, from 150 to -170.
    /// </summary>
    public Card card = null!;

    /// <summary>Covers the ward while it is built anew.</summary>
    public Box imgBlack2 = null!;

    /// <summary>
    /// Each Into stores a part in the popup while the tree is being built, so a part taken out of
    /// the tree also needs its field and the code that uses it changed.
    /// </summary>
    [Template("Prefabs/UI/Gameplay/UIGameLose")]
    internal static SceneObject Template()
    {
        var popup = new GameLoseController { playSoundOpen = false };
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("sorry", at: (-560, -370)).Into(out popup.nurse),
            new Card("GameLose/Title", (800, 620), closes: false, at: (150, -20))
            {
                new BreakingHeart(at: (0, 166)).Into(out popup.heart),
                new Icon("level/nobody-leaves", 84, at: (60, -66), anchor: Anchor.TopLeft).Into(out popup.imgRule),
                new Box("Goal", (640, 70), at: (0, 26))
                {
                    new Icon("ui/coin", 70, anchor: Anchor.Left).Into(out popup.imgFinish),
                    new ProgressBar(360, at: (-30, 0)).Into(out popup.progress),
                    new Caption("", Lettering.Counter, (90, 60), at: (-80, 0), anchor: Anchor.Right, align: Anchor.Right).Into(out popup.txtCoin),
                    new Caption("", Lettering.Number, (80, 60), anchor: Anchor.Right, align: Anchor.Left).Into(out popup.txtGoal),
                },
                new Caption("", Lettering.Heading, (680, 110), at: (0, -74)).Into(out popup.txtAdvice),
                new Box("Buttons", (760, 100), at: (0, 34), anchor: Anchor.Bottom)
                {
                    new Group(),
                    new PushButton("GameLose/TryAgain", icon: "ui/restart-white", size: (370, 100)) { Tapped = popup.OnClickBtnContinue, PopsIn = true }
                        .Into(out popup.btnTryAgain),
                    new PushButton("Gamelose_Bubble_SkipbyAds", ButtonColour.Blue, "ui/ad-white", size: (330, 100), at: (-200, 0)) { Tapped = popup.OnClickBtnWatchAdsPassLevel, Face = { Unpaid() } }
                        .Into(out popup.btnWatchAds).Into(out popup.txtAds),
                    new PushButton("GameLose/Skip", ButtonColour.Violet, "rewards/SKIP_LEVEL", size: (330, 100), at: (-200, 0)) { Buys = popup.OnClickBtnSkipLevel, Face = { Unpaid() } }
                        .Into(out popup.btnSkip).Into(out popup.txtProcessSkip),
                }.Into(out popup.buttons),
                new Box("Coins", (150, 64), at: (-44, -76), anchor: Anchor.TopRight)
                {
                    new Icon("ui/coin", anchor: Anchor.Left),
                    new Caption("", Lettering.Heading, (90, 60), at: (4, 0), anchor: Anchor.Right).Into(out popup.txtCoinAds),
                }.Into(out popup.objCoinAds),
            }.Into(out popup.card),
            new Box("Curtain") { new Image(Palette.Ink.WithOpacity(0)) }.Into(out popup.imgBlack2),
        });
    }

    /// <summary>Says on a button that passes the level what that costs.</summary>
    private static Note Unpaid()
    {
        // Made anew for each call, so the ad button and the skip button each have a note of their
        // own.
        var note = new Note("GameLose/Unpaid", at: (0, 33), anchor: Anchor.Top);
        note.Fit(0);
        return note;
    }

    /// <summary>
    /// Stages a lost level with a goal of 12 healed patients. It writes to the shared GameSetting
    /// and to the player's stored "RewardSkip" before SetData runs, and does not put the old values
    /// back.
    /// </summary>
    [Sample("Prefabs/UI/Gameplay/UIGameLose", Seconds = 3)]
    internal static void Sample(GameLoseController popup)
    {
        (GameSetting.Type, GameSetting.GoalLevel, GameSetting._CusFinishOrder) = (GoalType.PatientsHealed, 12, 10);
        Player.iap.SetInt("RewardSkip", 2);
        popup.SetData(30);
    }
}
