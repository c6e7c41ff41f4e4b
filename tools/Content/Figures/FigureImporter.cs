namespace Lumaren.Content;

/// <summary>
/// Figures: a folder with one SVG of parts, skeleton.json, and the folders skins/ and animations/. Only parts that somebody
/// shows are drawn. content/figures/README.md describes the files.
/// </summary>
internal sealed class FigureImporter : Importer
{
    public override string Folder => "figures";

    public override IReadOnlyList<string> Code => [.. base.Code, EngineFolder + "/Figures"];

    /// <summary>Everything in a folder belongs together.</summary>
    public override string UnitOf(string path) => path.Split('/')[0];

    public override void Import(Unit unit)
    {
        var sheet = new FigureSheet(unit);
        unit.Results[$"figures/{unit.Name}.json"] = sheet.Json;
        unit.Pictures.AddRange(sheet.Model.Parts.AsParallel().AsOrdered().Select(sheet.Draw));
    }
}
