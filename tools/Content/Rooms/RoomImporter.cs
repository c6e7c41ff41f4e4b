using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Lumaren.Engine;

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
    private const float ArtPixelsPerUnit = 100;
    private static readonly HashSet<string> s_ownData = ["data-scale", "data-nine"];

    public override string Folder => "rooms";

    public override void Import(Unit unit)
    {
        var drawing = Drawing.Read(unit.Files.Single());
        var size = SizeOf(drawing);
        var pieces = new List<(XElement Element, Scenery.Piece Piece)>();
        var marks = new List<Scenery.Mark>();
        var lines = new List<Scenery.Line>();
        var order = Background;
        foreach (var layer in drawing.Root.Elements().Where(static element => element.Name.LocalName is "g" or "use"))
        {
            switch (layer.Attribute("id")?.Value)
            {
                case "furniture":
                    pieces.AddRange(Things(layer).Select(thing => (thing, PieceOf(thing, 0))));
                    order = Foreground;
                    break;
                case "marks":
                    ReadMarks(layer);
                    break;
                default:
                    pieces.Add((layer, PieceOf(layer, order)));
                    break;
            }
        }
        unit.Pictures.AddRange(pieces.AsParallel().AsOrdered().Select(item => drawing.Draw(item.Element, item.Piece.Picture, keepTurn: true)));
        unit.Results[$"rooms/{unit.Name}.plan"] = new Scenery([.. pieces.Select(static item => item.Piece)], marks, lines).ToBytes();

        Scenery.Piece PieceOf(XElement element, int usualOrder)
        {
            var name = NameOf(drawing, element);
            if (element.Attribute("data-order") is { } given && !int.TryParse(given.Value, CultureInfo.InvariantCulture, out usualOrder))
            {
                throw drawing.File.Error($"\"{given.Value}\" is not a whole number", given);
            }
            var foot = Transform.Of(element, drawing.File).Translation;
            return new(name, $"rooms/{unit.Name}/{name}", ToWorld(foot), usualOrder, DataOf(element));
        }

        void ReadMarks(XElement layer)
        {
            foreach (var mark in layer.Descendants().Where(static element => element.Name.LocalName is not ("g" or "title" or "desc")))
            {
                var name = NameOf(drawing, mark);
                switch (mark.Name.LocalName)
                {
                    case "circle":
                        marks.Add(new(name, Point(mark, "cx", "cy"), DataOf(mark)));
                        break;
                    case "line":
                        lines.Add(new(name, Point(mark, "x1", "y1"), Point(mark, "x2", "y2"), DataOf(mark)));
                        break;
                    default:
                        throw drawing.File.Error($"marks are circles and lines, not <{mark.Name.LocalName}>", mark);
                }
            }
        }

        Vector2 Point(XElement element, string x, string y) => ToWorld(new Vector2(Number(element, x), Number(element, y)));

        float Number(XElement element, string name) => element.Attribute(name) is { } attribute ? drawing.Numbers(attribute, 1)[0] : 0;

        Vector2 ToWorld(Vector2 art) => new Vector2(art.X - size.X / 2, size.Y / 2 - art.Y) / ArtPixelsPerUnit;
    }

    private static IEnumerable<XElement> Things(XElement layer) =>
        layer.Elements().Where(static element => element.Name.LocalName is not ("title" or "desc"));

    private static string NameOf(Drawing drawing, XElement element) =>
        element.Attribute("id")?.Value ?? throw drawing.File.Error($"this <{element.Name.LocalName}> needs an id", element);

    private static Dictionary<string, string> DataOf(XElement element) => element.Attributes()
        .Where(static attribute => attribute.Name.LocalName.StartsWith("data-", StringComparison.Ordinal) && !s_ownData.Contains(attribute.Name.LocalName))
        .ToDictionary(static attribute => attribute.Name.LocalName["data-".Length..], static attribute => attribute.Value);

    private static Vector2 SizeOf(Drawing drawing)
    {
        var box = drawing.Root.Attribute("viewBox") ?? throw drawing.File.Error("a room needs a viewBox=\"0 0 width height\"", drawing.Root);
        return drawing.Numbers(box, 4) is [0, 0, var width, var height] ? new Vector2(width, height) : throw drawing.File.Error("the viewBox must begin with 0 0", box);
    }
}
