/*
 * Builds the tester panel as a tree of boxes, with the panel itself as one of the children. Into
 * hands the labels and the window to the panel's fields while the tree is being built, and
 * ShowPage writes to them afterwards. MakeButton makes both the button that turns pages and,
 * later, the buttons on each page.
 */
namespace Lumaren.Game;

public sealed partial class TesterPanel
{
    private readonly Box _buttons = new("Buttons", (150, 290), at: (25, -60), anchor: Anchor.TopLeft) { new Column(10) };

    private Label txtSpeed = null!;
    private Label txtPlayer = null!;
    private Label txtHeader = null!;
    private Label txtTitle = null!;
    private Box window = null!;

    [Template("Gallery/Testers")]
    internal static SceneObject Template()
    {
        var panel = new TesterPanel();
        var all = new Box("Panel")
        {
            panel,
            new Box("Speed", (0, 36), anchor: Anchor.AcrossTop) { new Label { Size = 30, Colour = Palette.Green, Align = Anchor.TopLeft } }.Into(out panel.txtSpeed),
            new Box("Player", (0, 50), anchor: Anchor.AcrossTop) { new Label { Size = 40, Align = Anchor.TopRight } }.Into(out panel.txtPlayer),
            MakeButton("Page", "", (100, 100), panel.TurnPage, at: (0, -250), anchor: Anchor.TopLeft).Into(out panel.txtHeader),
            new Box("Window", (200, 360), at: (100, -250), anchor: Anchor.TopLeft)
            {
                new TapArea(),
                new Image(Palette.Ink.WithOpacity(0.86f)),
                new Box("Title", (0, 40), anchor: Anchor.AcrossTop) { new Image(Palette.DeepTeal), new WindowTitle(), new Label { Size = 20 } }.Into(out panel.txtTitle),
                panel._buttons,
            }.Into(out panel.window),
        };
        // Has to come after the tree, because ShowPage writes to txtHeader, txtTitle and window,
        // which are null until then. It leaves the window inactive and "None" on the page button.
        panel.ShowPage(Closed);
        return all;
    }

    [Sample("Gallery/Testers")]
    internal static void Sample(TesterPanel panel) => panel.ShowPage(2);

    private static Box MakeButton(string name, string text, (float, float) size, Action press, (float, float) at = default, Anchor? anchor = null) =>
        new(name, size, at, anchor) { new Button(press), new Image(Palette.DeepTeal), new Label { Text = text, Size = 20 } };
}
