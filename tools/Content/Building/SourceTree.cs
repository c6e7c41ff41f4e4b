/*
 * Turns folders into sources for ContentBuild, which imports a unit again when its key differs
 * from the one in the last index. Each importer gets the files below its own folder, groups them
 * into units, and KeyOf hashes each unit together with the importer's code. ReadCode serves the
 * checks instead and makes no keys.
 */
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Content;

/// <summary>Reads content/ and the code beside it.</summary>
internal static class SourceTree
{
    /// <summary>Everything that is to be imported, each with a key that changes with its files.</summary>
    public static IReadOnlyList<Source> Read(string folder, IReadOnlyList<Importer> importers) =>
        [.. importers.SelectMany(importer => Read(folder, importer, ToolCode.Version(importer)))];

    /// <summary>The source files of the game, which lie in src/ beside its content.</summary>
    public static IReadOnlyList<SourceFile> ReadCode(string folder)
    {
        var code = Path.Combine(folder, "..", "src");
        var files = Directory.Exists(code) ? Directory.GetFiles(code, "*.cs", SearchOption.AllDirectories) : [];
        return [.. files.Order(StringComparer.Ordinal).AsParallel().AsOrdered()
            .Select(file => new SourceFile(Relative(code, file), File.ReadAllBytes(file)) { Root = "src" })];
    }

    private static IEnumerable<Source> Read(string folder, Importer importer, byte[] code)
    {
        var own = Path.Combine(folder, importer.Folder);
        var files = Directory.Exists(own) ? Directory.GetFiles(own, "*", SearchOption.AllDirectories) : [];
        // Ordinal order keeps units and hashes the same whatever order the file system gives.
        // Notes in .md files never reach an importer, so editing them makes nothing stale.
        var paths = files.Select(file => Relative(own, file))
            .Where(static path => !path.EndsWith(".md", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal)
            .ToList();
        return importer.Units(paths)
            .AsParallel().AsOrdered()
            .Select(group => new Unit(group.Key, [.. group.Select(path =>
                new SourceFile($"{importer.Folder}/{path}", File.ReadAllBytes(Path.Combine(own, path))))]))
            .Select(unit => new Source(importer, unit, KeyOf(unit, code, (importer as IParticular)?.Matter(unit))));
    }

    private static string Relative(string folder, string file) => Path.GetRelativePath(folder, file).Replace('\\', '/');

    private static string KeyOf(Unit unit, byte[] code, byte[]? matter)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(code);
        hash.AppendData(matter ?? []);
        // If the importer can tell the matter, that stands in for the files, and a change to them
        // that leaves it alike keeps the key.
        foreach (var file in matter is null ? unit.Files : [])
        {
            // Path and length mark where each file begins, so renaming a file or moving bytes into
            // the next one changes the key.
            hash.AppendData(Encoding.UTF8.GetBytes($"{file.Path}:{file.Bytes.Length}:"));
            hash.AppendData(file.Bytes);
        }
        // Six bytes give twelve hex digits, short enough for the file names that carry them.
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 6));
    }
}
