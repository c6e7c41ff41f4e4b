namespace Lumaren.Content;

/// <summary>
/// Figures once more, as they stand beside screens. Each file of skins has a sheet of its own with all that only its people
/// show, and what several show lies on another one. All that the star shows lies on her sheet, so that she brings nobody along.
/// </summary>
internal sealed class CloseUpImporter : Importer
{
    private const string Everybody = "everybody";

    public override string Folder => "figures";

    public override IReadOnlyList<string> Code => [.. base.Code, EngineFolder + "/Figures"];

    /// <summary>Everybody shares skeleton, drawings and animations, so each sheet is made from all files of the figure.</summary>
    public override ILookup<string, string> Units(IReadOnlyList<string> paths) =>
        paths.GroupBy(static path => path.Split('/')[0])
            .SelectMany(static figure => figure.Select(SheetOf).Distinct().SelectMany(_ => figure, (sheet, path) => (Name: $"{figure.Key}/{sheet}", Path: path)))
            .ToLookup(static item => item.Name, static item => item.Path);

    public override void Import(Unit unit)
    {
        if (Read(unit) is { Model.CloseUp: { } look } figure)
        {
            var sheet = unit.Name.Split('/')[1];
            unit.Pictures.AddRange(figure.Model.SeenFromFront().Where(part => SheetOf(figure, look.Star, part.Skins) == sheet)
                .AsParallel().AsOrdered().Select(part => figure.Draw(part.Part, look)));
        }
    }

    private static string SheetOf(string path) => path.Contains("/skins/") ? Path.GetFileNameWithoutExtension(path) : Everybody;

    private static string SheetOf(FigureSheet figure, string star, IReadOnlyList<string> skins) =>
        (skins.Contains(star) ? [star] : skins).Select(skin => SheetOf(figure.FileOf(skin).Path)).Distinct().ToList() is [var only] ? only : Everybody;

    private static FigureSheet? Read(Unit unit)
    {
        try
        {
            return new FigureSheet(unit);
        }
        catch (ContentException)
        {
            // Told when the figure itself is imported.
            return null;
        }
    }
}
