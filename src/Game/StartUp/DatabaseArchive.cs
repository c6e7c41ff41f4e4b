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
    /// <param name="archive">The zip file that was downloaded.</param>
    /// <param name="place">Where the tables lie; named by the caller, since this runs beside the game.</param>
    public static void Unpack(byte[] archive, string place)
    {
        var aside = WholeFile.Aside(place);
        ZipFolder.Delete(aside);
        try
        {
            ZipFolder.Unpack(archive, aside, only: Name);
            var tables = Path.Combine(aside, Name);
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
