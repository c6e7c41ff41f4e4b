namespace Lumaren.Engine;

/// <summary>What was made from one source of content, for example a sheet of pictures.</summary>
/// <param name="Name">"pictures/ui".</param>
/// <param name="Key">Changes with its source.</param>
/// <param name="Files">Files by the path under which the game asks for them.</param>
/// <param name="Pages">The textures of its pictures.</param>
/// <param name="Pictures">Their regions count pages within this unit.</param>
public sealed record ContentUnit(
    string Name,
    string Key,
    IReadOnlyList<ContentUnit.StoredFile> Files,
    IReadOnlyList<ContentUnit.StoredPage> Pages,
    IReadOnlyList<Picture> Pictures)
{
    /// <summary>A file: the path by which it is asked for, and the one under which it lies.</summary>
    public readonly record struct StoredFile(string Path, string Stored);

    /// <summary>A texture and its size in pixels.</summary>
    public readonly record struct StoredPage(string Stored, int Width, int Height);

    /// <summary>Where all that belongs to it lies.</summary>
    public IEnumerable<string> StoredPaths =>
        Files.Select(static file => file.Stored).Concat(Pages.Select(static page => page.Stored));

    internal static ContentUnit Read(BinaryReader reader) => new(
        reader.ReadString(),
        reader.ReadString(),
        ContentIndex.List(reader, static r => new StoredFile(r.ReadString(), r.ReadString())),
        ContentIndex.List(reader, static r => new StoredPage(r.ReadString(), r.ReadUInt16(), r.ReadUInt16())),
        ContentIndex.List(reader, static r => new Picture(
            r.ReadString(), ReadArea(r), new Borders(r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle()),
            ContentIndex.List(r, static r => new Region(r.ReadUInt16(), ReadArea(r), ReadArea(r))))));

    internal void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Key);
        ContentIndex.List(writer, Files, static (file, writer) =>
        {
            writer.Write(file.Path);
            writer.Write(file.Stored);
        });
        ContentIndex.List(writer, Pages, static (page, writer) =>
        {
            writer.Write(page.Stored);
            writer.Write((ushort)page.Width);
            writer.Write((ushort)page.Height);
        });
        ContentIndex.List(writer, Pictures, static (picture, writer) =>
        {
            writer.Write(picture.Name);
            WriteArea(writer, picture.Bounds);
            writer.Write(picture.Borders.Left);
            writer.Write(picture.Borders.Top);
            writer.Write(picture.Borders.Right);
            writer.Write(picture.Borders.Bottom);
            ContentIndex.List(writer, picture.Regions, static (region, writer) =>
            {
                writer.Write((ushort)region.Page);
                WriteArea(writer, region.Place);
                WriteArea(writer, region.Uv);
            });
        });
    }

    private static Area ReadArea(BinaryReader reader) =>
        new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

    private static void WriteArea(BinaryWriter writer, Area area)
    {
        writer.Write(area.Left);
        writer.Write(area.Bottom);
        writer.Write(area.Width);
        writer.Write(area.Height);
    }
}
