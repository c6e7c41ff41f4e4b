namespace Lumaren.Engine;

/// <summary>Where the game's files are.</summary>
public static class GameFolders
{
    /// <summary>The player's own folder: progress and settings.</summary>
    public static string Data => World.Current.Options.DataFolder;

    /// <summary>The folder of files that are shipped beside the program.</summary>
    public static string Shipped => AppContext.BaseDirectory;
}
