using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>
/// Draws titles as felt letters on a stitched patch: the light falls on their upper left edges, and the patch is as thick as
/// the lip of a button.
/// </summary>
internal static class TitlePainter
{
    private const string Ink = "#3A2B4D";
    private const string DeepTeal = "#1F6F78";
    private const string Teal = "#2FA89B";
    private const string Mint = "#8FE0CC";
    private const string Butter = "#FFD76E";
    private const string Honey = "#F29F2E";
    private const string Paper = "#FFFDF8";

    public static DrawnPicture Draw(string name, string text)
    {
        var letters = TitleLetters.Set(text);
        var edge = Grown(letters, 5);
        var seam = Closed(Grown(letters, 12));
        var patch = Closed(Grown(letters, 19));
        var drawing = new XElement(
            Svg("svg"),
            Shape(Moved(Grown(patch, 4), 0, 18), Ink, opacity: 0.25f),
            Shape(Grown(Thick(patch, 8), 4), Ink),
            Shape(Thick(patch, 8), DeepTeal),
            Shape(patch, Teal),
            Line(seam, Mint, 3, dashes: "9 9"),
            Shape(Thick(edge, 4), Ink),
            Shape(letters, Butter),
            // What lies in shadow, and the light on the other side.
            Shape(letters.Op(Moved(letters, -4, -6), SKPathOp.Difference), Honey),
            Shape(Light(letters), Paper, opacity: 0.9f));
        return Raster.Draw(drawing, name, scale: 2, margin: 1)!;
    }

    /// <summary>A thin streak inside the upper left edge of each letter.</summary>
    private static SKPath Light(SKPath letters)
    {
        var inner = letters.Op(Band(letters, 10), SKPathOp.Difference);
        return inner.Op(Moved(inner, 3, 4), SKPathOp.Difference);
    }

    /// <summary>The shape with so much more around it.</summary>
    private static SKPath Grown(SKPath shape, float by) => shape.Op(Band(shape, 2 * by), SKPathOp.Union);

    /// <summary>The shape without holes.</summary>
    private static SKPath Closed(SKPath shape) => shape.ToSvgPathData().Split('M', StringSplitOptions.RemoveEmptyEntries)
        .Select(static outline => SKPath.ParseSvgPathData("M" + outline))
        .Aggregate(static (all, next) => all.Op(next, SKPathOp.Union));

    /// <summary>The shape as if it were cut from something thick, seen from a little above.</summary>
    private static SKPath Thick(SKPath shape, float height)
    {
        var thick = shape;
        for (var down = 2; down <= height; down += 2)
        {
            thick = thick.Op(Moved(shape, 0, down), SKPathOp.Union);
        }
        return thick;
    }

    private static SKPath Band(SKPath shape, float width)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round };
        return pen.GetFillPath(shape)!.Simplify();
    }

    private static SKPath Moved(SKPath shape, float x, float y)
    {
        var moved = new SKPath(shape);
        moved.Transform(SKMatrix.CreateTranslation(x, y));
        return moved;
    }

    private static XElement Shape(SKPath shape, string fill, float opacity = 1) => new(
        Svg("path"), Outline(shape), new XAttribute("fill", fill),
        new XAttribute("fill-opacity", opacity.ToString(CultureInfo.InvariantCulture)));

    private static XElement Line(SKPath shape, string colour, int width, string dashes) => new(
        Svg("path"), Outline(shape), new XAttribute("fill", "none"), new XAttribute("stroke", colour),
        new XAttribute("stroke-width", width), new XAttribute("stroke-linecap", "round"), new XAttribute("stroke-dasharray", dashes));

    private static object[] Outline(SKPath shape) =>
    [
        new XAttribute("d", shape.ToSvgPathData()),
        new XAttribute("fill-rule", shape.FillType == SKPathFillType.EvenOdd ? "evenodd" : "nonzero"),
    ];

    private static XName Svg(string name) => XName.Get(name, "http://www.w3.org/2000/svg");
}
