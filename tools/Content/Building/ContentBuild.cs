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

    /// <summary>What is wrong in the sources, one line for each. If there is anything, the game's folder stays as it was.</summary>
    public IReadOnlyList<string> Run()
    {
        Directory.CreateDirectory(output);
        var old = ReadIndex();
        var known = old.Units.ToDictionary(static unit => (unit.Name, unit.Key));
        var sources = FindUnits();
        var stale = sources.Where(unit => !known.ContainsKey((unit.FullName, unit.Key))).ToList();
        Imported = [.. stale.Select(static unit => unit.FullName)];

        var errors = new List<string>();
        var made = stale.AsParallel().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(Import).ToList();
        errors.AddRange(made.Select(static result => result.Error).OfType<string>().Order(StringComparer.Ordinal));
        foreach (var (unit, _) in made)
        {
            if (unit is not null)
            {
                known[(unit.Name, unit.Key)] = unit;
            }
        }
        if (errors.Count > 0)
        {
            return errors;
        }

        var index = new ContentIndex([.. sources.Select(unit => known[(unit.FullName, unit.Key)])]);
        if (stale.Count > 0 || index.Units.Count != old.Units.Count)
        {
            Store(ContentIndex.FileName, index.ToBytes());
            RemoveAllBut([.. index.Units, .. old.Units]);
        }
        return [];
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
                .GroupBy(importer.UnitOf);
            var code = ToolCode.Version(importer, importers);
            units.AddRange(groups.AsParallel().AsOrdered().Select(group => Read(importer, code, group.Key, group)));
        }
        return units;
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

    private (ContentUnit? Made, string? Error) Import(Source source)
    {
        try
        {
            source.Importer.Import(source.Unit);
            var files = source.Unit.Results.Select(file => new ContentUnit.StoredFile(file.Key, Store(Stamped(file.Key, source.Key), file.Value))).ToList();
            var (pages, pictures) = PagePacker.Pack(source.Unit.Pictures);
            var stored = pages.Select((page, i) => new ContentUnit.StoredPage(
                Store(Stamped($"pages/{source.FullName.Replace('/', '-')}-{i}.page", source.Key), PageFile.Pack(page.Pixels)), page.Width, page.Height));
            return (new ContentUnit(source.FullName, source.Key, files, [.. stored], pictures), null);
        }
        catch (ContentException wrong)
        {
            return (null, wrong.ToString());
        }
        catch (Exception failure)
        {
            return (null, source.Unit.Files[0].Error($"cannot be read ({failure.GetType().Name}: {failure.Message})").ToString());
        }
    }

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
