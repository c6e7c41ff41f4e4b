namespace Lumaren.Content;

/// <summary>A finished texture: premultiplied RGBA from the upper left.</summary>
public sealed record PackedPage(int Width, int Height, byte[] Pixels);
