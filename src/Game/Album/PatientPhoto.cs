namespace Lumaren.Game;

/// <summary>The photo of somebody who has been healed, or will be.</summary>
public sealed class PatientPhoto : AlbumPhoto
{
    private static readonly Colour[] s_walls = [Palette.Sky, Palette.Butter, Palette.Lilac, Palette.Mint];

    public PatientPhoto(IDPatientData? patient, bool isMet)
        : base(patient is null ? null : Portrait(new Figure("people", patient.skinName), isMet), s_walls[isMet && patient is not null ? patient.ID % s_walls.Length : 0], isSeen: isMet)
    {
    }

    /// <summary>Large and small look from the same height. Of whoever is still to come, one sees no more than the shape, as through haze.</summary>
    private static FigureBox Portrait(Figure figure, bool isMet)
    {
        const float Zoom = 1.2f;
        const float Neck = -34;
        const float Haze = 0.7f;
        figure.Play(0, "Order1");
        var head = figure.PlaceOf("head").Translation;
        var portrait = new FigureBox(figure, "Order1", View, (-head.X * Zoom, Neck - head.Y * Zoom), Zoom, at: (0, 8));
        if (!isMet)
        {
            (figure.Colour, figure.Speed) = (Colour.Black, 0);
            portrait.Add(new Box("Haze") { new Image(s_walls[0].WithOpacity(Haze)) });
        }
        return portrait;
    }
}
