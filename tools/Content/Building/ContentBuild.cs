using System.Security.Cryptography;
using System.Text;
using Lumaren.Engine;

namespace Lumaren.Content;

/// <summary>
/// Brings the game's folder up to date with content/. What did not change stays as it is. Nothing that the present index
/// names is ever written over, so a run may be broken off at any moment and a running game is not disturbed.
/// </summary>
public sealed class ContentBuild(string source, string output, IReadOnlyList<Importer> importers)
{
    /// <summary>Names of the units that the last run imported.</summary>
    public IReadOnlyList<string> Imported { get; private set; } = [];

    /// <summary>
    /// Returns what is wrong in the sources, one line for each fault. Whatever cannot be imported stays as it was before.
    /// </summary>
    public IReadOnlyList<string> Run()
    {
        Directory.CreateDirectory(output);
        var old = ReadIndex();
        var units = old.Units.ToDictionary(static unit => unit.Name);
        var sources = FindUnits();
        var stale = sources.Where(unit => units.GetValueOrDefault(unit.FullName)?.Key != unit.Key).ToList();
        Imported = [.. stale.Select(static unit => unit.FullName)];

        var made = stale.AsParallel().AsOrdered().Select(Import).ToList();
        foreach (var unit in made.Select(static result => result.Made).OfType<ContentUnit>())
        {
            units[unit.Name] = unit;
        }
        var index = new ContentIndex([.. sources.Select(unit => units.GetValueOrDefault(unit.FullName)).OfType<ContentUnit>()]);
        if (!index.Units.SequenceEqual(old.Units))
        {
            Store(ContentIndex.FileName, index.ToBytes());
        }
        RemoveAllBut([.. index.Units, .. old.Units]);

        var errors = made.SelectMany(static result => result.Errors).ToList();
        return errors.Count > 0 ? errors : Rules.Check(new Library(index, [.. sources.SelectMany(static unit => unit.Unit.Files)], FindCode()));
    }

    private ContentIndex ReadIndex()
    {
        try
        {
            return ContentIndex.Read(File.ReadAllBytes(Path.Combine(output, ContentIndex.FileName)));
        }
        catch (Exception missing) when (missing is IOException or InvalidDataException)
        {
            return new([]);
        }
    }

    private List<Source> FindUnits()
    {
        var units = new List<Source>();
        foreach (var importer in importers)
        {
            var folder = Path.Combine(source, importer.Folder);
            var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*", SearchOption.AllDirectories) : [];
            var groups = files
                .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
                .Where(static path => !path.EndsWith(".md", StringComparison.Ordinal))
                .Order(StringComparer.Ordinal)
                .ToLookup(importer.IsShared);
            var code = ToolCode.Version(importer, importers);
            units.AddRange(groups[false].GroupBy(importer.UnitOf).AsParallel().AsOrdered()
                .Select(group => Read(importer, code, group.Key, group.Concat(groups[true]))));
        }
        return units;
    }

    /// <summary>The game's own code lies beside its content.</summary>
    private List<SourceFile> FindCode()
    {
        var folder = Path.Combine(source, "..", "src");
        return Directory.Exists(folder)
            ? [.. Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).AsParallel().Select(file =>
                new SourceFile(Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes(file)) { Root = "src" })]
            : [];
    }

    private Source Read(Importer importer, byte[] code, string name, IEnumerable<string> paths)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(code);
        var files = new List<SourceFile>();
        foreach (var path in paths)
        {
            var file = new SourceFile($"{importer.Folder}/{path}", File.ReadAllBytes(Path.Combine(source, importer.Folder, path)));
            hash.AppendData(Encoding.UTF8.GetBytes($"{file.Path}:{file.Bytes.Length}:"));
            hash.AppendData(file.Bytes);
            files.Add(file);
        }
        return new(importer, new Unit(name, files), Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 6)));
    }

    private (ContentUnit? Made, IReadOnlyList<string> Errors) Import(Source source)
    {
        try
        {
            source.Importer.Import(source.Unit);
            var files = source.Unit.Results.Select(file => new ContentUnit.StoredFile(file.Key, Store(Stamped(file.Key, source.Key), file.Value))).ToList();
            var (pages, pictures) = PagePacker.Pack(source.Unit.Pictures);
            var stored = pages.Select((page, i) => new ContentUnit.StoredPage(
                Store(Stamped($"pages/{source.FullName.Replace('/', '-')}-{i}.page", source.Key), PageFile.Pack(page.Pixels)), page.Width, page.Height));
            return (new ContentUnit(source.FullName, source.Key, files, [.. stored], pictures), []);
        }
        catch (Exception failure)
        {
            // Pictures of a sheet are drawn side by side, and several may be wrong.
            var causes = failure is AggregateException several ? several.Flatten().InnerExceptions : [failure];
            return (null, [.. causes.Select(cause => Tell(cause, source.Unit.Files[0]))]);
        }
    }

    private static string Tell(Exception cause, SourceFile file) =>
        (cause as ContentException ?? file.Error($"cannot be read ({cause.GetType().Name}: {cause.Message})")).ToString();

    /// <summary>"tables/levels.json" becomes "tables/levels.3f9a1c.json".</summary>
    private static string Stamped(string path, string key) => Path.ChangeExtension(path, key + Path.GetExtension(path));

    /// <summary>Written aside and then moved, so that a file is there whole or not at all.</summary>
    private string Store(string path, byte[] bytes)
    {
        var target = Path.Combine(output, path);
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        File.WriteAllBytes(target + ".new", bytes);
        File.Move(target + ".new", target, overwrite: true);
        return path;
    }

    /// <summary>Files of the index before this one stay for games that still run with it.</summary>
    private void RemoveAllBut(IReadOnlyList<ContentUnit> units)
    {
        var used = units.SelectMany(static unit => unit.Files.Select(static file => file.Stored).Concat(unit.Pages.Select(static page => page.Stored)))
            .Append(ContentIndex.FileName)
            .Select(path => Path.GetFullPath(Path.Combine(output, path)))
            .ToHashSet();
        foreach (var file in Directory.GetFiles(output, "*", SearchOption.AllDirectories))
        {
            if (!used.Contains(Path.GetFullPath(file)))
            {
                File.Delete(file);
            }
        }
    }

    private sealed record Source(Importer Importer, Unit Unit, string Key)
    {
        public string FullName => $"{Importer.Folder}/{Unit.Name}";
    }
}
