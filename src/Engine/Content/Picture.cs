namespace Lumaren.Engine;

/// <summary>Something drawn, ready to be shown. Its pixels are loaded when a window first needs them.</summary>
/// <param name="Name">"ui/coin".</param>
/// <param name="Bounds">Its ink in art pixels from the pivot, y upwards.</param>
/// <param name="Borders">How it is stretched.</param>
/// <param name="Regions">One rectangle; several for large backgrounds, whose empty parts are left out.</param>
public sealed record Picture(string Name, Area Bounds, Borders Borders, IReadOnlyList<Region> Regions);
