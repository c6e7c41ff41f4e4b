/*
 * Builds one still page of the kit's widgets with made-up values, to judge their looks together.
 * Template collects groups from one function each, and small helpers set a widget's state and hand
 * it back, so that it can stand inside an initializer. Groups and free widgets are placed by At,
 * which turns distances from the upper left corner into distances from the middle; what lies
 * inside a card is placed from the card's own anchors instead.
 */
namespace Lumaren.Game;

/// <summary>All widgets of the kit in all their states, side by side.</summary>
internal static class WidgetPage
{
    /// <summary>
    /// At relies on this width and the height of 1000: it subtracts half of each, 889 and 500. So
    /// At(120, 52) gives (-769, 448), and a change of size must be made there too.
    /// </summary>
    private const float Width = 1778;

    [Template("Gallery/Widgets")]
    internal static SceneObject Template()
    {
        var page = new Box("Page", size: (Width, 1000))
        {
            Counters(), RoundButtons(), Buttons(), Reward(), Settings(), Bubbles(),
        };
        // In narrow windows the page has about 0.93 of its size, so that 1778 units take the room
        // of 1650.
        page.IsSmallerInNarrowWindow(1650 / Width);
        // The floor stands beside the page and not in it, so it keeps its size when the page gets
        // smaller.
        return new Box("Widgets") { new Box("Floor") { new Image(Colour.Hex("7A6F8B")) }, page };
    }

    private static Box Counters()
    {
        // Text, share and light are set one by one and have to agree: 18 of 30 is 0.6, which is
        // past the mark at 0.4 but not the one at 0.7, so the first light alone is on.
        var goal = new GoalBar("ui/smile", [0.4f, 0.7f, 1], at: At(900, 52));
        goal.Count("18", "30");
        goal.Share = 0.6f;
        goal.Light(0);
        var lives = Count("ui/heart", 268, 4, At(180, 146), hasMore: true);
        lives.Add(new Note("+1 in 12:30", 140, (76, 0), Anchor.Left));
        return new("Counters")
        {
            Count("ui/coin", 148, 1240, At(120, 52)),
            goal,
            lives,
            Count("ui/gem", 156, 85, At(454, 146), hasMore: true),
            Count("ui/coin", 216, 12480, At(724, 146), hasMore: true),
            Count("ui/star", 128, 146, At(958, 146)),
        };
    }

    /// <summary>
    /// Badges are shown with one figure, with two, and with none, where the count of 0 brings the
    /// small plus. Both rows use the same columns, 98 apart.
    /// </summary>
    private static Box RoundButtons() => new("Round")
    {
        Marked(new RoundButton("ui/shoe", ButtonColour.Violet, At(1360, 50)), new Badge(3)),
        Marked(new RoundButton("ui/music-butter", ButtonColour.Violet, At(1458, 50)), new Badge(12)),
        Marked(new RoundButton("ui/emblem", ButtonColour.Violet, At(1556, 50)), new Badge()),
        Marked(new RoundButton("ui/gift", ButtonColour.Teal, At(1360, 148)), new Dot()),
        Marked(new RoundButton("ui/mail", ButtonColour.Teal, At(1458, 148)), new Dot()),
        new RoundButton("ui/team", ButtonColour.Teal, At(1556, 148)),
        new RoundButton("ui/pause-white", at: At(1712, 50)),
        new RoundButton("ui/gear-white", ButtonColour.Off, at: At(1712, 148)),
    };

    /// <summary>
    /// Most buttons have a pressed twin, 110 below for the large and round ones at the top and 208
    /// to the right for those under them. The one in the colour Off has none, because ChunkyButton
    /// gives that colour the same face and height whether up or down.
    /// </summary>
    private static Box Buttons() => new("Buttons")
    {
        new PushButton("Common/Play", icon: "ui/play-white", size: PushButton.Large, at: At(156, 272)),
        Pressed(new PushButton("Common/Play", icon: "ui/play-white", size: PushButton.Large, at: At(156, 382))),
        new RoundButton("ui/close-white", ButtonColour.Coral, At(358, 272)),
        Pressed(new RoundButton("ui/close-white", ButtonColour.Coral, At(358, 382))),
        new PushButton("Common/Later", ButtonColour.Blue, at: At(124, 486)),
        Pressed(new PushButton("Common/Later", ButtonColour.Blue, at: At(332, 486))),
        new PushButton("Give up", ButtonColour.Coral, at: At(124, 582)),
        Pressed(new PushButton("Give up", ButtonColour.Coral, at: At(332, 582))),
        new PushButton("25", ButtonColour.Violet, "ui/gem", at: At(124, 678)),
        Pressed(new PushButton("25", ButtonColour.Violet, "ui/gem", at: At(332, 678))),
        new PushButton("Lv 12", ButtonColour.Off, "ui/lock", at: At(124, 770)),
        new RoundButton("ui/gear-white", at: At(282, 773)),
        Pressed(new RoundButton("ui/gear-white", at: At(382, 773))),
        new PushButton("A few words more", ButtonColour.Green, at: At(124, 870)),
        Marked(new StackButton("Decorate", "ui/brush", ButtonColour.Violet, At(302, 886)), new Dot()),
        new Portrait(at: At(430, 886)),
        new Portrait(avatar: 4, frame: 5, at: At(530, 886)),
        new Portrait(avatar: 6, frame: 6, size: 120, at: At(646, 910)),
    };

