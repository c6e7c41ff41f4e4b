using System.Buffers.Binary;

namespace Lumaren.Pack;

/// <summary>Our emblem, kept as Windows wants it, for the other systems.</summary>
internal static class IconFile
{
    /// <summary>The largest picture of a Windows icon, 256 pixels wide: a PNG file.</summary>
    public static byte[] Largest(byte[] icon)
    {
        var count = BinaryPrimitives.ReadUInt16LittleEndian(icon.AsSpan(4));
        var entries = Enumerable.Range(0, count).Select(index => icon.AsMemory(6 + (16 * index), 16));
        // A width of 256 is written as 0.
        var largest = entries.First(static entry => entry.Span[0] == 0).Span;
        var length = BinaryPrimitives.ReadInt32LittleEndian(largest[8..]);
        return icon.AsSpan(BinaryPrimitives.ReadInt32LittleEndian(largest[12..]), length).ToArray();
    }

    /// <summary>The same picture as an icon for macOS.</summary>
    public static byte[] ForMac(byte[] picture)
    {
        var file = new byte[16 + picture.Length];
        "icns"u8.CopyTo(file);
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(4), file.Length);
        "ic08"u8.CopyTo(file.AsSpan(8));
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(12), picture.Length + 8);
        picture.CopyTo(file, 16);
        return file;
    }
}
