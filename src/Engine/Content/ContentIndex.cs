namespace Lumaren.Engine;

/// <summary>
/// The table of contents that lies beside the game's pictures, tables and sounds. The content tool writes it, and reads it
/// again to see what is still up to date.
/// </summary>
public sealed record ContentIndex(IReadOnlyList<ContentUnit> Units)
{
    public const string FileName = "index.bin";

    /// <summary>So many bytes a zip file with newer art may have. Games take no more, and the server offers none that is larger.</summary>
    public const int LargestBundle = 64 << 20;

    /// <summary>Grows when the form of this file or of the pages changes.</summary>
    private const uint Form = 0x4C554D03;

    public static ContentIndex Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        if (reader.ReadUInt32() != Form)
        {
            throw new InvalidDataException("This is no index, or one of another version.");
        }
        return new(List(reader, ContentUnit.Read));
    }

    public byte[] ToBytes()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(Form);
        List(writer, Units, static (unit, writer) => unit.Write(writer));
        writer.Flush();
        return bytes.ToArray();
    }

    internal static T[] List<T>(BinaryReader reader, Func<BinaryReader, T> read)
    {
        var items = new T[reader.ReadUInt16()];
        for (var i = 0; i < items.Length; i++)
        {
            items[i] = read(reader);
        }
        return items;
    }

    internal static void List<T>(BinaryWriter writer, IReadOnlyCollection<T> items, Action<T, BinaryWriter> write)
    {
        writer.Write(checked((ushort)items.Count));
        foreach (var item in items)
        {
            write(item, writer);
        }
    }
}
