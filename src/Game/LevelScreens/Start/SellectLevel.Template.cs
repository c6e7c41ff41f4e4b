/*
 * Builds the start card and the layer that explains the boosts. The signs are made first, then the
 * card that holds them, then the foot and the mission strip that hang on the card. Texts and
 * pictures that depend on the level come later from UpdateUI, while Explain, ClickPlay and
 * OnClickBtnWatch answer the buttons wired here.
 */
namespace Lumaren.Game;

public sealed partial class SellectLevel
{
    /// <summary>So far to the right the card stands.</summary>
    private const float BesideNurse = 120;

    /// <summary>
    /// Starts in the middle. OfferAdBoost moves it to X = 165 when btnAdsBoost shows at -165; both
    /// are 300 wide, which leaves a gap of 30 between them.
    /// </summary>
    public PushButton btnPlay = null!;
    public RoundButton btnInforBoost = null!;
    public PushButton btnAdsBoost = null!;
    public GoalSign imgType = null!;
    public GoalSign imgMode = null!;

    /// <summary>The marks of a run for survival, in place of a single goal.</summary>
    public GoalSign[] marks = null!;

    /// <summary>Nobody may leave; nothing may be thrown away.</summary>
    public GoalSign[] condition = null!;
    public Label txtLevel = null!;
    /// <summary>
    /// Kept because CheckShowEventWeekLy raises the card by RoomForEvent while the weekly mission
    /// shows.
    /// </summary>
    private Card _card = null!;
    /// <summary>
    /// Moves down by EventHeight while the weekly mission shows, to leave room for the strip.
    /// </summary>
    private Box _foot = null!;

    /// <summary>What the boost costs: an ad, until it has been watched.</summary>
    private readonly Icon _adSign = new("ui/ad-white", 38, at: (4, -8), anchor: Anchor.BottomRight);

    /// <summary>Asks which boosts to take along.</summary>
    public Caption txtBoosts = null!;
    public ManageBoostLevel manageBoost = null!;

    /// <summary>Tells what each boost does.</summary>
    public Box bgInforAllBoost = null!;

    [Template("Prefabs/UI/Map/UISellectLevel")]
    internal static SceneObject Template()
    {
        // The signs must exist before the card is built, because its Goals box takes them at once.
        // The tap handlers below read the popup's fields only when tapped, so they may be wired
        // before Into has filled those fields.
        var popup = new SellectLevel
        {
            imgType = new GoalSign(ExplainGoal),
            imgMode = new GoalSign(static () => I18nExtension.GetTextI18n("SL_Mode" + GameSetting.Mode)),
            marks = [.. Enumerable.Range(0, 3).Select(static _ => new GoalSign(ExplainGoal))],
            condition =
            [
                new GoalSign(static () => I18nExtension.GetTextI18n("Goal_Condition1"), "level/nobody-leaves", "SL_Cus_leave"),
                new GoalSign(static () => I18nExtension.GetTextI18n("Goal_Condition2"), "level/nothing-wasted", "SL_notrash"),
            ],
        };
        // The Goals box names marks[0] to marks[2] and both conditions one by one, so a change in
        // the length of either array has to be made here too.
        var card = new Card("Level", (880, 660), at: (BesideNurse, 0))
        {
            new Box("Goals", (820, 160), at: (0, 164)) { new Row(12) { Align = Anchor.Centre }, popup.imgType, popup.marks[0], popup.marks[1], popup.marks[2], popup.imgMode, popup.condition[0], popup.condition[1] },
            new Caption("SL_Boosts", Lettering.Heading, (400, 46), at: (0, 42)).Into(out popup.txtBoosts),
            new ManageBoostLevel("Sellect_Level", at: (0, -54)).Into(out popup.manageBoost),
            new RoundButton("ui/help-white", ButtonColour.Blue, at: (286, 46)) { Tapped = () => popup.Explain(true) }.Times(0.8f).Into(out popup.btnInforBoost),
            new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/gift", size: (300, 84), at: (-165, 40), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnWatch }
                .Into(out popup.btnAdsBoost),
            new PushButton("Common/Play", icon: "ui/play-white", size: (300, 100), at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.ClickPlay, PopsIn = true }
                .Into(out popup.btnPlay),
            Explanations(popup),
        };
        // Hangs the sign on the button's icon, which is why it waits until Into has set
        // btnAdsBoost. OfferAdBoost later swaps the gift for the picture of the boost and the ad
        // sign for a check.
        popup.btnAdsBoost.Icon!.Add(popup._adSign);
        (popup._card, popup.txtLevel, popup.btnClose) = (card, card.Title!, card.Close!.Button);
        popup._foot = DecorateForFestival(card);
        // Placed EventHeight under the card's bottom edge, the same distance by which the foot
        // gives way.
        card.Add(new MissionStrip(popup.ShowEventWeekLy, at: (0, -EventHeight), anchor: Anchor.Bottom).Into(out popup.objEventWeekLy));
        return new PopupScreen(popup, new Box("Panel") { new SideFigure("popup", at: (-536, -370)), card });
    }

    [Sample("Prefabs/UI/Map/UISellectLevel")]
    internal static void Sample(SellectLevel popup)
    {
        // UpdateUI reads these settings, so they are set before it runs. AgainstTheClock makes
        // imgMode show, and a Condition1 of 1 shows the first condition.
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 20;
        (GameSetting.Type, GameSetting.Goal1, GameSetting.Mode, GameSetting.Time, GameSetting.Condition1) = (GoalType.Coins, 300, LevelMode.AgainstTheClock, 120, 1);
        popup.UpdateUI();
    }

    /// <summary>
    /// Lists an icon and a text for each boost in LevelBoost.All, in that order.
    /// </summary>
    private static Box Explanations(SellectLevel popup)
    {
        var list = new Box("Explanations", (656, 580), at: (0, -12))
        {
            // It covers the button that opens it. Whoever clicks that twice wants to read.
            new Button { OnceRead = () => popup.Explain(false) },
            new Frame("ui/tile", (80, 80)),
        };
        for (var i = 0; i < LevelBoost.All.Count; i++)
        {
            var boost = LevelBoost.All[i];
            // Rows are 130 apart: four boosts stand at 195, 65, -65 and -195, evenly about the
            // middle. A fifth would land at -325, beyond the lower edge of a box 580 high.
            list.Add(new Icon(boost.Icon, 76, at: (-260, 195 - 130 * i)));
            list.Add(new Caption(
                GameUtils.GetInforBoost(BoostRewards.RewardOf(boost.Type)), Lettering.Body, (480, 100), at: (50, 195 - 130 * i), align: Anchor.Left));
        }
        // Explain switches this box on and off, and OnClickBtnClose looks at whether it is active
        // to tell going back to the boosts from leaving the card.
        return list.Later().Into(out popup.bgInforAllBoost);
    }
}
