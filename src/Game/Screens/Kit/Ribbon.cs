namespace Lumaren.Game;

/// <summary>The stitched band that names a card or a whole screen.</summary>
public sealed class Ribbon : Box
{
    public const float Height = 74;

    private const float Edge = 23;

    /// <param name="title">Its words: a term, or a text that is none.</param>
    /// <param name="width">Its width; where the anchor stretches it, what it is wider than its parent.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="room">Kept free at the right end, for a button.</param>
    public Ribbon(string title, float width, (float X, float Y) at = default, Anchor? anchor = null, float room = Edge)
        : base("Ribbon", (width, Height), at, anchor)
    {
        Title = Lettering.Title.Write(title);
        Add(new Frame("ui/ribbon", (496, Height)));
        Add(new Box("Seam", size: (14 - 2 * Edge, 3), at: (0, -9), anchor: Anchor.AcrossTop) { new Seam() });
        Add(new Box("Seam", size: (14 - 2 * Edge, 3), at: (0, 10), anchor: Anchor.AcrossBottom) { new Seam() });
        Add(new Box("Title", size: (-room - Edge, 0), at: ((Edge - room) / 2, 0), anchor: Anchor.Fill) { Title });
    }

    public Label Title { get; }
}
