/*
 * Builds the window of the fashion week and holds the parts that change while it is open. Template
 * creates the controller first, because the tree takes finished parts and tap handlers from it,
 * and fills the remaining fields while the tree is put together. The intro and the gifts share one
 * area, and Rebuild shows one or the other, depending on whether the player knows the week.
 */
namespace Lumaren.Game;

public sealed partial class FashionWeekController
{
    private const float SizeOfNurse = 0.86f;

    private readonly EmeraldProgress progress = new(at: (72, 272));
    internal readonly SideFigure nurse = new("popup", (-560, -304));

    /// <summary>How emeralds are earned.</summary>
    public readonly EmeraldPages pages = new();

    private readonly Box bubbles = new("Bubbles");

    /// <summary>What the week is about.</summary>
    public Box intro = null!;

    /// <summary>Its gifts, and what leads there.</summary>
    public Box week = null!;

    /// <summary>
    /// Rebuild makes the content one Way wide for each gift and glides to where the player stands.
    /// With six gifts reached and the first four taken, that is min(6, 4 + 1) = 5, so it moves by
    /// four Ways; below 4 it stays at the start.
    /// </summary>
    public ScrollView row = null!;
    public Box tiers = null!;
    public PushButton btnPlay = null!;
    /// <summary>
    /// Rebuild shows it only if the week is known and not over, a gift is left to reach and
    /// emeralds are on offer. FollowTime hides it at the end.
    /// </summary>
    public PushButton btnEmeralds = null!;

    [Template("Prefabs/UI/Map/UIFashionWeek")]
    internal static SceneObject Template()
    {
        var popup = new FashionWeekController();
        // Multiplies the scale that the figure already has instead of replacing it.
        popup.nurse.LocalScale *= SizeOfNurse;
        return new PopupScreen(popup, new Card(null, (1645, 818), at: (0, -56))
        {
            new Box("Booth", (432, 724), at: (-568, -10)) { new Frame("fashion-week/booth", (140, 140)) },
            new Halo(380, at: (-568, 56)),
            new Box("Rug", (404, 88), at: (-568, -302)) { new Image("wardrobe/rug") },
            popup.nurse,
            new Runway(at: (111, 408)).Times(1.2f),
            new EventClock(DataFashionWeek.Event, at: (650, 272)).Times(1.16f),
            new Box("Intro", (1130, 440), at: (231, 0))
            {
                new Column(16) { Align = Anchor.Centre },
                new Promise("fashion-week/booth", Pictures.Get("fashion/emerald"), "FashionWeek/Intro_emeralds", 1080),
                new Promise("fashion-week/booth", Pictures.Get("ui/gift"), "FashionWeek/Intro_gifts", 1080),
                new Promise("fashion-week/booth", GameUtils.GetFashionIcon(DataFashionWeek.Month?.IDFashion ?? 0, 1) ?? Pictures.Get("ui/hanger"), "FashionWeek/Intro_clothes", 1080),
            }.Into(out popup.intro),
            new Box("Week")
            {
                popup.progress,
                new Box("View", (1130, 360), at: (231, 0)) { (popup.row = new ScrollView(vertical: false, horizontal: true)), new Box("Content", (0, 0), anchor: Anchor.AlongLeft) { new Box("Tiers").Into(out popup.tiers) } },
            }.Into(out popup.week),
            new RoundButton("ui/help-white", at: (-284, -304)) { Name = "HowToPlay", Tapped = popup.ShowPages },
            new PushButton("FashionWeek/Emeralds", ButtonColour.Blue, "fashion/emerald", (332, 106), at: (130, -297)) { Tapped = popup.OnClickBtnEmeralds }.Into(out popup.btnEmeralds),
            new PushButton("Common/Play", icon: "ui/play-white", size: (332, 106), at: (618, -297)) { Name = "GoOn", Tapped = popup.OnClickBtnPlay }.Into(out popup.btnPlay),
            popup.bubbles,
            popup.pages,
        }.FillsWindow());
    }
}
