namespace Lumaren.Game;

/// <summary>The tables as they are downloaded: a zip file with a folder "Database" in it.</summary>
internal static class DatabaseArchive
{
    /// <summary>The folder of the tables, in the archive and among the player's files.</summary>
    public const string Name = "Database";

    /// <summary>
    /// Unpacks all tables beside the old ones and then puts them in their place. An archive that is damaged, empty or wants to
    /// write elsewhere changes nothing.
    /// </summary>
    public static void Unpack(byte[] archive, string folder)
    {
        var aside = WholeFile.Aside(Path.Combine(folder, Name));
        ZipFolder.Delete(aside);
        try
        {
            ZipFolder.Unpack(archive, aside, only: Name);
            var (tables, place) = (Path.Combine(aside, Name), Path.Combine(folder, Name));
            if (!Directory.Exists(tables))
            {
                throw new InvalidDataException("The archive holds no tables.");
            }
            Replace(place, tables);
        }
        finally
        {
            ZipFolder.Delete(aside);
        }
    }

    /// <summary>The old tables are kept until the new ones are in their place.</summary>
    private static void Replace(string place, string tables)
    {
        var old = place + ".old";
        ZipFolder.Delete(old);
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
        ZipFolder.Delete(old);
    }
}
