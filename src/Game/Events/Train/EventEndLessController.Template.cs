/*
 * Builds the popup of the treasure train and the row of wagons in it. Template lays out the scene,
 * the sideways scroll view and the still empty boxes; Couple, called from UpdateUI, then fills
 * viewPort, rails and lstItem from the rows of the table. Place turns a slot number into an x
 * position: the engine stands at slot 0, chests from slot 1, the tunnel after the last chest.
 * Couple only adds and clears nothing, so it is meant to run once for a popup.
 */
namespace Lumaren.Game;

public sealed partial class EventEndLessController
{
    private const float Height = 548;

    /// <summary>
    /// Sits in the train's box; Present and Collect turn its taps off while the train is shown or
    /// gifts fly.
    /// </summary>
    private readonly Group taps = new();
    private readonly Box engine = Piece("train/train", x: 40);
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
        return new PopupScreen(popup, new Card("EndlessTrain/Title", (1500, 660), at: (0, -44))
        {
            new Box("Scene", (1448, 552), at: (0, -14))
            {
                new Image("train/train-scene"),
                new Box("Sky", (1440, 160), at: (0, -4), anchor: Anchor.Top)
                {
                    new Clipping(), new Clouds("train/train-cloud", (110, -40, 0.9f), (480, -20, 0.6f), (860, -52, 0.8f), (1230, -24, 1)),
                },
            },
            new Box("View", (1440, Height), at: (0, -14))
            {
                new ScrollView(vertical: false, horizontal: true),
                new Box("Content", (0, 0), anchor: Anchor.AlongLeft) { popup.rails, new Box("Train") { popup.taps }.Into(out popup.viewPort) },
            },
            popup.objTut,
            popup.bubbles,
        }.FillsWindow());
    }

    /// <summary>Puts the train together: as many wagons as there are chests, and the rails below them up to the tunnel.</summary>
    private void Couple()
    {
        viewPort.Add(engine);
        foreach (var row in GameConfigManager.Instance.tableEndless.Item)
        {
            // The count is read before the chest is added, so the first one gets slot 1, at 34 +
            // 226 = 260.
            var chest = new ItemEventEndless(this, row) { At = new(Place(lstItem.Count + 1), ItemEventEndless.Ground) };
            lstItem.Add(chest);
            viewPort.Add(chest);
        }
        // With five chests this is 6: rails lie at slots 0 to 6, the tunnel at 6, and the content
        // becomes Place(7) + 112 = 1728 wide, which the scroll view needs because it was created
        // with no width.
        var end = lstItem.Count + 1;
        for (var place = 0; place <= end; place++)
        {
            rails.Add(Piece("train/train-rail", Place(place) - 30));
        }
        viewPort.Add(Piece("train/train-soon", Place(end) + 61));
        viewPort.Add(new Note("EndlessTrain/Soon", 300, at: (Place(end) + 24, -140), anchor: Anchor.Left));
        ((Box)viewPort.Parent!).Size = new(Place(end + 1) + 112, 0);
    }

    /// <summary>Where a wagon begins.</summary>
    private static float Place(int wagon) => 34 + wagon * ItemEventEndless.Way;

    /// <summary>
    /// Size, height and drawing scale are shared, so engine, rails and tunnel line up and differ
    /// only in x.
    /// </summary>
    private static Box Piece(string picture, float x) => new("Piece", (ItemEventEndless.Way, ItemEventEndless.Way), at: (x, ItemEventEndless.Track), anchor: Anchor.Left)
    {
        new Image(picture) { DrawnFor = ItemEventEndless.Drawn },
    };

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
