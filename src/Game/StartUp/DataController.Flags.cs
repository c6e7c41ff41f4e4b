using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

// The switches that the server sends, and what follows from them.
public sealed partial class DataController
{
    private const string FlagFileName = "VersionDB";
    private const string BuiltInFlags = "hospital_config";

    /// <summary>Under this name the version of the game is remembered that has unpacked the tables.</summary>
    internal const string VersionApp = "VersionApp";

    /// <summary>Under this name the state of the unpacked tables is remembered, anew for each version of the game.</summary>
    private static string VersionDB => "VersionDB" + GameVersion.Text;

    private static string FlagPath => ServerFiles.PathOf(FlagFileName);

    /// <summary>Applies the switches, then fetches new tables if there are any, or goes on.</summary>
    /// <param name="isLocal">Nothing was downloaded: the last good file counts, if it belongs to this version.</param>
    public void SetVersionInfo(bool isLocal)
    {
        var isDatabaseNew = false;
        try
        {
            var isStored = File.Exists(FlagPath) && (!isLocal || ServerFiles.StateOf(VersionApp) == GameVersion.Text);
            Json.Parse(isStored ? File.ReadAllText(FlagPath) : ConnectDB.LoadBuiltIn(BuiltInFlags), flags =>
            {
                // An empty file changes nothing.
                if (flags.AsObject().Count > 0)
                {
                    SetData(flags);
                    isDatabaseNew = !isLocal && IsDatabaseNew();
                }
            });
        }
        catch (Exception damaged) when (damaged is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error("Not all switches could be read; the others stay as they were", damaged);
        }
        if (isDatabaseNew)
        {
            StartDownDatabase();
        }
        else
        {
            CheckNextScene();
        }
    }

    private bool IsDatabaseNew() =>
        ServerFiles.StateOf(VersionApp) != GameVersion.Text
        || ServerFiles.StateOf(VersionDB) != strDBVersion
        || GameSetting.versionDB.Length > 0 && GameSetting.versionDB != ServerFiles.StateOf(AnalyticsGate.VersionDBRemote);

    /// <summary>A value that cannot be read stops this: those before it count, those after it stay as they were.</summary>
    private void SetData(JsonNode flags)
    {
        GameSetting.strVersion = Text("Version", GameVersion.Text);
        GameSetting.strForce = Text("ForceUpdate", "NO");
        GameSetting.strState = Text("State", "OFF");
        GameSetting.ControlThanksfor = Number("ControlThanksfor", 0);
        GameSetting.piggyRemote = Number("piggyRemote", 0);
        GameSetting.Open_ASMR = Number("Open_ASMR", 0);
        GameSetting.LevelUnlock_ASMR = Number("LevelUnlock_ASMR", 0);
        GameSetting.Open_Avatar = Number("Open_Avatar", 0);
        GameSetting.Open_Facebook = Number("Open_Facebook", 0);
        GameSetting.Open_Social = Number("Open_Social", 1);
        GameSetting.LevelUnlock_Social = Number("LevelUnlock_Social", 26);
        GameSetting.Open_SSP = Number("Open_SSP", 1);
        GameSetting.LevelUnlock_SSP = Number("LevelUnlock_SSP", 18);
        GameSetting.Open_IAP_EventRace = Number("Open_IAP_EventRace", 1);
        strDBVersion = Text("db", ServerFiles.StateOf(VersionDB) ?? "");
        GameConstan.MailSupport = Text("mailsupport", GameConstan.MailSupport);
        APIConstants.DEFAULT_TIME_SCHEDULE = Number("DEFAULT_TIME_SCHEDULE", 5);
        GameSetting.TimeWelcomeBack = Number("Time_Open_Welcomeback", 432000);
        GameSetting.Open_IAP_StarterPack = Number("Open_IAP_StarterPack", 0);
        GameSetting.Open_Ads_AutoShow_MySyster = Number("Open_Ads_AutoShow_MySyster", 0);
        GameSetting.OPEN_EVENT_Endless = Number("OPEN_EVENT_Endless", 0);
        GameSetting.Open_event_Racing = Number("Open_event_Racing", 0);
        GameSetting.OPEN_EVENT_PHAMARCY = Number("OPEN_EVENT_PHAMARCY", 0);
        GameSetting.TimeDelayShowHandAnim = Number("TimeDelayShowHandAnim", 3);
        GameSetting.Open_Event_Happines = Number("Open_Event_Happines", 0);
        GameSetting.LevelUnlock_Event_Happines = Number("LevelUnlock_Event_Happines", 1);
        GameSetting.TimeLoop_AnimButton_Map = float.Parse(Text("TimeLoop_AnimButton_Map", "6.0"), CultureInfo.InvariantCulture);
        GameSetting.Open_Holiday = Number("Open_Holiday", 0);
        GameSetting.versionBuildCode = Text("versionBuildCode", "100001");

        string Text(string key, string missing) => flags[key]?.ToString() ?? missing;

        int Number(string key, int missing) =>
            int.TryParse(Text(key, Words.Digits(missing)), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number
            : throw new FormatException($"\"{key}\" is no whole number.");
    }
}
