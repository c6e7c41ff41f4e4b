namespace Lumaren.Content;

/// <summary>Brings the game's folder up to date with content/. What did not change stays as it is.</summary>
/// <param name="source">The folder content/.</param>
/// <param name="output">The folder that the game loads.</param>
/// <param name="isPart">This lies over the content of a game, and need not hold all that its code and tables name.</param>
public sealed class ContentBuild(string source, string output, IReadOnlyList<Importer> importers, bool isPart = false)
{
    private readonly GameFolder _game = new(output);

    /// <summary>Names of the units that the last run imported.</summary>
    public IReadOnlyList<string> Imported { get; private set; } = [];

    /// <summary>
    /// Returns what is wrong in the sources, one line for each fault. Whatever cannot be imported stays as it was before.
    /// </summary>
    public IReadOnlyList<string> Run()
    {
        var old = _game.ReadIndex();
        var units = old.Units.ToDictionary(static unit => unit.Name);
        var sources = SourceTree.Read(source, importers);
        var stale = sources.Where(unit => units.GetValueOrDefault(unit.Name)?.Key != unit.Key).ToList();
        Imported = [.. stale.Select(static unit => unit.Name)];

        var made = stale.AsParallel().AsOrdered().Select(Import).ToList();
        foreach (var unit in made.Select(static result => result.Made).OfType<ContentUnit>())
        {
            units[unit.Name] = unit;
        }
        var index = new ContentIndex([.. sources.Select(unit => units.GetValueOrDefault(unit.Name)).OfType<ContentUnit>()]);
        if (stale.Count > 0 || !index.Units.SequenceEqual(old.Units))
        {
            _game.Write(index);
        }
        // Games that still run with the old index keep their files until the next run.
        _game.RemoveAllBut([.. index.Units, .. old.Units]);

        var errors = made.SelectMany(static result => result.Errors).Distinct().ToList();
        if (errors.Count > 0)
        {
            return errors;
        }
        var files = sources.SelectMany(static unit => unit.Unit.Files).DistinctBy(static file => file.Path);
        return Rules.Check(new Library(index, [.. files], isPart ? [] : SourceTree.ReadCode(source)), isPart);
    }

    private (ContentUnit? Made, IReadOnlyList<string> Errors) Import(Source source)
    {
        try
        {
            var unit = source.Unit;
            source.Importer.Import(unit);
            var (pages, pictures) = PagePacker.Pack(unit.Pictures);
            var files = unit.Results.Select(file =>
                new ContentUnit.StoredFile(file.Key, _game.Write(file.Key, source.Key, file.Value)));
            var stored = pages.Select((page, i) =>
            {
                var path = _game.Write($"pages/{source.Name.Replace('/', '-')}-{i}.page", source.Key, PageFile.Pack(page.Pixels, page.Width, page.Height));
                return new ContentUnit.StoredPage(path, page.Width, page.Height);
            });
            return (new(source.Name, source.Key, [.. files], [.. stored], pictures), []);
        }
        catch (Exception failure)
        {
            // Pictures of a sheet are drawn side by side, and several may be wrong.
            var causes = failure is AggregateException several ? several.Flatten().InnerExceptions : [failure];
            return (null, [.. causes.Select(cause => Tell(cause, source.Unit.Files[0]))]);
        }
        finally
        {
            // Drawn pictures take far more memory than packed ones, and the units live until the last of them is done.
            source.Unit.Pictures.Clear();
            source.Unit.Results.Clear();
        }
    }

    private static string Tell(Exception cause, SourceFile file) =>
        (cause as ContentException ?? file.Error($"cannot be read ({cause.GetType().Name}: {cause.Message})")).ToString();
}
