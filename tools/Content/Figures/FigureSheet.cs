using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Lumaren.Engine;

namespace Lumaren.Content;

/// <summary>A figure as its authors wrote it, checked, with its parts ready to be drawn.</summary>
internal sealed partial class FigureSheet
{
    private static readonly XNamespace s_svg = "http://www.w3.org/2000/svg";
    private readonly SourceFile _file;
    private readonly Dictionary<string, Drawing> _drawings = [];

    public FigureSheet(Unit unit)
    {
        var files = new FigureFiles(unit);
        Json = files.Json;
        _file = unit.Find(".svg") ?? throw unit.Files[0].Error($"the figure \"{unit.Name}\" has no SVG file");
        var faults = new List<FigureFault>();
        using var json = JsonDocument.Parse(Json);
        Model = FigureReader.Read(unit.Name, json.RootElement, faults);
        foreach (var recolour in Model.Parts.Select(static part => part.Recolour).Distinct())
        {
            _drawings[recolour] = Drawing.Read(Recoloured(recolour));
        }
        faults.AddRange(Model.Parts.Select(FaultOf).OfType<FigureFault>());
        if (faults.Count > 0)
        {
            throw files.Error(faults);
        }
    }

    public FigureModel Model { get; }

    public byte[] Json { get; }

    /// <summary>Draws a part around its joint.</summary>
    public Sprite Draw(FigurePart part)
    {
        var element = new XElement(
            s_svg + "g",
            new XAttribute("class", part.Colour),
            new XAttribute("stroke-width", part.Line.ToString(CultureInfo.InvariantCulture)),
            new XElement(s_svg + "use", new XAttribute("href", "#" + part.Id)));
        return _drawings[part.Recolour].Draw(element, part.Picture);
    }

    [GeneratedRegex(@"\.([\w-]+)\s*\{([^}]*)\}")]
    private static partial Regex StyleRule();

    private FigureFault? FaultOf(FigurePart part)
    {
        var missing = _drawings[""].Find(part.Id) is null ? $"{_file.Path} has no part \"{part.Id}\""
            : part.Colour.Length > 0 && !HasColour(part.Colour) ? $"{_file.Path} has no class \"{part.Colour}\" for \"{part.ShortName}\""
            : null;
        return missing is null ? null : new FigureFault(Model.WhereShown(part), missing);
    }

    private bool HasColour(string name) => StyleRule().Matches(_file.Text).Any(rule => rule.Groups[1].Value == name);

    /// <summary>The same drawings with some classes painted like others: "copper=raven skin1=skin4".</summary>
    private SourceFile Recoloured(string recolour)
    {
        if (recolour.Length == 0)
        {
            return _file;
        }
        var rules = StyleRule().Matches(_file.Text).ToDictionary(static rule => rule.Groups[1].Value, static rule => rule.Groups[2].Value);
        var swaps = recolour.Split(' ').Select(static pair => pair.Split('=')).ToDictionary(static pair => pair[0], static pair => pair[1]);
        foreach (var name in swaps.SelectMany(static swap => new[] { swap.Key, swap.Value }).Where(name => !rules.ContainsKey(name)))
        {
            throw _file.Error($"there is no class \"{name}\", which a skin wants to recolour");
        }
        var text = StyleRule().Replace(_file.Text, rule =>
            swaps.TryGetValue(rule.Groups[1].Value, out var other) ? $".{rule.Groups[1].Value} {{{rules[other]}}}" : rule.Value);
        return new SourceFile(_file.Path, System.Text.Encoding.UTF8.GetBytes(text));
    }
}
