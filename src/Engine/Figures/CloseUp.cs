namespace Lumaren.Engine;

/// <summary>How a figure is drawn once more for screens, beside which it stands larger than in a room.</summary>
/// <param name="Size">How much larger it is there.</param>
/// <param name="Line">The width of its outline there, in art pixels of the screen.</param>
/// <param name="Pixels">Pixels for each art pixel of its drawing.</param>
/// <param name="Star">The skin that stands there most, often alone; empty for none.</param>
public sealed record CloseUp(float Size, float Line, float Pixels, string Star)
{
    /// <summary>How much finer its lines are drawn, so that they have this width when it is shown larger.</summary>
    public float Fineness => Line / (Size * FigurePart.UsualLine);
}
