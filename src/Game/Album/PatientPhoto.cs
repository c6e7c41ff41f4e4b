namespace Lumaren.Game;

/// <summary>A photo in the album. Whoever has not been healed yet is only a shadow.</summary>
public sealed class PatientPhoto : Box
{
    /// <summary>The picture on the paper, between its rim and the strip for the heart.</summary>
    private static readonly (float X, float Y) s_view = (148, 168);

    private static readonly Colour[] s_walls = [Palette.Sky, Palette.Butter, Palette.Lilac, Palette.Mint];

    public PatientPhoto(IDPatientData? patient, bool isMet) : base("Photo", (172, 210), anchor: Anchor.Left)
    {
        Add(new Frame("achievements/album-photo", (100, 116)));
        if (isMet && patient is not null)
        {
            Add(new Box("Wall", (158, 178), at: (0, 8)) { new Image("upgrades/panel") { DrawnFor = new(60), Colour = s_walls[patient.ID % s_walls.Length] } });
            Add(Portrait(new Figure("people", patient.skinName)));
            Add(new Icon("ui/heart", 26, at: (0, -91)));
        }
        else
        {
            Add(new Box("Unknown", (110, 110), at: (0, 2)) { new Image("achievements/album-unknown") { DrawnFor = new(110) } });
        }
        Add(new Box("Tape", (66, 24), at: (0, 104)) { new Image("achievements/album-tape") { DrawnFor = new(64, 24) } });
    }

    /// <summary>Large and small look from the same height.</summary>
    private static FigureBox Portrait(Figure figure)
    {
        const float Zoom = 1.2f;
        const float Neck = -36;
        figure.Play(0, "Order1");
        var head = figure.PlaceOf("head").Translation;
        return new FigureBox(figure, "Order1", s_view, (-head.X * Zoom, Neck - head.Y * Zoom), Zoom, at: (0, 10));
    }
}
