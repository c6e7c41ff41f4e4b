namespace Lumaren.Game;

public sealed partial class EventEndLessController
{
    private const float Height = 548;

    private readonly Group taps = new();
    private readonly Box engine = new("Engine", (ItemEventEndless.Way, ItemEventEndless.Way), at: (40, ItemEventEndless.Track), anchor: Anchor.Left);
    private readonly Tip objTut = new Tip("EndlessTrain/Hint", (680, 60), Anchor.Top, at: (0, -246)).Later();
    private readonly Box rails = new("Rails");
    private readonly Box bubbles = new("Bubbles");

    /// <summary>Engine, wagons and tunnel.</summary>
    public Box viewPort = null!;

    [Template("Prefabs/UI/Map/UIEventEndLessTrain")]
    internal static SceneObject Template()
    {
        var popup = new EventEndLessController();
        popup.engine.Add(new Box("Smoke", (0, 0), at: (-76, 104)) { Smoke() });
        popup.engine.Add(new Image("train/train") { DrawnFor = ItemEventEndless.Drawn });
        return new PopupScreen(popup, new Card("EndlessTrain/Title", (1500, 660), at: (0, -44))
        {
            new Box("Scene", (1448, 552), at: (0, -14)) { new Image("train/train-scene") },
            new Box("View", (1440, Height), at: (0, -14))
            {
                new ScrollView(vertical: false, horizontal: true),
                new Box("Content", (0, 0), anchor: Anchor.AlongLeft) { popup.rails, new Box("Train") { popup.taps }.Into(out popup.viewPort) },
            },
            popup.objTut,
            popup.bubbles,
        }.FillsWindow());
    }

    private static Particles Smoke() => new("train/train-smoke")
    {
        Loops = true,
        Rate = 1.6f,
        Life = (1.6f, 2.2f),
        Direction = (60, 80),
        Speed = (50, 80),
        Size = (0.7f, 1),
        Sizes = [0.4f, 1, 1.3f],
        Colours = [Colour.White, Colour.White, Colour.White.WithOpacity(0)],
        OnRealTime = true,
    };
}
