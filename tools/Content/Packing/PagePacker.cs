using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Lumaren.Engine;

namespace Lumaren.Content;

/// <summary>Lays sprites out on textures. Equal patches, such as plain pieces of a wall, lie there once.</summary>
public static class PagePacker
{
    public const int MaxSize = 4096;

    public static (IReadOnlyList<PackedPage> Pages, IReadOnlyList<ContentUnit.StoredPicture> Pictures) Pack(IReadOnlyList<Sprite> sprites)
    {
        var patches = sprites.SelectMany(Patch.Cut).ToList();
        var pixels = patches.AsParallel().AsOrdered().Select(static patch => patch.Pixels()).ToList();
        var looks = pixels.AsParallel().AsOrdered()
            .Select((uint[] all, int i) => (patches[i].Width, Convert.ToHexString(SHA256.HashData(MemoryMarshal.AsBytes(all.AsSpan())))))
            .ToList();
        var single = Enumerable.Range(0, patches.Count).DistinctBy(i => looks[i])
            .OrderByDescending(i => patches[i].OuterHeight).ThenByDescending(i => patches[i].OuterWidth).ToList();

        var area = single.Sum(i => (long)patches[i].OuterWidth * patches[i].OuterHeight);
        var widest = single.Select(i => patches[i].OuterWidth).DefaultIfEmpty().Max();
        var width = Math.Min(MaxSize, Math.Max(widest, (int)Math.Sqrt(area * 1.05)) + 3 & ~3);
        var pages = new List<Skyline>();
        var places = single.ToDictionary(i => looks[i], i => Place(pages, width, patches[i]));

        var packed = pages.Select(page => new PackedPage(width, page.Height + 3 & ~3, new byte[width * (page.Height + 3 & ~3) * 4])).ToList();
        foreach (var i in single)
        {
            Copy(pixels[i], patches[i], packed[places[looks[i]].Page], places[looks[i]]);
        }
        var regions = patches.Select((patch, i) => (patch.Sprite, Region: RegionOf(patch, places[looks[i]], packed))).ToLookup(static p => p.Sprite, static p => p.Region);
        return (packed, [.. sprites.Select(sprite => new ContentUnit.StoredPicture(
            sprite.Name,
            PlaceOf(sprite, 0, 0, sprite.Width, sprite.Height),
            new Borders(sprite.Borders.X, sprite.Borders.Y, sprite.Borders.Z, sprite.Borders.W),
            [.. regions[sprite]]))]);
    }

    private static (int Page, int X, int Y) Place(List<Skyline> pages, int width, Patch patch)
    {
        for (var i = 0; ; i++)
        {
            if (i == pages.Count)
            {
                pages.Add(new Skyline(width, MaxSize));
            }
            if (pages[i].Place(patch.OuterWidth, patch.OuterHeight) is var (x, y))
            {
                return (i, x, y);
            }
        }
    }

    private static void Copy(uint[] pixels, Patch patch, PackedPage page, (int Page, int X, int Y) place)
    {
        var target = MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan());
        for (var y = 0; y < patch.OuterHeight; y++)
        {
            pixels.AsSpan(y * patch.OuterWidth, patch.OuterWidth).CopyTo(target[((place.Y + y) * page.Width + place.X)..]);
        }
    }

    private static Region RegionOf(Patch patch, (int Page, int X, int Y) place, List<PackedPage> pages)
    {
        float width = pages[place.Page].Width, height = pages[place.Page].Height;
        var uv = new Area((place.X + Patch.Gutter) / width, (place.Y + Patch.Gutter) / height, patch.Width / width, patch.Height / height);
        return new Region(place.Page, PlaceOf(patch.Sprite, patch.X, patch.Y, patch.Width, patch.Height), uv);
    }

    /// <summary>Where a rectangle of a sprite lies in art pixels from the pivot, with y upwards.</summary>
    private static Area PlaceOf(Sprite sprite, int x, int y, int width, int height)
    {
        var left = sprite.Corner.X + x / sprite.Scale;
        var top = -sprite.Corner.Y - y / sprite.Scale;
        return new Area(left, top - height / sprite.Scale, width / sprite.Scale, height / sprite.Scale);
    }
}
