/*
 * Fetches the settings of the current festival, and its drawings if the kept ones are not current.
 * OnStart requests the settings file; once it is saved, Apply reads it into GameSetting and may
 * start the second download. Both downloads end in OnSavedToDisk, which tells them apart by
 * IndexDownload and then lets the places in the village look again.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

/// <summary>
/// Asks the server once in a run how the game is decorated these days. The drawings for the village's festivals are in every game;
/// newer ones are fetched. Without an answer nothing is decorated.
/// </summary>
public sealed class DownloadDecor : DownloadHandle
{
    private const string ConfigFileName = "DecorEventConfig";
    private const int ConfigFile = 1;
    private const int Drawings = 2;

    public static DownloadDecor? Instance { get; private set; }

    private static string ConfigPath => ServerFiles.PathOf(ConfigFileName);

    private static string Name => "decorui" + Words.Digits(GameSetting.IDDecorUI);

    private static string Key => "Download_DecorUI" + Words.Digits(GameSetting.IDDecorUI);

    public void CheckDownloadJsonDecorEvent()
    {
        // OnSavedToDisk chooses its branch by this, so it has to be set before the download
        // starts.
        IndexDownload = ConfigFile;
        DownloadSwitches(Url_FileConfigDecoUi, 30, ConfigPath);
    }

    public void StartDownloadDecorUI()
    {
        IndexDownload = Drawings;
        // Taken now, because Name follows GameSetting.IDDecorUI: the callback keeps the file under
        // the name it was requested for.
        var (name, folder) = (Name, ArtBundles.Folder);
        DownloadFile(GameSetting.Url_DecorUI, 60, file => ArtBundles.Keep(name, file, folder));
    }

    protected override void OnCreate()
    {
        Instance ??= this;
        Object.Keep();
    }

    protected override void OnStart() => CheckDownloadJsonDecorEvent();

    protected override void OnSavedToDisk()
    {
        base.OnSavedToDisk();
        // The flag noted here under Key is what Apply checks through IsCurrent in a later run, to
        // tell whether these drawings must be fetched again.
        if (IndexDownload == Drawings)
        {
            ServerFiles.Note(Key, Words.Digits(GameSetting.FlagDownload));
            ArtBundles.Open(Name);
        }
        else
        {
            Apply();
        }
        // Runs after each of the two downloads. After the settings it serves drawings that are
        // already there, after the second those just opened; a place that has its thing ignores
        // the repeat.
        DecorateVillage();
    }

    /// <summary>On a slow device the player may be there before the answer.</summary>
    private static void DecorateVillage()
    {
        // The list is copied first because SetDecorEvent adds objects to the tree being searched.
        // With no village open there is nothing to do.
        foreach (var place in DecorateController.Instance?.Object.FindAll<DecorEvent>().ToList() ?? [])
        {
            place.SetDecorEvent();
        }
    }

    private static void Apply()
    {
        try
        {
            Json.Parse(File.ReadAllText(ConfigPath), SetData);
        }
        catch (Exception damaged) when (damaged is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error("Not all about the decoration could be read", damaged);
            // Leaves before the drawings are requested, since the settings may be incomplete.
            return;
        }
        var state = GameSetting.FlagDownload == 0 ? "" : Words.Digits(GameSetting.FlagDownload);
        // Both numbers must be set, just as DecorEvent demands for things other than weather. The
        // weather's own number does not lead to a download here.
        if (GameSetting.IDRemote != 0 && GameSetting.IDDecorUI != 0 && !ArtBundles.IsCurrent(Name, Key, state))
        {
            Instance?.StartDownloadDecorUI();
        }
    }

    /// <summary>A value that cannot be read stops this: those before it count.</summary>
    private static void SetData(JsonNode config)
    {
        GameSetting.IDRemote = Number("IDRemote");
        GameSetting.IDDecorUI = Number("IDDecorUI");
        GameSetting.FlagDownload = Number("FlagDownload");
        GameSetting.IDRemoteWeather = Number("IDRemoteWeather");
        GameSetting.Url_DecorUI = Text("Url_DecorUI");
        GameSetting.TimeStartUI = Text("TimeStartUI");
        GameSetting.TimeEndUI = Text("TimeEndUI");
        GameSetting.TimeStartWeather = Text("TimeStartWeather");
        GameSetting.TimeEndWeather = Text("TimeEndWeather");

        string Text(string key) => config[key]?.ToString() ?? "";

        // A missing key gives 0, which DecorEvent treats as no festival. A sign is accepted, so
        // "-3" can be read, but "1.5" or a number with spaces throws.
        int Number(string key) => config[key] is null ? 0 : int.Parse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
    }
}
