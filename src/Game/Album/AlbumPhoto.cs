namespace Lumaren.Game;

/// <summary>A photo in the album. What has not been seen yet is only a shadow.</summary>
public class AlbumPhoto : Box
{
    /// <summary>What the photo shows. It reaches behind the rim of the paper, which hangs at an angle.</summary>
    protected static readonly (float X, float Y) View = (160, 182);

    /// <param name="picture">What it shows; without it, a question mark.</param>
    /// <param name="wall">What is behind that.</param>
    /// <param name="isSeen">A heart below it says so.</param>
    public AlbumPhoto(Box? picture, Colour wall, bool isSeen = true) : base("Photo", (172, 210), anchor: Anchor.Left)
    {
        Add(new Box("Wall", View, at: (0, 8)) { new Image(wall) });
        Add(picture ?? new Box("Unknown", (110, 110), at: (0, 2)) { new Image("achievements/album-unknown") { DrawnFor = new(110) } });
        Add(new Box("Paper") { new Image("achievements/album-photo") { DrawnFor = new(172, 210) } });
        if (isSeen && picture is not null)
        {
            Add(new Icon("ui/heart", 26, at: (0, -91)));
        }
        Add(new Box("Tape", (66, 24), at: (0, 104)) { new Image("achievements/album-tape") { DrawnFor = new(64, 24) } });
    }
}
