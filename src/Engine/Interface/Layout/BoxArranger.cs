using System.Runtime.CompilerServices;

namespace Lumaren.Engine;

/// <summary>Places the boxes in its own box; those that are switched off take no room.</summary>
public abstract class BoxArranger : Arranger, IContent
{
    /// <summary>Room kept free at the edges.</summary>
    public Borders Padding { get; set; }

    public abstract Vector2 ContentSize { get; }

    /// <summary>The part of the box that is arranged, from its pivot.</summary>
    protected Area Inside
    {
        get
        {
            var area = Box.Area;
            return new(area.Left + Padding.Left, area.Bottom + Padding.Bottom,
                area.Width - Padding.Left - Padding.Right, area.Height - Padding.Top - Padding.Bottom);
        }
    }

    protected Vector2 PaddingSize => new(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);

    protected int Count
    {
        get
        {
            var count = 0;
            for (var i = 0; i < Box.Children.Count; i++)
            {
                count += Item(i) is null ? 0 : 1;
            }
            return count;
        }
    }

    /// <summary>The box at this place of the children, if it takes part.</summary>
    protected Box? Item(int place) => Box.Children[place] is Box { Active: true, IsDestroyed: false } item ? item : null;

    protected override int Signature()
    {
        var signature = HashCode.Combine(Box.Size, Padding);
        for (var i = 0; i < Box.Children.Count; i++)
        {
            if (Item(i) is { } item)
            {
                signature = HashCode.Combine(signature, RuntimeHelpers.GetHashCode(item), item.Size);
            }
        }
        return signature;
    }

    protected static void Put(Box item, float left, float bottom) =>
        item.LocalPosition = new Vector2(left, bottom) + item.Pivot * item.Size;
}
