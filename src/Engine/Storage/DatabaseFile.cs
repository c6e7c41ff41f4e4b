using System.Buffers.Binary;

namespace Lumaren.Engine;

/// <summary>What a file of SQLite tells without being opened, which might change it.</summary>
public static class DatabaseFile
{
    private const int PlaceOfPageSize = 16;
    private const int PlaceOfVersion = 60;
    private const int Head = 64;

    private static ReadOnlySpan<byte> Mark => "SQLite format 3\0"u8;

    /// <summary>The number that its owner has written into it; 0 if it is no database at all.</summary>
    public static int Version(string path) => ReadHead(path) is { } head ? BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(PlaceOfVersion)) : 0;

    /// <summary>
    /// Its end is missing, or something else stands there: it consists of whole pages. A journal beside it may still hold the rest.
    /// </summary>
    public static bool IsCutOff(string path)
    {
        if (new FileInfo(path + "-wal") is { Exists: true, Length: > 0 } || ReadHead(path) is not { } head)
        {
            return false;
        }
        // The largest page does not fit into its two bytes.
        var page = BinaryPrimitives.ReadUInt16BigEndian(head.AsSpan(PlaceOfPageSize)) is > 1 and var size ? size : 1 << 16;
        return new FileInfo(path).Length % page != 0;
    }

    private static byte[]? ReadHead(string path)
    {
        if (!File.Exists(path))
        {
            return null;
        }
        var head = new byte[Head];
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return file.ReadAtLeast(head, Head, throwOnEndOfStream: false) == Head && head.AsSpan().StartsWith(Mark) ? head : null;
    }
}
