using StbImageSharp;

namespace Lumaren.Engine;

/// <summary>Makes pictures while the game runs, from files that strangers have made: PNG and JPEG.</summary>
public static class Photo
{
    /// <summary>Wide enough for any place in which a face is shown.</summary>
    private const int Size = 160;

    private static readonly byte[][] s_beginnings = [[0x89, 0x50, 0x4E, 0x47], [0xFF, 0xD8, 0xFF]];

    /// <summary>The middle of a photo, cut out round.</summary>
    /// <param name="name">What the picture is called.</param>
    /// <param name="file">PNG or JPEG, or so it claims.</param>
    /// <param name="most">More pixels in a row or a column are refused.</param>
    /// <param name="width">How wide the picture is, in art pixels.</param>
    /// <returns>Nothing if it is no such file.</returns>
    public static Picture? ReadRound(string name, byte[] file, int most, float width)
    {
        if (Open(file, most) is not { } photo)
        {
            return null;
        }
        var page = new Page(Size, Size);
        CutOut(photo, page.Pixels);
        return Show(name, page, new(width, width));
    }

    /// <summary>A whole photo, a pixel for each art pixel.</summary>
    /// <param name="name">What the picture is called.</param>
    /// <param name="file">PNG or JPEG, or so it claims.</param>
    /// <param name="most">More pixels in a row or a column are refused.</param>
    /// <returns>Nothing if it is no such file.</returns>
    public static Picture? Read(string name, byte[] file, int most)
    {
        if (Open(file, most) is not { } photo)
        {
            return null;
        }
        var page = new Page(photo.Width, photo.Height);
        for (var pixel = 0; pixel < photo.Width * photo.Height; pixel++)
        {
            Mix(photo, (pixel % photo.Width, pixel / photo.Width), (pixel % photo.Width + 1, pixel / photo.Width + 1), 1, page.Pixels.AsSpan(pixel * 4, 4));
        }
        return Show(name, page, new(photo.Width, photo.Height));
    }

    /// <summary>Whether it can be read.</summary>
    public static bool IsPhoto(byte[] file, int most) => Open(file, most) is not null;

    private static Picture Show(string name, Page page, Vector2 size)
    {
        page.MarkChanged();
        var place = new Area(-size.X / 2, -size.Y / 2, size.X, size.Y);
        return new(name, place, default, [new(page.Number, place, Area.Unit)]);
    }

    private static ImageResult? Open(byte[] file, int most)
    {
        try
        {
            return s_beginnings.Any(beginning => file.AsSpan().StartsWith(beginning))
                && ImageInfo.FromStream(new MemoryStream(file)) is { Width: > 0, Height: > 0 } size && size.Width <= most && size.Height <= most
                ? ImageResult.FromMemory(file, ColorComponents.RedGreenBlueAlpha)
                : null;
        }
        catch (Exception damaged) when (damaged is not OutOfMemoryException)
        {
            // Whatever a stranger's file breaks in its reader, there is no picture.
            return null;
        }
    }

    private static void CutOut(ImageResult photo, byte[] into)
    {
        var side = Math.Min(photo.Width, photo.Height);
        var (left, top) = ((photo.Width - side) / 2, (photo.Height - side) / 2);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var away = MathF.Sqrt(MathF.Pow(x + 0.5f - Size / 2f, 2) + MathF.Pow(y + 0.5f - Size / 2f, 2));
                var seen = Math.Clamp(Size / 2f - away, 0, 1);
                if (seen > 0)
                {
                    var from = (Left: left + x * side / Size, Top: top + y * side / Size);
                    var to = (Right: left + Math.Max((x + 1) * side / Size, x * side / Size + 1), Bottom: top + Math.Max((y + 1) * side / Size, y * side / Size + 1));
                    Mix(photo, from, to, seen, into.AsSpan((y * Size + x) * 4, 4));
                }
            }
        }
    }

    /// <summary>The mean of some pixels, each as far as it is there.</summary>
    private static void Mix(ImageResult photo, (int Left, int Top) from, (int Right, int Bottom) to, float seen, Span<byte> pixel)
    {
        var (sum, count) = (Vector4.Zero, 0);
        for (var y = from.Top; y < to.Bottom; y++)
        {
            for (var x = from.Left; x < to.Right; x++, count++)
            {
                var one = photo.Data.AsSpan((y * photo.Width + x) * 4, 4);
                var opacity = one[3] / 255f;
                sum += new Vector4(one[0] * opacity, one[1] * opacity, one[2] * opacity, one[3]);
            }
        }
        sum *= seen / count;
        (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)sum.X, (byte)sum.Y, (byte)sum.Z, (byte)sum.W);
    }
}
