namespace Lumaren.Engine;

/// <summary>Places the boxes in its box one below the other.</summary>
public sealed class Column(float gap = 0) : Line(isColumn: true, gap, Anchor.Top);
