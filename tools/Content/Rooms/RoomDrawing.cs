/*
 * Gathers the pieces, marks and lines of one room from its SVG drawing and turns their positions
 * into game units. The importer walks Layers and hands each one to AddPiece or AddMarks; Draw
 * comes after that, as it draws only the pieces added so far. Faults in the drawing are thrown as
 * errors that name the element or attribute.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>
/// Takes a room's drawing apart. The drawing counts art pixels from the upper left, the game units from the middle.
/// </summary>
internal sealed class RoomDrawing(Drawing drawing, string name)
{
    /// <summary>
    /// Read on construction, so a missing or shifted viewBox fails before anything is added.
    /// </summary>
    private readonly Vector2 _size = SizeOf(drawing);
    /// <summary>
    /// The element at an index belongs to the piece at the same index in Pieces. Draw zips the two,
    /// so they must grow together, as in AddPiece.
    /// </summary>
    private readonly List<XElement> _drawn = [];

    public List<Scenery.Piece> Pieces { get; } = [];

    public List<Scenery.Mark> Marks { get; } = [];

    public List<Scenery.Line> Lines { get; } = [];

    /// <summary>
    /// Other top elements, such as title or defs, are no layers and are passed over.
    /// </summary>
    public IEnumerable<XElement> Layers =>
        drawing.Root.Elements().Where(static element => element.Name.LocalName is "g" or "use");

    /// <summary>What lies in a layer or group, without the words about it.</summary>
    public static IEnumerable<XElement> Things(XElement group) =>
        group.Elements().Where(static element => element.Name.LocalName is not ("title" or "desc"));

    /// <summary>
    /// In the room "rooms/hall" an element with the id "bed" gets the picture "rooms/hall/bed". Its
    /// data-order wins over the usual order.
    /// </summary>
    public void AddPiece(XElement element, int usualOrder)
    {
        var id = IdOf(element);
        var order = element.Attribute("data-order") is { } given ? WholeNumber(given) : usualOrder;
        // The piece stands where its transform moves the origin, and Draw uses that point as the
        // middle of its picture.
        var foot = Transform.Of(element, drawing.File).Translation;
        Pieces.Add(new(id, $"{name}/{id}", ToWorld(foot), order, DataOf(element)));
        _drawn.Add(element);
    }

    /// <summary>
    /// Groups within groups are flattened: their marks join the same lists, and a group's own id is
    /// not used.
    /// </summary>
    public void AddMarks(XElement group)
    {
        foreach (var mark in Things(group))
        {
            switch (mark.Name.LocalName)
            {
                case "g":
                    AddMarks(mark);
                    break;
                case "circle":
                    Marks.Add(new(IdOf(mark), Point(mark, "cx", "cy"), DataOf(mark)));
                    break;
                case "line":
                    Lines.Add(new(IdOf(mark), Point(mark, "x1", "y1"), Point(mark, "x2", "y2"), DataOf(mark)));
                    break;
                default:
                    throw drawing.File.Error($"marks are circles and lines, not <{mark.Name.LocalName}>", mark);
            }
        }
    }

    /// <summary>The pictures of all pieces, each around the point where it stands.</summary>
    public IEnumerable<DrawnPicture> Draw() =>
        _drawn.Zip(Pieces).AsParallel().AsOrdered().Select(item => drawing.Draw(item.First, item.Second.Picture, keepTurn: true));

    private static Vector2 SizeOf(Drawing drawing)
    {
        // ToWorld takes half the size off each coordinate, which gives the middle only if the box
        // begins at 0 0.
        var box = drawing.Root.Attribute("viewBox")
            ?? throw drawing.File.Error("a room needs a viewBox=\"0 0 width height\"", drawing.Root);
        return drawing.Numbers(box, 4) is [0, 0, var width, var height]
            ? new Vector2(width, height)
            : throw drawing.File.Error("the viewBox must begin with 0 0", box);
    }

    /// <summary>
    /// The keys lose their prefix: data-order="5" becomes "order" with the value "5".
    /// </summary>
    private static Dictionary<string, string> DataOf(XElement element)
    {
        const string Data = "data-";
        return element.Attributes()
            .Where(static item => item.Name.LocalName.StartsWith(Data, StringComparison.Ordinal))
            .ToDictionary(static item => item.Name.LocalName[Data.Length..], static item => item.Value);
    }

    private string IdOf(XElement element) =>
        element.Attribute("id")?.Value ?? throw drawing.File.Error($"this <{element.Name.LocalName}> needs an id", element);

    /// <summary>
    /// A sign is allowed, so "-5" works, while "1.5" is refused.
    /// </summary>
    private int WholeNumber(XAttribute attribute) =>
        int.TryParse(attribute.Value, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw drawing.File.Error($"\"{attribute.Value}\" is not a whole number", attribute);

    private Vector2 Point(XElement element, string x, string y) => ToWorld(new Vector2(Number(element, x), Number(element, y)));

    /// <summary>
    /// A missing coordinate counts as 0, as it does in SVG.
    /// </summary>
    private float Number(XElement element, string name) =>
        element.Attribute(name) is { } attribute ? drawing.Numbers(attribute, 1)[0] : 0;

    /// <summary>
    /// In a room of 400 by 300, the point (100, 50) lies 100 pixels left of the middle and 100
    /// above it, before scaling.
    /// </summary>
    private Vector2 ToWorld(Vector2 art) => new Vector2(art.X - _size.X / 2, _size.Y / 2 - art.Y) * Picture.UnitsPerPixel;
}
