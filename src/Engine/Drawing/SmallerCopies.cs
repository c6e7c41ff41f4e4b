using System.Runtime.InteropServices;

namespace Lumaren.Engine;

/// <summary>
/// Pictures are drawn twice as large as most windows show them. Copies at half and a quarter of the size keep their lines
/// smooth in small windows.
/// </summary>
public static class SmallerCopies
{
    /// <summary>How often a page is halved; the space between the pictures of a page allows no more.</summary>
    public const int Count = 2;

    /// <summary>The same picture at half the size: each pixel is the mean of four.</summary>
    public static byte[] Halve(byte[] pixels, int width, int height)
    {
        var half = new byte[width / 2 * (height / 2) * 4];
        Parallel.For(0, height / 2, y =>
        {
            var upper = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan(y * 2 * width * 4, width * 4));
            var lower = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan((y * 2 + 1) * width * 4, width * 4));
            var means = MemoryMarshal.Cast<byte, uint>(half.AsSpan(y * (width / 2) * 4, width / 2 * 4));
            for (var x = 0; x < means.Length; x++)
            {
                means[x] = Mean(upper[x * 2], upper[x * 2 + 1], lower[x * 2], lower[x * 2 + 1]);
            }
        });
        return half;
    }

    /// <summary>Two of the four channels at a time: eight bits apart, their sums do not meet.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint Even = 0x00FF00FF;
        const uint Half = 0x00020002;
        var even = (a & Even) + (b & Even) + (c & Even) + (d & Even) + Half;
        var odd = (a >> 8 & Even) + (b >> 8 & Even) + (c >> 8 & Even) + (d >> 8 & Even) + Half;
        return (even >> 2 & Even) | (odd >> 2 & Even) << 8;
    }
}
