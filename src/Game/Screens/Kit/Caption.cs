namespace Lumaren.Game;

/// <summary>A text in its room; one that needs more than a line goes on in the next if the room is high enough.</summary>
public sealed class Caption : Box
{
    /// <param name="term">What it says: a term, or a text that is none.</param>
    /// <param name="look">How it is written.</param>
    /// <param name="size">The room it may fill.</param>
    /// <param name="at">Where the room stands.</param>
    /// <param name="anchor">Where the room holds on to its parent.</param>
    /// <param name="align">Where in the room the text stands; without it, in the middle.</param>
    public Caption(
        string term, Lettering look, (float X, float Y) size,
        (float X, float Y) at = default, Anchor? anchor = null, Anchor? align = null)
        : base("Caption", size, at, anchor)
    {
        Label = look.Write(term);
        Label.Align = align ?? Anchor.Centre;
        Label.EvenLines = true;
        Label.Wrap = size.Y >= 2 * Label.LineHeight * Label.LeastSize;
        Add(Label);
    }

    public Label Label { get; }
}
