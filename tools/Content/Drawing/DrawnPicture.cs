using System.Numerics;

namespace Lumaren.Content;

/// <summary>A drawn picture, trimmed to its ink.</summary>
/// <param name="Name">"ui/coin".</param>
/// <param name="Width">In pixels.</param>
/// <param name="Height">In pixels.</param>
/// <param name="Pixels">Premultiplied RGBA from the upper left.</param>
/// <param name="Scale">Pixels for each art pixel.</param>
/// <param name="Corner">Upper left corner in art pixels from the pivot, y downwards as in the drawing.</param>
/// <param name="Borders">The strips that are never stretched.</param>
public sealed record DrawnPicture(
    string Name, int Width, int Height, byte[] Pixels, float Scale, Vector2 Corner, Borders Borders = default);
