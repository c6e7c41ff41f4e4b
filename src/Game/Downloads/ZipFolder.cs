using System.IO.Compression;

namespace Lumaren.Game;

/// <summary>Unpacks what was downloaded. Nobody knows what a stranger's server has sent.</summary>
internal static class ZipFolder
{
    /// <summary>Far more than anything that the game downloads. A few kilobytes can unpack to more than a disk holds.</summary>
    private const long Largest = 256 << 20;

    /// <summary>Fails if the file is damaged, far too large, or wants to write elsewhere.</summary>
    /// <param name="archive">A zip file.</param>
    /// <param name="folder">Where to put what is in it.</param>
    /// <param name="only">The folder in which everything in it has to lie; empty if it may lie anywhere.</param>
    public static void Unpack(byte[] archive, string folder, string only = "")
    {
        using var zip = new ZipArchive(new MemoryStream(archive));
        if (zip.Entries.Sum(static entry => entry.Length) > Largest)
        {
            throw new InvalidDataException("The archive is far too large.");
        }
        var inside = Path.TrimEndingDirectorySeparator(Path.GetFullPath(Path.Combine(folder, only))) + Path.DirectorySeparatorChar;
        foreach (var entry in zip.Entries)
        {
            var path = Path.GetFullPath(Path.Combine(folder, entry.FullName));
            if (!path.StartsWith(inside, StringComparison.Ordinal))
            {
                throw new InvalidDataException($"\"{entry.FullName}\" lies outside of its folder.");
            }
            // An entry without a name is a folder.
            if (entry.Name.Length > 0)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                entry.ExtractToFile(path);
            }
        }
    }

    public static void Delete(string folder)
    {
        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
