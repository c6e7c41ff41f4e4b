namespace Lumaren.Game;

/// <summary>
/// Settings that belong to a release and not to the program: they are read from "settings.json" beside the game, or from
/// environment variables that begin with LUMAREN_.
/// </summary>
public sealed class GameSecrets
{
    private static GameSecrets? s_current;

    /// <summary>The password of the data files.</summary>
    public string DataPassword = "";

    /// <summary>The salt of the data files, 16 hexadecimal digits.</summary>
    public string DataSalt = "0000000000000000";

    /// <summary>Opens the pages of the testers' panel. Without it nothing does.</summary>
    public string TesterCode = "";

    /// <summary>The campaign that brings the players of this release; empty for whoever comes by themselves.</summary>
    public string Campaign = "";

    public static GameSecrets Current => s_current ??= Load();

    private static GameSecrets Load()
    {
        var settings = new GameSecrets();
        try
        {
            var file = Path.Combine(GameFolders.Shipped, "settings.json");
            settings = File.Exists(file) ? Json.Read<GameSecrets>(File.ReadAllText(file)) : settings;
        }
        catch (Exception failure)
        {
            Log.Error("The settings beside the game cannot be read", failure);
        }
        settings.DataPassword = Environment.GetEnvironmentVariable("LUMAREN_DATA_PASSWORD") ?? settings.DataPassword;
        settings.DataSalt = Environment.GetEnvironmentVariable("LUMAREN_DATA_SALT") ?? settings.DataSalt;
        settings.TesterCode = Environment.GetEnvironmentVariable("LUMAREN_TESTER_CODE") ?? settings.TesterCode;
        settings.Campaign = Environment.GetEnvironmentVariable("LUMAREN_CAMPAIGN") ?? settings.Campaign ?? "";
        return settings;
    }
}
