/*
 * Reads the files of a figure into a checked model and draws its parts from the SVG. The
 * constructor joins the JSON, reads the model, prepares a drawing for each recolouring in use and
 * throws the collected faults together. Draw then wraps a reference to the part in a small SVG
 * group and lets the drawing of its recolouring render it. Recolourings and finer lines are both
 * made by changing the text of the SVG before it is parsed.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>A figure as its authors wrote it, checked, with its parts ready to be drawn.</summary>
internal sealed partial class FigureSheet
{
    private static readonly XNamespace s_svg = "http://www.w3.org/2000/svg";
    private readonly SourceFile _file;
    private readonly FigureFiles _files;
    private readonly Dictionary<string, Drawing> _drawings = [];
    /// <summary>
    /// Filled when a close-up is first drawn, possibly from several threads, while _drawings is
    /// filled only in the constructor.
    /// </summary>
    private readonly ConcurrentDictionary<string, Drawing> _fineDrawings = [];

    public FigureSheet(Unit unit)
    {
        // A sheet such as "people/places/rainford" is still made from the whole figure "people".
        var name = unit.Name.Split('/')[0];
        var files = new FigureFiles(unit);
        _files = files;
        Json = files.Json;
        _file = unit.Find(".svg") ?? throw unit.Files[0].Error($"the figure \"{name}\" has no SVG file");
        var faults = new List<FigureFault>();
        using var json = JsonDocument.Parse(Json);
        Model = FigureReader.Read(name, json.RootElement, faults);
        // The appended entry makes sure that the drawing in which FaultOf looks up parts is there,
        // even if no part asks for it.
        foreach (var recolour in Model.Parts.Select(static part => part.Recolour).Append("").Distinct())
        {
            _drawings[recolour] = Drawing.Read(Recoloured(recolour));
        }
        // Runs after the model and the drawings are set, as FaultOf needs both. Parts that share a
        // fault at the same place tell it once.
        faults.AddRange(Model.Parts.Select(FaultOf).OfType<FigureFault>().DistinctBy(static fault => fault.ToString()));
        if (faults.Count > 0)
        {
            throw files.Error(faults);
        }
    }

    public FigureModel Model { get; }

    public byte[] Json { get; }

    /// <summary>The file that describes a skin.</summary>
    public SourceFile FileOf(string skin) => _files.FileOf(skin);

    /// <summary>Draws a part around its joint.</summary>
    public DrawnPicture Draw(FigurePart part) => _drawings[part.Recolour].Draw(Place(part, part.Line), part.Picture);

    /// <summary>Draws a part as it is seen beside screens.</summary>
    public DrawnPicture Draw(FigurePart part, CloseUp look)
    {
        var element = Place(part, part.Line * look.Fineness);
        element.SetAttributeValue("data-scale", look.Pixels);
        // Kept by recolouring alone, so a sheet has to be used with one fineness throughout.
        // FigurePainter does so by passing the model's own CloseUp.
        return _fineDrawings.GetOrAdd(part.Recolour, recolour => Drawing.Read(Finer(Recoloured(recolour), look.Fineness)))
            .Draw(element, part.CloseUpPicture);
    }

    /// <summary>
    /// The used part inherits class and line width from the group unless it sets its own. The
    /// invariant culture keeps the point in "2.5", where some cultures would write a comma.
    /// </summary>
    private static XElement Place(FigurePart part, float line) => new(
        s_svg + "g",
        new XAttribute("class", part.Colour),
        new XAttribute("stroke-width", line.ToString(CultureInfo.InvariantCulture)),
        new XElement(s_svg + "use", new XAttribute("href", "#" + part.Id)));

    /// <summary>
    /// Group 1 is the class name and group 2 what stands between the braces. Only spaces may come
    /// between the name and the opening brace.
    /// </summary>
    [GeneratedRegex(@"\.([\w-]+) *\{([^}]*)\}")]
    private static partial Regex StyleRule();

    /// <summary>
    /// Matches the number alone, so that the rest of the rule stays: with a share of 0.5,
    /// "stroke-width: 3" becomes "stroke-width: 1.5".
    /// </summary>
    [GeneratedRegex(@"(?<=stroke-width: *)[\d.]+")]
    private static partial Regex LineWidth();

    /// <summary>The same drawings with finer lines. Strokes that are a colour of their own, such as hems, keep their width.</summary>
    private static SourceFile Finer(SourceFile file, float share) => new(file.Path, Encoding.UTF8.GetBytes(StyleRule().Replace(
        file.Text,
        rule => LineWidth().Replace(rule.Value, width =>
            (float.Parse(width.Value, CultureInfo.InvariantCulture) * share).ToString(CultureInfo.InvariantCulture)))));

    /// <summary>
    /// A missing part is told before a missing class, and a part without a colour needs no class.
    /// </summary>
    private FigureFault? FaultOf(FigurePart part)
    {
        var missing = _drawings[""].Find(part.Id) is null ? $"{_file.Path} has no part \"{part.Id}\""
            : part.Colour.Length > 0 && !HasColour(part.Colour) ? $"{_file.Path} has no class \"{part.Colour}\" for \"{part.Id}\""
            : null;
        return missing is null ? null : new FigureFault(Model.WhereShown(part), missing);
    }

    private bool HasColour(string name) => StyleRule().Matches(_file.Text).Any(rule => rule.Groups[1].Value == name);

    /// <summary>The same drawings with some classes painted like others, and some parts in the place of others.</summary>
    private SourceFile Recoloured(string recolour)
    {
        if (recolour.Length == 0)
        {
            return _file;
        }
        var text = _file.Text;
        // Taken once from the unchanged text, so "a=b b=a" swaps two classes instead of making
        // them alike. A class name may have only one such rule, or ToDictionary throws.
        var rules = StyleRule().Matches(text).ToDictionary(static rule => rule.Groups[1].Value);
        foreach (var pair in recolour.Split(' ').Select(static pair => pair.Split('=')))
        {
            // If both names are classes, the first gets the second's style: "coat=gown" gives
            // .coat what stands in .gown. Otherwise they are taken as parts, and references within
            // the SVG to the first lead to the second.
            var changed = rules.TryGetValue(pair[0], out var old) && rules.TryGetValue(pair[1], out var other)
                ? text.Replace(old.Value, $".{pair[0]} {{{other.Groups[2].Value}}}")
                : text.Replace($"href=\"#{pair[0]}\"", $"href=\"#{pair[1]}\"");
            // A pair that changes nothing is an error, so a misspelt name does not pass unnoticed.
            text = changed != text ? changed : throw _file.Error($"there is no class or part \"{pair[0]}\" or \"{pair[1]}\", as a skin wants");
        }
        return new SourceFile(_file.Path, Encoding.UTF8.GetBytes(text));
    }
}
