using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>An SVG file. Any of its elements can be drawn alone, with the styles and definitions of the whole.</summary>
public sealed partial class Drawing
{
    private const float UsualScale = 2;

    private readonly Dictionary<string, XElement> _byId = [];

    private Drawing(SourceFile file, XElement root)
    {
        File = file;
        Root = root;
    }

    public SourceFile File { get; }

    public XElement Root { get; }

    /// <summary>Reads the file and checks that its ids are single and that all references lead somewhere.</summary>
    public static Drawing Read(SourceFile file)
    {
        XElement root;
        try
        {
            root = XDocument.Parse(file.Text, LoadOptions.SetLineInfo | LoadOptions.PreserveWhitespace).Root!;
        }
        catch (XmlException broken)
        {
            var message = Regex.Replace(broken.Message, @" Line \d+, position \d+\.$", "");
            throw file.Error(message, broken.LineNumber, broken.LinePosition);
        }
        if (root.Name.LocalName != "svg")
        {
            throw file.Error($"this is <{root.Name.LocalName}>, not <svg>", root);
        }
        var drawing = new Drawing(file, root);
        drawing.Index();
        return drawing;
    }

    public XElement? Find(string id) => _byId.GetValueOrDefault(id);

    /// <summary>
    /// Draws an element around its own origin, wherever it stands in the drawing. It may say data-scale="2", the pixels for
    /// each art pixel, and data-nine="left top right bottom", the strips that keep their size when it is stretched.
    /// </summary>
    /// <param name="keepTurn">Only its place is left out; it stays turned, mirrored and scaled as it stands there.</param>
    public DrawnPicture Draw(XElement element, string name, bool keepTurn = false)
    {
        var scale = element.Attribute("data-scale") is { } wanted ? Numbers(wanted, 1)[0] : UsualScale;
        if (scale is <= 0 or > 8)
        {
            throw File.Error("data-scale must lie between 0 and 8", element.Attribute("data-scale")!);
        }
        var borders = element.Attribute("data-nine") is { } nine && Numbers(nine, 4) is [var left, var top, var right, var bottom]
            ? new Borders(left, top, right, bottom)
            : default;
        var alone = Alone(element, keepTurn);
        if (alone.Descendants(Root.Name.Namespace + "text").Any())
        {
            throw File.Error($"letters in \"{name}\" would look different on each machine: turn them into paths", element);
        }
        var picture = Raster.Draw(alone, name, scale, margin: borders == default ? 1 : 0);
        return picture switch
        {
            null => throw File.Error($"the picture \"{name}\" is empty", element),
            { Width: > Patch.MaxSize } or { Height: > Patch.MaxSize } when borders != default =>
                throw File.Error($"the picture \"{name}\" is larger than a page", element),
            _ => picture with { Borders = borders },
        };
    }

    /// <summary>The numbers of an attribute, divided by spaces or commas.</summary>
    public float[] Numbers(XAttribute attribute, int count)
    {
        var words = attribute.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
            {
                throw File.Error($"\"{words[i]}\" is not a number", attribute);
            }
        }
        return numbers.Length == count ? numbers : throw File.Error($"{attribute.Name} needs {count} numbers", attribute);
    }

    private void Index()
    {
        foreach (var element in Root.DescendantsAndSelf())
        {
            if (element.Attribute("id") is { } id && !_byId.TryAdd(id.Value, element))
            {
                throw File.Error($"the id \"{id.Value}\" is there twice", id);
            }
        }
        foreach (var (id, at) in Root.DescendantsAndSelf().SelectMany(References))
        {
            if (!_byId.ContainsKey(id))
            {
                throw File.Error($"nothing has the id \"{id}\"", at);
            }
        }
    }
}
