namespace Lumaren.Engine;

/// <summary>What rows and columns have in common: one box after the other.</summary>
public abstract class Line(bool isColumn, float gap, Anchor align) : BoxArranger
{
    /// <summary>Room between two boxes.</summary>
    public float Gap { get; set; } = gap;

    /// <summary>Where the boxes gather when there is more room than they need.</summary>
    public Anchor Align { get; set; } = align;

    /// <summary>Makes each box as wide as the column, or as high as the row.</summary>
    public bool Stretch { get; set; }

    public override Vector2 ContentSize => Needed() + PaddingSize;

    protected override int Signature() => HashCode.Combine(base.Signature(), Gap, Align, Stretch);

    protected override void Arrange()
    {
        var inside = Inside;
        var free = inside.Size - Needed();
        var (x, y) = (inside.Left + free.X * Align.Min.X, inside.Top - free.Y * (1 - Align.Min.Y));
        for (var i = 0; i < Box.Children.Count; i++)
        {
            if (Item(i) is not { } item)
            {
                continue;
            }
            if (Stretch)
            {
                item.Size = isColumn ? new(inside.Width, item.Size.Y) : new(item.Size.X, inside.Height);
            }
            var size = item.Size;
            if (isColumn)
            {
                Put(item, inside.Left + (inside.Width - size.X) * Align.Min.X, y - size.Y);
                y -= size.Y + Gap;
            }
            else
            {
                Put(item, x, inside.Bottom + (inside.Height - size.Y) * Align.Min.Y);
                x += size.X + Gap;
            }
        }
    }

    private Vector2 Needed()
    {
        var (along, across) = (-Gap, 0f);
        for (var i = 0; i < Box.Children.Count; i++)
        {
            if (Item(i)?.Size is { } size)
            {
                along += (isColumn ? size.Y : size.X) + Gap;
                across = Math.Max(across, isColumn ? size.X : size.Y);
            }
        }
        along = Math.Max(0, along);
        return isColumn ? new(across, along) : new(along, across);
    }
}
