namespace Lumaren.Content;

/// <summary>A texture that is being filled.</summary>
public sealed class PackedPage(int width, int height)
{
    public int Width => width;

    public int Height => height;

    /// <summary>Premultiplied RGBA from the upper left.</summary>
    public byte[] Pixels { get; } = new byte[width * height * 4];
}
