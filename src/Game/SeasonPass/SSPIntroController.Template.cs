/*
 * Builds the screen that introduces a season: banner, clock, three promises, a dressed figure and
 * the button that leads to the stairs. The season's fashion ID supplies both the picture for the
 * clothes and what the figure wears. OnStart plays the figure's animation, so nurse must be bound
 * here.
 */
namespace Lumaren.Game;

public sealed partial class SSPIntroController
{
    private const float SizeOfNurse = 0.8f;

    public PushButton btnPlay = null!;
    public SideFigure nurse = null!;

    [Template("Prefabs/UI/Map/UISSPIntro")]
    internal static SceneObject Template()
    {
        var popup = new SSPIntroController();
        // One ID serves all four parts of the outfit. If it has no icon, the promise of clothes
        // shows a hanger instead.
        var part = SeasonPassManager.IDFashion;
        var screen = new PopupScreen(popup, new Card(null, (1380, 800), at: (0, -56))
        {
            new SeasonBanner(at: (0, 54), anchor: Anchor.Top).Times(1.34f),
            new EventClock(SeasonPassManager.Event, at: (0, -106), anchor: Anchor.Top),
            new Box("Rules", (804, 420), at: (-228, 8))
            {
                new Column(14),
                new Promise("season/cell-free", SeasonPassManager.LoadObject("medal"), "SeasonPass/Intro_medals", 804),
                new Promise("season/cell-free", Pictures.Get("ui/gift"), "SeasonPass/Intro_steps", 804),
                new Promise("season/cell-free", GameUtils.GetFashionIcon(part, 2) ?? Pictures.Get("ui/hanger"), "SeasonPass/Intro_clothes", 804),
            },
            new Halo(360, at: (438, 10)),
            new Box("Rug", (380, 80), at: (444, -310)) { new Image("wardrobe/rug") },
            new SideFigure("pose1-idle", (444, -318)).Into(out popup.nurse),
            new PushButton("SeasonPass/Go", icon: "ui/play-white", size: (334, 106), at: (-196, 38), anchor: Anchor.Bottom) { Name = "Go", Tapped = popup.OnClickBtnPlay, PopsIn = true }
                .Into(out popup.btnPlay),
        });
        // Only possible after the card is built, since Into sets popup.nurse on the way.
        popup.nurse.Dress(part, part, part, part);
        // Multiplied, not set, so that the scale the figure brings along still counts.
        popup.nurse.LocalScale *= SizeOfNurse;
        return screen;
    }
}
