namespace Lumaren.Game;

/// <summary>A place on the way of somebody on the map.</summary>
/// <param name="Place">Where he goes.</param>
/// <param name="Seconds">How long he stops there.</param>
/// <param name="Act">The animation that he plays meanwhile.</param>
public readonly record struct WayStep(Vector2 Place, float Seconds = 0, string? Act = null);
