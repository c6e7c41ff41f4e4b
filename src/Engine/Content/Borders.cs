namespace Lumaren.Engine;

/// <summary>
/// The strips of a picture that keep their size when it is stretched, in art pixels. All 0: it stretches as a whole.
/// </summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom);
