namespace Lumaren.Engine;

/// <summary>Places the boxes in its box side by side.</summary>
public sealed class Row(float gap = 0) : Line(isColumn: false, gap, Anchor.Centre);
