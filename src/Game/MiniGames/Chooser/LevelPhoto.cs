namespace Lumaren.Game;

/// <summary>A level on its card: a photo with round corners, taken from as near as its subject allows.</summary>
public sealed class LevelPhoto : Box
{
    private static readonly (float Width, float Height) s_size = (232, 134);

    /// <param name="ground">What is seen where nothing stands: a colour, or a picture of a photo's size.</param>
    /// <param name="places">What must be seen.</param>
    /// <param name="below">Art pixels between them and the lower left corner.</param>
    /// <param name="above">The same for the upper right corner.</param>
    /// <param name="nearest">No nearer than this.</param>
    /// <param name="subject">Draws it where it stands in its own scene.</param>
    public LevelPhoto(Image ground, Vector2[] places, Vector2 below, Vector2 above, float nearest, Box subject) : base("Photo", s_size)
    {
        var from = places.Aggregate(Vector2.Min) / Picture.UnitsPerPixel - below;
        var to = places.Aggregate(Vector2.Max) / Picture.UnitsPerPixel + above;
        var scale = Math.Min(nearest, Math.Min(s_size.Width / (to.X - from.X), s_size.Height / (to.Y - from.Y)));
        subject.At = -(from + to) / 2 * scale;
        Add(new Box("Seen", s_size) { new Clipping(), ground, subject.Times(scale) });
        Add(Rim(s_size));
    }

    /// <summary>Rounds the corners of whatever lies below it.</summary>
    public static Box Rim((float Width, float Height) size) => new("Rim", size) { new Frame("minigames/photo", (76, 76)) };
}
