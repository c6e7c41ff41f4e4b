namespace Lumaren.Game;

/// <summary>The photo of somebody who has been healed, or will be.</summary>
public sealed class PatientPhoto : AlbumPhoto
{
    private static readonly Colour[] s_walls = [Palette.Sky, Palette.Butter, Palette.Lilac, Palette.Mint];

    public PatientPhoto(IDPatientData? patient, bool isMet)
        : base(isMet && patient is not null ? Portrait(new Figure("people", patient.skinName)) : null, s_walls[(isMet && patient is not null ? patient.ID : 0) % s_walls.Length])
    {
    }

    /// <summary>Large and small look from the same height.</summary>
    private static FigureBox Portrait(Figure figure)
    {
        const float Zoom = 1.2f;
        const float Neck = -34;
        figure.Play(0, "Order1");
        var head = figure.PlaceOf("head").Translation;
        return new FigureBox(figure, "Order1", View, (-head.X * Zoom, Neck - head.Y * Zoom), Zoom, at: (0, 8));
    }
}
