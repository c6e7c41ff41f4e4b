/*
 * Builds the screen's tree of objects and fits it to the window. Template makes the controller
 * first and then the tree around it; on the way, Into and plain assignments fill the fields that
 * start as null, so nothing may use them before Template has run. MakeStairs supplies the part
 * with the scrolled steps and the gold pass button. FitWindow runs from UpdateUI and again on each
 * frame, so it works only from current sizes and the open tab.
 */
namespace Lumaren.Game;

public sealed partial class SeasonPassController
{
    /// <summary>Left of the stairs stand the two rows' names.</summary>
    private const float RoomForRows = 286;

    /// <summary>
    /// Left free after the last step; BuildStairs adds it once to the width of what is scrolled.
    /// </summary>
    private const float EndOfStairs = 24;
    /// <summary>
    /// How far the milestone stands from the middle of the upper edge, to the right or, on a wide
    /// screen with the stairs open, to the left.
    /// </summary>
    private const float BesideBanner = 566;
    /// <summary>
    /// Used instead on a wide screen while the quests are open.
    /// </summary>
    private const float BesideQuests = 860;

    /// <summary>What the stairs need.</summary>
    private const float UsualHeight = 842;

    /// <summary>Beside the medals stands the button to the next level.</summary>
    private const float RoomForPlay = 482;

    /// <summary>The frame around everything covers so much of what it shows.</summary>
    private const float Edge = 4;

    /// <summary>
    /// Made with the controller and only hung into the tree by Template, as are the land, the
    /// bubbles and the scroll animation.
    /// </summary>
    private readonly SeasonMilestone milestone = new(anchor: Anchor.Top);
    private readonly SeasonLand land = new();
    /// <summary>
    /// Holds the speech bubbles that the ShowBubble methods open; they pass it on as the place to
    /// put them.
    /// </summary>
    private readonly Box bubbles = new("Bubbles");

    /// <summary>Gifts pop in as the stairs are scrolled.</summary>
    private readonly ScrollAnimController animSroll = new();

    /// <summary>What the stairs are made of.</summary>
    public Box steps = null!;

    /// <summary>
    /// Scrolls sideways only. Each move calls Climb, which lowers the steps in proportion, so the
    /// stairs seem to stay level.
    /// </summary>
    public ScrollView track = null!;
    public SeasonProgress progress = null!;
    /// <summary>
    /// SelectTab shows either this or the quests, never both.
    /// </summary>
    public Box stairs = null!;
    public Box quests = null!;

    /// <summary>Takes the place of its button once it is sold.</summary>
    public Box objHasGold = null!;

    /// <summary>A quest is done, and its medals wait.</summary>
    public Dot objQuestDone = null!;

    /// <summary>When there will be other quests.</summary>
    public Caption objNextQuests = null!;

    public PushButton btnUnlock = null!;
    /// <summary>
    /// Lies on the same spot as btnReward; SelectTab shows the one that leads to the other tab.
    /// </summary>
    public RoundButton btnTask = null!;
    public RoundButton btnReward = null!;
    /// <summary>
    /// ShowSales decides every second whether it is seen.
    /// </summary>
    public RoundButton btnSpeedUp = null!;
    public PushButton btnPlay = null!;