    /// <summary>
    /// No size or place in here depends on the page: the card is moved by its own place alone, and
    /// its parts hold on to its top, middle or bottom.
    /// </summary>
    private static Card Reward() => new("Sweet dreams!", (450, 556), at: At(700, 534))
    {
        new Halo(116, at: (0, -49), anchor: Anchor.Top),
        new Icon("ui/emblem", 84, at: (0, -66), anchor: Anchor.Top),
        new Caption("The ward slept well.\nHere is your thank-you!", Lettering.Body, (404, 70), (0, -176), Anchor.Top),
        new Tile(Pictures.Get("ui/coin"), "250", at: (-130, -58)),
        new Tile(Pictures.Get("ui/gem"), "5", at: (0, -58)),
        new Tile(Pictures.Get("ui/heart-endless"), "1 h", at: (130, -58)),
        new PushButton("Common/Later", ButtonColour.Blue, at: (-104, 32), anchor: Anchor.Bottom),
        new PushButton("Common/Claim", at: (104, 32), anchor: Anchor.Bottom),
    };

    /// <summary>
    /// Without a title and with closes false, the card makes neither ribbon nor closing button,
    /// which leaves its upper edge to the tabs.
    /// </summary>
    private static Card Settings()
    {
        // Made ahead of the card because its text is set through Field, which the card's
        // initializer has no room for.
        var name = new InputField(330, at: (-20, 46), anchor: Anchor.Bottom);
        name.Field.Text = "Nurse Ada";
        return new(null, (410, 504), closes: false, at: At(1204, 560))
        {
            new TabRow(["Name", "Sound", "Help"]) { Open = 1 },
            new ScrollList((370, 330), new Column(gap: 22), at: (5, -28), anchor: Anchor.Top)
            {
                Items =
                {
                    new FormRow("ui/music", "Music", new Switch(true)),
                    new FormRow("ui/bell", "Chimes", new Switch()),
                    new FormRow("ui/sound-on", "", new SliderBar(0.7f, at: (-10, 0))),
                    new FormRow("ui/language", "English", new Icon("ui/arrow", Icon.OnButton)),
                    new FormRow("ui/info", "Help", new ProgressBar(160) { Value = 0.6f }),
                },
            },
            name,
        };
    }

    /// <summary>
    /// The tips differ in their anchor, one for each direction shown, and the bare box shows a
    /// shadow without any widget around it.
    /// </summary>
    private static Box Bubbles() => new("Bubbles")
    {
        new Gain("ui/coin", "+25", At(1646, 360)),
        new Gain("ui/smile", "+1", At(1646, 492)),
        new Tip("Tap the bed to bring the pills.", (304, 94), at: At(1592, 743)),
        new Box("Card with a shadow", (170, 90), At(900, 905)) { new Shadows { shadowCornerRadius = 40, shadowOffsetY = 6 }, new Image(Palette.Butter) },
        new Tip("Up", (100, 96), Anchor.Top, At(1480, 900)),
        new Tip("Left", (100, 96), Anchor.Left, At(1595, 900)),
        new Tip("Right", (110, 96), Anchor.Right, At(1695, 900)),
    };

    /// <summary>
    /// The place must have gone through At already; it is passed on as it is.
    /// </summary>
    private static Counter Count(string icon, float width, int number, (float, float) at, bool hasMore = false)
    {
        var counter = new Counter(icon, width, hasMore, at);
        counter.Show(number);
        return counter;
    }

    /// <summary>
    /// The mark goes onto the face and not the button, so that it sinks with the face when the
    /// button is pressed.
    /// </summary>
    private static ChunkyButton Marked(ChunkyButton button, Box mark)
    {
        button.Face.Add(mark);
        return button;
    }

    /// <summary>
    /// Keeps the button's own type of look and adds a component that presses it once the page
    /// starts.
    /// </summary>
    private static ChunkyButton Pressed(ChunkyButton button)
    {
        button.Add(new PressedLook(button.Button));
        return button;
    }

    /// <summary>A place as drawing programs count, from the upper left.</summary>
    private static (float, float) At(float x, float y) => (x - 889, 500 - y);

    private sealed class PressedLook(Button button) : Component
    {
        /// <summary>
        /// Look leads to Dress in ChunkyButton, which takes the picture ending in "-down" and moves
        /// the face from 3.5 to -3.5. Nothing holds it there: the next call of Look dresses the
        /// button anew.
        /// </summary>
        protected override void OnStart() => button.Look?.Invoke(ButtonLook.Down);
    }
}
