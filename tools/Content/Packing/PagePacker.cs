/*
 * Cuts pictures into patches, gives each distinct look one place on a page, copies its pixels
 * there, and describes every picture as regions that point at these places. One width is chosen
 * for all pages before anything is placed. Pages can only be made once every patch has its place,
 * because a page's height comes from how far its skyline was filled. Skylines and pages share
 * their index, so a place found on skyline 1 is drawn on page 1.
 */
using System.Runtime.InteropServices;

namespace Lumaren.Content;

/// <summary>Lays pictures out on textures. Equal patches, such as plain pieces of a wall, lie there once.</summary>
public static class PagePacker
{
    public const int MaxSize = 4096;

    public static (IReadOnlyList<PackedPage> Pages, IReadOnlyList<Picture> Pictures) Pack(
        IReadOnlyList<DrawnPicture> pictures)
    {
        // Cut is lazy, so the inner ToList makes the copying and hashing happen inside the
        // parallel query. AsOrdered keeps patches[i] with pictures[i], which the Zip at the end
        // relies on.
        var patches = pictures.AsParallel().AsOrdered().Select(static picture => Patch.Cut(picture).ToList()).ToList();
        // Tall patches go first, so that low ones fill what is left beside them. The sort is
        // stable: patches of equal size stay in the order of the pictures.
        var single = patches.SelectMany(static all => all).DistinctBy(static patch => patch.Look)
            .OrderByDescending(static patch => patch.Height).ThenByDescending(static patch => patch.Width).ToList();

        var width = WidthFor(single);
        var lines = new List<Skyline>();
        // Place adds to lines as it goes, and ToDictionary calls it in the sorted order.
        var places = single.ToDictionary(static patch => patch.Look, patch => Place(lines, width, patch));

        var pages = lines.Select(line => new PackedPage(width, RoundUp(line.Height))).ToList();
        foreach (var patch in single)
        {
            var (page, x, y) = places[patch.Look];
            Copy(patch, pages[page], x, y);
        }
        // Equal patches share a place but keep their own X and Y, so each region still lies at its
        // own spot in its picture.
        return (pages, [.. pictures.Zip(patches, (picture, parts) => new Picture(
            picture.Name,
            AreaOf(picture, 0, 0, picture.Width, picture.Height),
            picture.Borders,
            [.. parts.Select(patch => RegionOf(patch, places[patch.Look], pages))]))]);
    }

    /// <summary>Nearly square pages are filled best.</summary>
    private static int WidthFor(List<Patch> patches)
    {
        // Summed as long, since the areas of many patches can exceed an int.
        var area = patches.Sum(static patch => (long)patch.OuterWidth * patch.OuterHeight);
        // Without patches this is 0 instead of an exception from Max.
        var widest = patches.Select(static patch => patch.OuterWidth).DefaultIfEmpty().Max();
        // A hundred patches of 72 by 72 with their gutters cover 518400; with 5 percent to spare
        // the root is 737, rounded up to 740.
        return Math.Min(MaxSize, RoundUp(Math.Max(widest, (int)Math.Sqrt(area * 1.05))));
    }

    /// <summary>
    /// The addition binds before the &amp;: 13 becomes 16, and 16 stays 16.
    /// </summary>
    private static int RoundUp(int size) => size + 3 & ~3;

    private static (int Page, int X, int Y) Place(List<Skyline> pages, int width, Patch patch)
    {
        // Every patch tries the earlier pages first, so gaps there still get filled. The loop ends
        // when a page takes the patch, so its rounded size must fit on an empty one.
        for (var i = 0; ; i++)
        {
            if (i == pages.Count)
            {
                pages.Add(new Skyline(width, MaxSize));
            }
            // Whole steps of four pixels, so that in a copy at a quarter of the size no pixel belongs to two patches.
            if (pages[i].Place(patch.OuterWidth + 3 & ~3, patch.OuterHeight + 3 & ~3) is var (x, y))
            {
                return (i, x, y);
            }
        }
    }

    private static void Copy(Patch patch, PackedPage page, int left, int top)
    {
        var target = MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan());
        for (var y = 0; y < patch.OuterHeight; y++)
        {
            // Indices count pixels, not bytes, because the page was cast to uint. The row includes
            // the gutter.
            patch.Pixels.AsSpan(y * patch.OuterWidth, patch.OuterWidth).CopyTo(target[((top + y) * page.Width + left)..]);
        }
    }

    private static Region RegionOf(Patch patch, (int Page, int X, int Y) place, List<PackedPage> pages)
    {
        float width = pages[place.Page].Width, height = pages[place.Page].Height;
        // The uv area leaves out the gutter, which is there only for sampling across the edge.
        var uv = new Area(
            (place.X + Patch.Gutter) / width, (place.Y + Patch.Gutter) / height, patch.Width / width, patch.Height / height);
        return new Region(place.Page, AreaOf(patch.Picture, patch.X, patch.Y, patch.Width, patch.Height), uv);
    }

    /// <summary>Where a rectangle of a picture lies in art pixels from the pivot, with y upwards.</summary>
    private static Area AreaOf(DrawnPicture picture, int x, int y, int width, int height)
    {
        // With corner (-10, -20) and scale 2, a whole picture of 40 by 80 gives left -10, top 20
        // and a lower edge at -20. Area takes the lower edge, hence the subtraction of the height.
        var left = picture.Corner.X + x / picture.Scale;
        var top = -picture.Corner.Y - y / picture.Scale;
        return new Area(left, top - height / picture.Scale, width / picture.Scale, height / picture.Scale);
    }
}