    [Template("Prefabs/UI/Map/UISeasonPass")]
    internal static SceneObject Template()
    {
        // Has to exist before the tree, whose buttons take its methods as handlers and whose parts
        // are stored in its fields.
        var popup = new SeasonPassController();
        return new PopupScreen(popup, new Box("Screen")
        {
            new Box("Window", (-80, -150), at: (0, -56), anchor: Anchor.Fill)
            {
                new TapArea(),
                new Box("Content", (-2 * Edge, -2 * Edge), anchor: Anchor.Fill)
                {
                    new Image("season/sky"),
                    new Clipping(),
                    new Clouds("season/sky-cloud", (330, -170, 1), (660, -190, 0.7f), (1010, -130, 0.85f), (1420, -210, 0.75f)),
                    popup.land.Later(),
                    popup.MakeStairs(),
                    new Box("Quests") { new Row(30) { Align = Anchor.Centre } }.Into(out popup.quests).Later(),
                    new Caption("", Lettering.Body, (900, 44), at: (0, -266)).Into(out popup.objNextQuests).Later(),
                },
                new Box("Frame") { new Frame("season/window", (80, 80)) },
                new SeasonProgress(1180, at: (62, 17), anchor: Anchor.BottomLeft) { Explain = popup.OnClickBtnAddPoint }.Into(out popup.progress),
                new PushButton("Common/Play", icon: "ui/play-white", size: (302, 106), at: (-58, 12), anchor: Anchor.BottomRight) { Tapped = popup.OnClickBtnGoOn }.Into(out popup.btnPlay),
                new RoundButton("ui/info", at: (34, -56), anchor: Anchor.TopLeft) { Name = "Info", Tapped = popup.OnClickBtnInfo },
                new RoundButton("offers/daily-tasks", ButtonColour.Teal, (127, -56), Anchor.TopLeft) { Name = "Quests", Tapped = popup.OnClickBtnTask, Face = { new Dot().Into(out popup.objQuestDone) } }.Into(out popup.btnTask),
                new RoundButton("ui/gift", ButtonColour.Teal, (127, -56), Anchor.TopLeft) { Name = "Stairs", Tapped = popup.OnClickBtnReward }.Into(out popup.btnReward),
                new RoundButton("rewards/RANK_SSP", ButtonColour.Violet, (220, -56), Anchor.TopLeft) { Name = "SpeedUp", Tapped = popup.OnClickBtnSpeedUpPack }.Later().Into(out popup.btnSpeedUp),
                popup.milestone,
                new SeasonBanner(at: (0, 40), anchor: Anchor.Top),
                new EventClock(SeasonPassManager.Event, at: (0, -78), anchor: Anchor.Top),
                popup.bubbles,
            },
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out popup.btnClose),
        });
    }

    /// <summary>The stairs, and the names of both rows on the ground before them.</summary>
    private Box MakeStairs()
    {
        // Made ahead of the tree because anchor and place are set after scaling. The price is that
        // of the first pass, so Passes needs an entry by now.
        btnUnlock = MarketPrice.Button(SeasonPassManager.Passes[0], PushButton.Large, OnClickBtnUnlock).Times(0.72f);
        (btnUnlock.Anchor, btnUnlock.At) = (Anchor.Bottom, new(0, 4));
        // The view is 286 narrower than the track and moved right by half of that, 143: its left
        // edge leaves room for the row names while its right edge stays at the border.
        return new Box("Track")
        {
            new Box("View", (-RoomForRows, 0), at: (RoomForRows / 2, 0), anchor: Anchor.Fill)
            {
                (track = new ScrollView(vertical: false, horizontal: true) { Moved = Climb }),
                animSroll,
                new Box("Content", (0, 0), anchor: Anchor.AlongLeft) { new Box("Steps").Into(out steps) },
            },
            new Box("Ground", (RoomForRows, 204), anchor: Anchor.BottomLeft) { new Frame("season/step-reached", (184, 156)) },
            new Box("GoldPass", (214, 290), at: (20, 366), anchor: Anchor.BottomLeft)
            {
                new Frame("season/cell-gold", (140, 140)),
                new SeasonTicket(0.82f, at: (0, 66)),
                new Caption("SeasonPass/GoldPass", Lettering.Number with { Size = 29 }, (196, 72), at: (0, -30)),
                btnUnlock,
                new Icon("season/tick", 64, at: (0, 22), anchor: Anchor.Bottom).Into(out objHasGold),
            },
            new Box("Free", (214, 148), at: (20, 206), anchor: Anchor.BottomLeft)
            {
                new Frame("season/cell-free-done", (140, 140)),
                new Icon("ui/gift", 68, at: (0, 20)),
                new Caption("Common/Free", Lettering.Number with { Size = 29 }, (196, 40), at: (0, -42)),
            },
        }.Into(out stairs);
    }

    /// <summary>A high window has room for larger steps. In a long one the stairs reach the sky on the right.</summary>
    private void FitWindow()
    {
        var room = ((Box)stairs.Parent!).Size;
        // Grows but never shrinks: a room 1263 high gives 1.5, one of 700 gives 1. The anchors
        // below span 1/scale, so the enlarged stairs fill their parent again: two thirds times 1.5
        // is 1.
        var scale = Math.Max(1, room.Y / UsualHeight);
        // They hold on to the lower left.
        (stairs.Anchor, stairs.Pivot, stairs.LocalScale) = (new(new(-0.5f / scale), new(0.5f / scale)), Vector2.Zero, new(scale));
        // Depends on the open tab too, and as this runs on each frame, SelectTab needn't move the
        // milestone itself.
        milestone.At = new((GameUtils.IsScreenMax(), stairs.Active) switch { (true, true) => -BesideBanner, (true, _) => BesideQuests, _ => BesideBanner }, -36);
        // A room 1500 wide leaves 1018 for the bar; from 1662 on it stays at 1180.
        progress.Fit(Math.Min(1180, room.X - RoomForPlay));
    }
}
