namespace Lumaren.Engine;

/// <summary>Places the boxes in its box in rows of equal cells, from the upper left.</summary>
public sealed class Grid((float Width, float Height) cell, (float X, float Y) gap = default) : BoxArranger
{
    public Vector2 Cell { get; set; } = new(cell.Width, cell.Height);

    public Vector2 Gap { get; set; } = new(gap.X, gap.Y);

    /// <summary>Cells in a row; 0: as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Where the rows gather when there is more room than they need.</summary>
    public Anchor Align { get; set; } = Anchor.Top;

    public override Vector2 ContentSize => Needed() + PaddingSize;

    private int CellsInRow => Columns > 0 ? Columns : Math.Max(1, (int)((Inside.Width + Gap.X + 0.01f) / (Cell.X + Gap.X)));

    protected override int Signature() => HashCode.Combine(base.Signature(), Cell, Gap, Columns, Align);

    protected override void Arrange()
    {
        var inside = Inside;
        var free = inside.Size - Needed();
        var corner = new Vector2(inside.Left + free.X * Align.Min.X, inside.Top - free.Y * (1 - Align.Min.Y));
        var (columns, place) = (CellsInRow, 0);
        for (var i = 0; i < Box.Children.Count; i++)
        {
            if (Item(i) is { } item)
            {
                item.Size = Cell;
                var (row, column) = Math.DivRem(place++, columns);
                Put(item, corner.X + column * (Cell.X + Gap.X), corner.Y - row * (Cell.Y + Gap.Y) - Cell.Y);
            }
        }
    }

    private Vector2 Needed()
    {
        var (columns, count) = (CellsInRow, Count);
        var rows = (count + columns - 1) / columns;
        return Vector2.Max(Vector2.Zero, new Vector2(Math.Min(count, columns), rows) * (Cell + Gap) - Gap);
    }
}
