namespace Lumaren.Content;

/// <summary>
/// Figures: a folder with one SVG of parts, skeleton.json, and the folders skins/ and animations/. Only parts that somebody
/// shows are drawn. What only one file in a folder below skins/ wears, such as the people of a place or an outfit of the nurse,
/// lies on a sheet of its own. content/figures/README.md describes the files.
/// </summary>
internal sealed class FigureImporter : Importer
{
    private const string Skins = "skins";

    public override string Folder => "figures";

    public override IReadOnlyList<string> Code => [.. base.Code, EngineFolder + "/Figures"];

    /// <summary>Everything in a folder belongs together, so each sheet is made from all its files.</summary>
    public override ILookup<string, string> Units(IReadOnlyList<string> paths) =>
        paths.GroupBy(static path => path.Split('/')[0])
            .SelectMany(static figure => figure.Select(SheetOf).Distinct().SelectMany(_ => figure, static (sheet, path) => (Name: sheet, Path: path)))
            .ToLookup(static item => item.Name, static item => item.Path);

    public override void Import(Unit unit)
    {
        var isWhole = !unit.Name.Contains('/');
        if (Read(unit, isWhole) is not { } sheet)
        {
            return;
        }
        if (isWhole)
        {
            unit.Results[$"figures/{unit.Name}.json"] = sheet.Json;
        }
        unit.Pictures.AddRange(sheet.Model.SeenFromAnywhere().Where(part => SheetOf(sheet, part.Skins) == unit.Name)
            .AsParallel().AsOrdered().Select(part => sheet.Draw(part.Part)));
    }

    /// <param name="path">Below the folder of all figures: "people/skins/places/rainford.json" is on "people/places/rainford".</param>
    private static string SheetOf(string path) =>
        path.Split('/') is [var figure, Skins, var folder, var file] ? $"{figure}/{folder}/{Path.GetFileNameWithoutExtension(file)}" : path.Split('/')[0];

    private static string SheetOf(FigureSheet sheet, IEnumerable<string> skins) =>
        skins.Select(skin => SheetOf(sheet.FileOf(skin).Path["figures/".Length..])).Distinct().ToList() is [var only] ? only : sheet.Model.Name;

    /// <summary>Faults are told once, with the figure itself.</summary>
    private static FigureSheet? Read(Unit unit, bool tellsFaults)
    {
        try
        {
            return new FigureSheet(unit);
        }
        catch (ContentException) when (!tellsFaults)
        {
            return null;
        }
    }
}
