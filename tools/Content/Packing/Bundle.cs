using System.IO.Compression;

namespace Lumaren.Content;

/// <summary>Packs newer art into one file, for a server that hands it out to games.</summary>
internal static class Bundle
{
    /// <summary>Zip files know no earlier day. Always the same one, so that the file changes only with what is in it.</summary>
    private static readonly DateTimeOffset s_day = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Returns what is wrong in the sources; then nothing is written.</summary>
    /// <param name="source">A folder like content/, with only what is new.</param>
    /// <param name="file">Named after what it is for: "hos4.zip".</param>
    public static IReadOnlyList<string> Pack(string source, string file)
    {
        var made = Directory.CreateTempSubdirectory("lumaren-bundle-").FullName;
        try
        {
            var build = new ContentBuild(source, made, Importers.All, isPart: true);
            var errors = build.Run();
            if (build.Imported.Count == 0)
            {
                return [$"{source}: error: there is nothing to pack, as it has no folder like those of content/"];
            }
            if (errors.Count == 0)
            {
                using var bytes = new MemoryStream();
                Write(made, bytes);
                WholeFile.Write(file, bytes.ToArray());
            }
            return errors;
        }
        finally
        {
            Directory.Delete(made, recursive: true);
        }
    }

    private static void Write(string folder, Stream file)
    {
        using var zip = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true);
        foreach (var path in Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var entry = zip.CreateEntry(Path.GetRelativePath(folder, path).Replace('\\', '/'));
            entry.LastWriteTime = s_day;
            using var into = entry.Open();
            into.Write(File.ReadAllBytes(path));
        }
    }
}
