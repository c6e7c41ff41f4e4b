namespace Lumaren.Game;

/// <summary>A photograph of a place in the village, taped to the card.</summary>
public sealed class Snapshot : Box
{
    private static readonly (float X, float Y) s_photo = (190, 172);

    /// <param name="term">What is written below it.</param>
    /// <param name="sky">The colour behind the place.</param>
    /// <param name="at">Where it hangs.</param>
    public Snapshot(string term, Colour sky, (float X, float Y) at) : base("Snapshot", (222, 252), at)
    {
        Add(new Frame("ui/tip", (80, 80)));
        Add(new Box("Sky", s_photo, at: (0, 24)) { new Image(sky) });
        Add(new Box("Place", (s_photo.X - 16, s_photo.Y - 24), at: (0, 20)) { Image });
        Add(new Caption(term, Lettering.Number with { Size = 28 }, (200, 44), at: (0, 8), anchor: Anchor.Bottom));
        Add(new Box("Tape", (72, 26), at: (0, 8), anchor: Anchor.Top) { new Image(Palette.Butter.WithOpacity(0.8f)) });
    }

    public Image Image { get; } = new() { KeepShape = true };
}
