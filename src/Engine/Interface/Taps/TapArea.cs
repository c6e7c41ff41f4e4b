namespace Lumaren.Engine;

/// <summary>The whole of a box can be tapped. Without listeners it shields what lies behind, as the card of a popup does.</summary>
public class TapArea : TapTarget
{
    /// <summary>How far beyond its edges a small box can still be tapped.</summary>
    public float Margin { get; set; }

    protected internal Box Box => (Box)Object;

    protected internal override bool Covers(Vector2 point)
    {
        var (area, at) = (Box.Area, Box.ToLocal(point));
        return at.X >= area.Left - Margin && at.X <= area.Right + Margin && at.Y >= area.Bottom - Margin && at.Y <= area.Top + Margin;
    }
}
