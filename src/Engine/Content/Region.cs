namespace Lumaren.Engine;

/// <summary>A rectangle of a texture and where it lies in its picture.</summary>
/// <param name="Page">The number of the <see cref="Engine.Page"/>.</param>
/// <param name="Place">Art pixels from the picture's pivot, y upwards.</param>
/// <param name="Uv">The part of the page, from 0 to 1; Bottom is its upper edge, as <see cref="DrawBatch"/> takes it.</param>
public readonly record struct Region(int Page, Area Place, Area Uv);
