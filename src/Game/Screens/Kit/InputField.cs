namespace Lumaren.Game;

/// <summary>A line that the player writes.</summary>
public sealed class InputField : Box
{
    private const float Inset = 24;

    public InputField(float width, int maxLength = 0, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Field", (width, 68), at, anchor)
    {
        var label = Lettering.Body.Write("");
        label.LeastSize = 0;
        label.Align = Anchor.Left;
        Field = new TextField(label) { MaxLength = maxLength, Margin = Inset };
        Add(new Frame("ui/field", (80, 68)));
        Add(new Box("Line", size: (-2 * Inset, 0), anchor: Anchor.Fill) { Field });
    }

    public TextField Field { get; }
}
