namespace Lumaren.Game;

/// <summary>The stitched band that names a card or a whole screen.</summary>
public sealed class Ribbon : Box
{
    public const float Height = 74;

    private const float Edge = 23;

    private readonly Image _picture = new();
    private readonly Box _band;

    /// <param name="title">Its words: a term, or a text that is none.</param>
    /// <param name="width">Its width; where the anchor stretches it, what it is wider than its parent.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="room">Kept free at the right end, for a button.</param>
    public Ribbon(string title, float width, (float X, float Y) at = default, Anchor? anchor = null, float room = Edge)
        : base("Ribbon", (width, Height), at, anchor)
    {
        Title = Lettering.Title.Write("");
        _band = new Box("Band")
        {
            new Frame("ui/ribbon", (496, Height)),
            new Box("Seam", size: (14 - 2 * Edge, 3), at: (0, -9), anchor: Anchor.AcrossTop) { new Seam() },
            new Box("Seam", size: (14 - 2 * Edge, 3), at: (0, 10), anchor: Anchor.AcrossBottom) { new Seam() },
        };
        Add(_band);
        Add(new Box("Title", size: (-room - Edge, 0), at: ((Edge - room) / 2, 0), anchor: Anchor.Fill) { Title });
        Add(new Box("Picture", (0, 0)) { _picture });
        Write(title);
    }

    public Label Title { get; }

    /// <summary>Puts other words on it. Great moments have theirs lettered as a picture, which takes the place of the band.</summary>
    public void Write(string term)
    {
        Title.SetTextI18n(term);
        GameUtils.LoadImageHeaderPopup(GameUtils.GetHeaderPictures(term), _picture, Title);
        _band.Active = Title.Object.Active;
    }
}
