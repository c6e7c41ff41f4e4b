using System.IO.Compression;

namespace Lumaren.Game.Tests.Downloads;

/// <summary>A bundle with a single picture, as a server would send it.</summary>
internal static class MadeBundle
{
    private const int Size = 8;

    /// <param name="picture">Its name.</param>
    /// <param name="width">Its width, by which tests know it.</param>
    /// <param name="page">Where the index looks for its pixels.</param>
    /// <param name="more">Another file in it.</param>
    /// <param name="side">How large the index says that its page is.</param>
    public static byte[] Of(string picture, int width, string page = "a.page", string? more = null, int side = Size)
    {
        var place = new Area(0, 0, width, width);
        var unit = new ContentUnit("pictures/new", "1", [], [new(page, side, side)], [new(picture, place, default, [new Region(0, place, new Area(0, 0, 1, 1))])]);
        using var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        {
            Add(zip, ContentIndex.FileName, new ContentIndex([unit]).ToBytes());
            Add(zip, "a.page", PageFile.Pack(new byte[Size * Size * 4], Size, Size));
            if (more is not null)
            {
                Add(zip, more, [1]);
            }
        }
        return file.ToArray();
    }

    /// <summary>The same, but its list says that the first file in it has half a gigabyte.</summary>
    public static byte[] Swollen(byte[] bundle)
    {
        const int UnpackedSize = 24;
        BitConverter.TryWriteBytes(bundle.AsSpan(bundle.AsSpan().IndexOf("PK\x01\x02"u8) + UnpackedSize), 1 << 29);
        return bundle;
    }

    private static void Add(ZipArchive zip, string name, byte[] bytes)
    {
        using var entry = zip.CreateEntry(name).Open();
        entry.Write(bytes);
    }
}
