namespace Lumaren.Game;

/// <summary>A bubble that says something about the place its arrow points at.</summary>
public sealed class Tip : Box
{
    private const float ArrowHeight = 24;

    /// <param name="term">What it says: a term, or a text that is none.</param>
    /// <param name="size">Size of the paper without the arrow.</param>
    /// <param name="side">The edge on which the arrow stands, and where on it.</param>
    /// <param name="at">Where the paper stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="letters">How it is written, if not as all texts.</param>
    public Tip(string term, (float X, float Y) size, Anchor? side = null, (float X, float Y) at = default, Anchor? anchor = null, Lettering? letters = null)
        : base("Tip", size, at, anchor)
    {
        var edge = side ?? Anchor.Bottom;
        var (angle, way) = edge.Min switch
        {
            { Y: 0 } => (0, new Vector2(0, -1)),
            { Y: 1 } => (180, new Vector2(0, 1)),
            { X: 0 } => (-90, new Vector2(-1, 0)),
            _ => (90, new Vector2(1, 0)),
        };
        var arrow = new Box("Arrow", (44, 2 * ArrowHeight)) { new Frame("ui/tip-arrow", (44, 2 * ArrowHeight)) };
        arrow.At = (edge.Min - new Vector2(0.5f)) * new Vector2(size.X, size.Y) + way * ArrowHeight;
        arrow.LocalAngle = angle;
        Add(new Frame("ui/tip", (80, 80)));
        Add(arrow);
        var caption = new Caption(term, letters ?? Lettering.Body, (size.X - 40, size.Y - 24));
        Label = caption.Label;
        Add(caption);
    }

    public Label Label { get; }
}
