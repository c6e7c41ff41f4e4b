namespace Lumaren.Engine;

/// <summary>Where the game's files are.</summary>
public static class GameFolders
{
    /// <summary>The player's own folder: progress and settings.</summary>
    public static string Data => World.Current.Options.DataFolder;

    /// <summary>Files that the game has downloaded; they may be deleted and are then fetched again.</summary>
    public static string Downloads => Directory.CreateDirectory(Path.Combine(Data, "downloads")).FullName;

    /// <summary>The folder of files that are shipped beside the program.</summary>
    public static string Shipped => AppContext.BaseDirectory;
}
