namespace Lumaren.Engine;

/// <summary>All that decides where the letters of a text stand.</summary>
/// <param name="Weight">The cut of the typeface.</param>
/// <param name="Size">Height of the type in canvas pixels.</param>
/// <param name="LineHeight">Way from line to line, in shares of the size.</param>
/// <param name="WordGap">What is added to each blank.</param>
/// <param name="EvenFigures">All figures are equally wide, so that a counter does not tremble.</param>
/// <param name="Markup">Words may have a colour of their own.</param>
/// <param name="Width">Lines are broken at this width; endless for one line.</param>
internal readonly record struct TextStyle(
    Weight Weight, float Size, float LineHeight, float WordGap, bool EvenFigures, bool Markup, float Width);
