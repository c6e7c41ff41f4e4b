using System.Numerics;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Lumaren.Content;

/// <summary>Turns vector drawings into pixels.</summary>
internal static class Raster
{
    /// <summary>Nothing is drawn further than this from its origin, in art pixels.</summary>
    private const int Reach = 4096;

    /// <summary>The ink is first looked for in a small copy, one pixel of which covers so many art pixels.</summary>
    private const int Coarse = 8;

    /// <summary>Draws a document around the origin and trims it; null when there is no ink.</summary>
    /// <param name="margin">Clear art pixels left around the ink, so that it keeps smooth edges wherever it moves.</param>
    public static DrawnPicture? Draw(XElement document, string name, float scale, float margin)
    {
        document.SetAttributeValue("width", 2 * Reach);
        document.SetAttributeValue("height", 2 * Reach);
        document.SetAttributeValue("viewBox", $"-{Reach} -{Reach} {2 * Reach} {2 * Reach}");
        using var svg = new SKSvg();
        if (svg.FromSvg(document.ToString(SaveOptions.DisableFormatting)) is not { } picture)
        {
            return null;
        }
        const int CoarseSize = 2 * Reach / Coarse;
        if (Ink(Paint(picture, new SKRectI(0, 0, CoarseSize, CoarseSize), 1f / Coarse), CoarseSize) is not { } rough)
        {
            return null;
        }
        rough.Inflate(1, 1);
        var fine = new SKRectI(
            (int)MathF.Floor(rough.Left * Coarse * scale), (int)MathF.Floor(rough.Top * Coarse * scale),
            (int)MathF.Ceiling(rough.Right * Coarse * scale), (int)MathF.Ceiling(rough.Bottom * Coarse * scale));
        var pixels = Paint(picture, fine, scale);
        if (Ink(pixels, fine.Width) is not { } ink)
        {
            return null;
        }
        ink.Inflate((int)MathF.Ceiling(margin * scale), (int)MathF.Ceiling(margin * scale));
        var corner = new Vector2(fine.Left + ink.Left, fine.Top + ink.Top) / scale - new Vector2(Reach);
        return new DrawnPicture(name, ink.Width, ink.Height, Cut(pixels, fine.Width, ink), scale, corner);
    }

    /// <summary>Copies a part of an image of four bytes a pixel.</summary>
    public static byte[] Cut(byte[] pixels, int width, SKRectI part)
    {
        var cut = new byte[part.Width * part.Height * 4];
        for (var y = 0; y < part.Height; y++)
        {
            pixels.AsSpan(((part.Top + y) * width + part.Left) * 4, part.Width * 4).CopyTo(cut.AsSpan(y * part.Width * 4));
        }
        return cut;
    }

    private static byte[] Paint(SKPicture picture, SKRectI part, float scale)
    {
        var info = new SKImageInfo(part.Width, part.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        var handle = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            using var surface = SKSurface.Create(info, handle.AddrOfPinnedObject(), info.RowBytes);
            surface.Canvas.Translate(-part.Left, -part.Top);
            surface.Canvas.Scale(scale);
            surface.Canvas.DrawPicture(picture);
            surface.Canvas.Flush();
        }
        finally
        {
            handle.Free();
        }
        return pixels;
    }

    /// <summary>The smallest rectangle around everything that is not clear.</summary>
    private static SKRectI? Ink(byte[] pixels, int width)
    {
        var all = MemoryMarshal.Cast<byte, uint>(pixels);
        int left = width, right = 0, top = -1, bottom = 0;
        for (var y = 0; y < all.Length / width; y++)
        {
            var row = all.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first >= 0)
            {
                left = Math.Min(left, first);
                right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
                top = top < 0 ? y : top;
                bottom = y + 1;
            }
        }
        return top < 0 ? null : new SKRectI(left, top, right, bottom);
    }
}
