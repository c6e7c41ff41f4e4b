/*
 * Writes a sequence of packed files as a zip or a gzipped tar to a stream that stays open for the
 * caller. Both writers take the files once, in the given order. ModeOf gives each its Unix
 * permissions, so programs stay runnable once unpacked.
 */
using System.Formats.Tar;
using System.IO.Compression;

namespace Lumaren.Pack.Writing;

/// <summary>Writes files into archives that keep which of them are programs.</summary>
internal static class Archive
{
    private const UnixFileMode Readable = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;
    private const UnixFileMode Runnable = Readable | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;
    private const int RegularFile = 0x8000;

    public static void WriteZip(Stream output, IEnumerable<PackedFile> files)
    {
        using var zip = new ZipArchive(output, ZipArchiveMode.Create, leaveOpen: true);
        foreach (var file in files)
        {
            var entry = zip.CreateEntry(file.Path);
            // Unix type and permissions belong in the upper 16 bits, hence the shift.
            entry.ExternalAttributes = (RegularFile | (int)ModeOf(file)) << 16;
            // Closed at the end of each round, as a zip being created allows just one open entry.
            using var to = entry.Open();
            using var from = file.Open();
            from.CopyTo(to);
        }
    }

    /// <summary>Folders come before what is in them, as installers want it.</summary>
    public static void WriteTar(Stream output, IEnumerable<PackedFile> files)
    {
        using var zipped = new GZipStream(output, CompressionLevel.Optimal, leaveOpen: true);
        // Disposed before the gzip stream, so that the tar's closing blocks are still compressed.
        using var tar = new TarWriter(zipped, TarEntryFormat.Gnu);
        var folders = new HashSet<string>();
        foreach (var file in files)
        {
            // For "a/b/c.txt" this gives "a", then "a/b"; the set skips folders already written,
            // and a path without a slash needs none.
            for (var end = file.Path.IndexOf('/'); end >= 0; end = file.Path.IndexOf('/', end + 1))
            {
                if (folders.Add(file.Path[..end]))
                {
                    tar.WriteEntry(new GnuTarEntry(TarEntryType.Directory, $"./{file.Path[..end]}/") { Mode = Runnable });
                }
            }
            using var from = file.Open();
            tar.WriteEntry(new GnuTarEntry(TarEntryType.RegularFile, $"./{file.Path}") { Mode = ModeOf(file), DataStream = from });
        }
    }

    private static UnixFileMode ModeOf(PackedFile file) => file.IsProgram ? Runnable : Readable;
}
