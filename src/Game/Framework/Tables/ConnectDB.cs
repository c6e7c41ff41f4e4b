using System.Text;

namespace Lumaren.Game;

/// <summary>The way from a table's name to its text, and the loaders of the tables that several features share.</summary>
public static partial class ConnectDB
{
    /// <summary>
    /// The text of a table: from the downloaded database if this version of the game unpacked it, else from the files beside
    /// the game, else the built-in one. Live data travels encrypted; what is built in is plain.
    /// </summary>
    public static string LoadFileJson(string fileName) => GameSetting._stateDatabase switch
    {
        STATEDATABASE.LOCAL => LoadBuiltIn(fileName),
        STATEDATABASE.DEV => LoadDelivered(fileName) ?? LoadBuiltIn(fileName),
        STATEDATABASE.LIVE when LoadDelivered(fileName) is { } secret => EncryptUtils.DecryptStringDefault(secret),
        STATEDATABASE.LIVE => LoadBuiltIn(fileName),
        _ => "",
    };

    public static string LoadBuiltIn(string fileName) =>
        Encoding.UTF8.GetString(ContentStore.Shared.Read($"tables/{fileName}.json") ?? []);

    private static string? LoadDelivered(string fileName)
    {
        if (ServerFiles.StateOf(DataController.VersionApp) != GameVersion.Text)
        {
            return null;
        }
        var downloaded = ServerFiles.PathOf(DatabaseArchive.Name);
        var folder = Directory.Exists(downloaded) ? downloaded : GameFolders.Shipped;
        var file = Path.Combine(folder, fileName + ".json");
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
