using System.IO.Compression;

namespace Lumaren.Game;

/// <summary>The tables as they are downloaded: a zip file with a folder "Database" in it.</summary>
internal static class DatabaseArchive
{
    /// <summary>The folder of the tables, in the archive and among the player's files.</summary>
    public const string Name = "Database";

    /// <summary>Far more than all tables together have. A few kilobytes can unpack to more than a disk holds.</summary>
    private const long Largest = 256 << 20;

    /// <summary>
    /// Unpacks all tables beside the old ones and then puts them in their place. An archive that is damaged, empty or wants to
    /// write elsewhere changes nothing.
    /// </summary>
    public static void Unpack(byte[] archive, string folder)
    {
        var aside = WholeFile.Aside(Path.Combine(folder, Name));
        DeleteFolder(aside);
        try
        {
            using (var zip = new ZipArchive(new MemoryStream(archive)))
            {
                if (zip.Entries.Sum(static entry => entry.Length) > Largest)
                {
                    throw new InvalidDataException("The archive is far too large.");
                }
                foreach (var entry in zip.Entries)
                {
                    Unpack(entry, aside);
                }
            }
            var (tables, place) = (Path.Combine(aside, Name), Path.Combine(folder, Name));
            if (!Directory.Exists(tables))
            {
                throw new InvalidDataException("The archive holds no tables.");
            }
            Replace(place, tables);
        }
        finally
        {
            DeleteFolder(aside);
        }
    }

    /// <summary>The old tables are kept until the new ones are in their place.</summary>
    private static void Replace(string place, string tables)
    {
        var old = place + ".old";
        DeleteFolder(old);
        if (Directory.Exists(place))
        {
            Directory.Move(place, old);
        }
        try
        {
            Directory.Move(tables, place);
        }
        catch (IOException) when (Directory.Exists(old))
        {
            Directory.Move(old, place);
            throw;
        }
        DeleteFolder(old);
    }

    private static void Unpack(ZipArchiveEntry entry, string folder)
    {
        var inside = Path.GetFullPath(Path.Combine(folder, Name)) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(Path.Combine(folder, entry.FullName));
        if (!path.StartsWith(inside, StringComparison.Ordinal))
        {
            throw new InvalidDataException($"\"{entry.FullName}\" lies outside the tables.");
        }
        // An entry without a name is a folder.
        if (entry.Name.Length > 0)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            entry.ExtractToFile(path);
        }
    }

    private static void DeleteFolder(string folder)
    {
        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
