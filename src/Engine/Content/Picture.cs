namespace Lumaren.Engine;

/// <summary>Something drawn, ready to be shown. Its pixels are loaded when a window first needs them.</summary>
/// <param name="Name">"ui/coin".</param>
/// <param name="Bounds">Its ink in art pixels from the pivot, y upwards.</param>
/// <param name="Borders">How it is stretched.</param>
/// <param name="Regions">One rectangle; several for large backgrounds, whose empty parts are left out.</param>
public sealed record Picture(string Name, Area Bounds, Borders Borders, IReadOnlyList<Region> Regions)
{
    /// <summary>In the world a hundred art pixels are a unit.</summary>
    public const float UnitsPerPixel = 0.01f;

    /// <summary>This picture with another one over it.</summary>
    /// <param name="over">The other one.</param>
    /// <param name="at">Its pivot, in art pixels from this one's.</param>
    public Picture With(Picture over, Vector2 at = default)
    {
        over = over with { Bounds = Moved(over.Bounds), Regions = [.. over.Regions.Select(region => region with { Place = Moved(region.Place) })] };
        var (left, bottom) = (Math.Min(Bounds.Left, over.Bounds.Left), Math.Min(Bounds.Bottom, over.Bounds.Bottom));
        var (right, top) = (Math.Max(Bounds.Right, over.Bounds.Right), Math.Max(Bounds.Top, over.Bounds.Top));
        return new(Name, new(left, bottom, right - left, top - bottom), default, [.. Regions, .. over.Regions]);

        Area Moved(Area area) => area with { Left = area.Left + at.X, Bottom = area.Bottom + at.Y };
    }
}
