namespace Lumaren.Game;

/// <summary>A line that the player writes.</summary>
public sealed class InputField : Box
{
    private const float Inset = 24;

    /// <param name="width">Its whole width.</param>
    /// <param name="maxLength">More letters are not taken; 0: any number.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="end">So much at its end is free for a button.</param>
    public InputField(float width, int maxLength = 0, (float X, float Y) at = default, Anchor? anchor = null, float end = 0)
        : base("Field", (width, 68), at, anchor)
    {
        var label = Lettering.Body.Write("");
        label.LeastSize = 0;
        label.Align = Anchor.Left;
        Field = new TextField(label) { MaxLength = maxLength, Margin = Inset };
        Add(new Frame("ui/field", (80, 68)));
        Add(new Box("Line", size: (-2 * Inset - end, 0), at: (-end / 2, 0), anchor: Anchor.Fill) { Field });
    }

    public TextField Field { get; }
}
