namespace Lumaren.Game;

/// <summary>A photo in the album. Whoever has not been healed yet is only a shadow.</summary>
public sealed class PatientPhoto : Box
{
    /// <summary>What the photo shows. It reaches behind the rim of the paper, which hangs at an angle.</summary>
    private static readonly (float X, float Y) s_view = (160, 182);

    private static readonly Colour[] s_walls = [Palette.Sky, Palette.Butter, Palette.Lilac, Palette.Mint];

    public PatientPhoto(IDPatientData? patient, bool isMet) : base("Photo", (172, 210), anchor: Anchor.Left)
    {
        var seen = isMet ? patient : null;
        Add(new Box("Wall", s_view, at: (0, 8)) { new Image(s_walls[(seen?.ID ?? 0) % s_walls.Length]) });
        Add(seen is null
            ? new Box("Unknown", (110, 110), at: (0, 2)) { new Image("achievements/album-unknown") { DrawnFor = new(110) } }
            : Portrait(new Figure("people", seen.skinName)));
        Add(new Box("Paper") { new Image("achievements/album-photo") { DrawnFor = new(172, 210) } });
        if (seen is not null)
        {
            Add(new Icon("ui/heart", 26, at: (0, -91)));
        }
        Add(new Box("Tape", (66, 24), at: (0, 104)) { new Image("achievements/album-tape") { DrawnFor = new(64, 24) } });
    }

    /// <summary>Large and small look from the same height.</summary>
    private static FigureBox Portrait(Figure figure)
    {
        const float Zoom = 1.2f;
        const float Neck = -34;
        figure.Play(0, "Order1");
        var head = figure.PlaceOf("head").Translation;
        return new FigureBox(figure, "Order1", s_view, (-head.X * Zoom, Neck - head.Y * Zoom), Zoom, at: (0, 8));
    }
}
