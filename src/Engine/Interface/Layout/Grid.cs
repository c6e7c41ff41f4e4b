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

    /// <summary>The last row gathers like the others when it is shorter; otherwise it begins where they begin.</summary>
    public bool GathersLastRow { get; set; }

    public override Vector2 ContentSize => Needed() + PaddingSize;

    private int CellsInRow => Columns > 0 ? Columns : Math.Max(1, (int)((Inside.Width + Gap.X + 0.01f) / (Cell.X + Gap.X)));

    protected override int Signature() => HashCode.Combine(base.Signature(), Cell, Gap, Columns, Align, GathersLastRow);

    protected override void Arrange()
    {
        var inside = Inside;
        var free = inside.Size - Needed();
        var corner = new Vector2(inside.Left + free.X * Align.Min.X, inside.Top - free.Y * (1 - Align.Min.Y));
        var (columns, count, place) = (CellsInRow, Count, 0);
        var step = Cell + Gap;
        var missing = GathersLastRow && count > columns ? (columns - count % columns) % columns : 0;
        for (var i = 0; i < Box.Children.Count; i++)
        {
            if (Item(i) is { } item)
            {
                item.Size = Cell;
                var (row, column) = Math.DivRem(place++, columns);
                var indent = row == count / columns ? missing * step.X * Align.Min.X : 0;
                Put(item, corner.X + indent + column * step.X, corner.Y - row * step.Y - Cell.Y);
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
