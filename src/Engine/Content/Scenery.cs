namespace Lumaren.Engine;

/// <summary>
/// A room or a map as its drawing in content/rooms shows it: what stands where, and the named places in it. All positions are
/// world units from the middle of the plan, y upwards.
/// </summary>
public sealed record Scenery(
    IReadOnlyList<Scenery.Piece> Pieces, IReadOnlyList<Scenery.Mark> Marks, IReadOnlyList<Scenery.Line> Lines)
{
    private static readonly Scenery s_empty = new([], [], []);

    /// <summary>Something drawn: a piece of furniture around the point where it stands, or a whole background.</summary>
    /// <param name="Picture">The name of its picture.</param>
    /// <param name="Order">The draw order in the room.</param>
    /// <param name="Data">Whatever else the drawing says of it, for example "level" for data-level.</param>
    public sealed record Piece(
        string Name, string Picture, Vector2 Position, int Order, IReadOnlyDictionary<string, string> Data)
    {
        /// <summary>The piece as it stands in the scene.</summary>
        public SceneObject Make() => new SceneObject(Name) { new Sprite(Pictures.Get(Picture)) { Order = Order, Stands = true } }.At(Position);
    }

    /// <summary>A named point.</summary>
    public sealed record Mark(string Name, Vector2 Position, IReadOnlyDictionary<string, string> Data);

    /// <summary>A named way from one point to another.</summary>
    public sealed record Line(string Name, Vector2 From, Vector2 To, IReadOnlyDictionary<string, string> Data);

    /// <summary>The room of this name, "hospital1". One that cannot be read is empty.</summary>
    public static Scenery Load(string name) => ContentStore.Shared.Read($"rooms/{name}.plan", Read) ?? s_empty;

    public static Scenery Read(byte[] plan)
    {
        using var reader = new BinaryReader(new MemoryStream(plan));
        return new(
            ContentIndex.List(reader, static r =>
                new Piece(r.ReadString(), r.ReadString(), ReadPoint(r), r.ReadInt32(), ReadData(r))),
            ContentIndex.List(reader, static r => new Mark(r.ReadString(), ReadPoint(r), ReadData(r))),
            ContentIndex.List(reader, static r => new Line(r.ReadString(), ReadPoint(r), ReadPoint(r), ReadData(r))));
    }

    public byte[] ToBytes()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        ContentIndex.List(writer, Pieces, static (piece, writer) =>
        {
            writer.Write(piece.Name);
            writer.Write(piece.Picture);
            Write(writer, piece.Position);
            writer.Write(piece.Order);
            Write(writer, piece.Data);
        });
        ContentIndex.List(writer, Marks, static (mark, writer) =>
        {
            writer.Write(mark.Name);
            Write(writer, mark.Position);
            Write(writer, mark.Data);
        });
        ContentIndex.List(writer, Lines, static (line, writer) =>
        {
            writer.Write(line.Name);
            Write(writer, line.From);
            Write(writer, line.To);
            Write(writer, line.Data);
        });
        writer.Flush();
        return bytes.ToArray();
    }

    private static Vector2 ReadPoint(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle());

    private static Dictionary<string, string> ReadData(BinaryReader reader) =>
        ContentIndex.List(reader, static r => KeyValuePair.Create(r.ReadString(), r.ReadString())).ToDictionary();

    private static void Write(BinaryWriter writer, Vector2 point)
    {
        writer.Write(point.X);
        writer.Write(point.Y);
    }

    private static void Write(BinaryWriter writer, IReadOnlyDictionary<string, string> data) =>
        ContentIndex.List(writer, data, static (item, writer) =>
        {
            writer.Write(item.Key);
            writer.Write(item.Value);
        });
}
