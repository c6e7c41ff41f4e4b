using System.Globalization;
using System.Runtime.InteropServices;

namespace Lumaren.Engine;

/// <summary>A colour with straight (not premultiplied) opacity.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Colour(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour White = new(255, 255, 255);
    public static readonly Colour Black = new(0, 0, 0);
    public static readonly Colour Clear = new(255, 255, 255, 0);

    /// <summary>Reads "RRGGBB" or "RRGGBBAA", with or without "#".</summary>
    public static Colour Hex(string text)
    {
        var digits = text.AsSpan().TrimStart('#');
        var value = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return digits.Length == 8
            ? new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value)
            : new((byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    public Colour WithOpacity(float opacity) => this with { A = (byte)(Math.Clamp(opacity, 0, 1) * 255 + 0.5f) };

    /// <summary>This colour seen through another, channel by channel.</summary>
    public Colour Tinted(Colour by) =>
        new((byte)(R * by.R / 255), (byte)(G * by.G / 255), (byte)(B * by.B / 255), (byte)(A * by.A / 255));

    /// <summary>The same colour with its opacity multiplied in, as the window wants it.</summary>
    public Colour Premultiplied() => A == 255 ? this : new((byte)(R * A / 255), (byte)(G * A / 255), (byte)(B * A / 255), A);

    public static Colour Mix(Colour from, Colour to, float share)
    {
        return new(Channel(from.R, to.R), Channel(from.G, to.G), Channel(from.B, to.B), Channel(from.A, to.A));

        byte Channel(byte a, byte b) => (byte)Math.Clamp(a + (b - a) * share + 0.5f, 0, 255);
    }
}
