using System.Runtime.InteropServices;

namespace Lumaren.Engine;

/// <summary>A corner of something drawn, laid out as the graphics card wants it: pixels, premultiplied colour, place in the page.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct Vertex(Vector2 position, Colour colour, Vector2 uv)
{
    public readonly Vector3 Position = new(position, 0);
    public readonly Colour Colour = colour;
    public readonly Vector2 Uv = uv;
}
