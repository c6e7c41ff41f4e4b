namespace Lumaren.Content;

/// <summary>
/// Rooms and maps. The top groups of the drawing are its layers: each child of "furniture" is a piece of its own, "marks" is
/// hidden and holds named circles and lines, and any other group is one large piece, behind the furniture or, if it comes
/// later in the drawing, in front of it.
/// </summary>
internal sealed class RoomImporter : Importer
{
    private const int Background = -1000;
    private const int Foreground = 1000;

    public override string Folder => "rooms";

    public override IReadOnlyList<string> Code => [.. base.Code, EngineFolder + "/Content/Scenery.cs"];

    public override void Import(Unit unit)
    {
        var room = new RoomDrawing(Drawing.Read(unit.Files.Single()), $"rooms/{unit.Name}");
        var order = Background;
        foreach (var layer in room.Layers)
        {
            switch (layer.Attribute("id")?.Value)
            {
                case "furniture":
                    foreach (var thing in RoomDrawing.Things(layer))
                    {
                        room.AddPiece(thing, usualOrder: 0);
                    }
                    order = Foreground;
                    break;
                case "marks":
                    room.AddMarks(layer);
                    break;
                default:
                    room.AddPiece(layer, order);
                    break;
            }
        }
        unit.Pictures.AddRange(room.Draw());
        unit.Results[$"rooms/{unit.Name}.plan"] = new Scenery(room.Pieces, room.Marks, room.Lines).ToBytes();
    }
}
