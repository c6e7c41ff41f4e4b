using System.Text;

namespace Lumaren.Game;

/// <summary>The way from a table's name to its text, and the loaders of the tables that several features share.</summary>
public static partial class ConnectDB
{
    private const string Database = "Database";

    /// <summary>
    /// The text of a table: from the downloaded database if this version of the game unpacked it, else from the files beside
    /// the game, else the built-in one.
    /// </summary>
    public static string LoadFileJson(string fileName) => GameSetting._stateDatabase switch
    {
        STATEDATABASE.LOCAL => LoadBuiltInText(fileName),
        STATEDATABASE.DEV => LoadNewest(fileName),
        STATEDATABASE.LIVE => EncryptUtils.DecryptStringDefault(LoadNewest(fileName)),
        _ => "",
    };

    /// <summary>The built-in table, readable in every data environment.</summary>
    public static string LoadBuiltIn(string fileName) => GameSetting._stateDatabase == STATEDATABASE.LIVE
        ? EncryptUtils.DecryptStringDefault(LoadBuiltInText(fileName))
        : LoadBuiltInText(fileName);

    private static string LoadNewest(string fileName)
    {
        if (Preferences.GetText("VersionApp") == GameVersion.Text)
        {
            var downloaded = Path.Combine(GameFolders.Data, Database);
            var folder = Directory.Exists(downloaded) ? downloaded : GameFolders.Shipped;
            var file = Path.Combine(folder, fileName + ".json");
            if (File.Exists(file))
            {
                return File.ReadAllText(file);
            }
        }
        return LoadBuiltInText(fileName);
    }

    private static string LoadBuiltInText(string fileName) =>
        Encoding.UTF8.GetString(ContentStore.Shared.Read($"tables/{fileName}.json") ?? []);
}
