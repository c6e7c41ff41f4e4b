namespace Lumaren.Game;

/// <summary>
/// Holds the downloads back until analytics has told what this player gets: some try other tables than all the rest. After
/// ten seconds nobody waits any longer.
/// </summary>
public sealed class AnalyticsGate : Component
{
    private const float LongestWait = 10;

    /// <summary>Under this name the state of the tables is remembered that analytics wanted.</summary>
    public static string VersionDBRemote => "VersionDBRemote" + Version;

    private static string Version => GameVersion.Text.Replace(".", "", StringComparison.Ordinal);

    protected override void OnStart()
    {
        Analytics.CustomEventTracking("StartVersion_" + GameVersion.Text);
        if (!Preferences.Has("first_open"))
        {
            Analytics.CustomEventTracking("first_open", ("first_version", GameVersion.Text), ("sceneName", GameUtils.GetCurrentScene()));
            Preferences.SetText("first_open", DateTimeUtils.ToStringFormatExact(Clock.UtcNow.LocalDateTime));
        }
        if (Connection.IsThere)
        {
            Run(GetRemoteConfig());
        }
        else
        {
            DataController.Instance!.SetVersionInfo(true);
        }
    }

    private static IEnumerator<Wait> GetRemoteConfig()
    {
        Analytics.CustomEventTracking("StartGetRemoteConfig");
        var asking = Analytics.GetRemoteConfig();
        var end = Clock.RealTime + LongestWait;
        // Most answer at once; then the download begins while the window still opens.
        if (!asking.IsCompleted)
        {
            yield return Wait.Until(() => asking.IsCompleted || Clock.RealTime >= end);
        }
        if (!asking.IsCompleted)
        {
            DataController.Instance!.StartDownFileVersion();
            // A late answer still counts for the tables.
            yield return Wait.Until(() => asking.IsCompleted);
        }
        Apply(asking.IsCompletedSuccessfully ? asking.Result : new Dictionary<string, string>());
        DataController.Instance!.StartDownFileVersion();
        if (asking.IsCompletedSuccessfully)
        {
            Analytics.CustomEventTracking("RemoteConfigComplete",
                ("DeviceName", DataLoginUtils.DeviceName), ("DeviceID", DataLoginUtils.GetDeviceID()), ("URL", DownloadHandle.Url_Database));
        }
        Analytics.CustomEventTracking("EndGetRemoteConfig");
    }

    private static void Apply(IReadOnlyDictionary<string, string> settings)
    {
        GameSetting.AB_Test = settings.GetValueOrDefault("StateABTest" + Version, "OFF");
        if (GameSetting.AB_Test != "ON")
        {
            GameSetting.versionDB = ServerFiles.StateOf(VersionDBRemote) ?? "";
            return;
        }
        Analytics.TypeUser = settings.GetValueOrDefault("DB_URL_" + Version, "").Length > 0 ? "ABTest" : "Normal";
        DownloadHandle.Url_Database = settings.GetValueOrDefault("DB_URL_" + Version, DownloadHandle.Url_Database);
        DownloadHandle.Url_FileConfig = settings.GetValueOrDefault("FileConfig_" + Version, DownloadHandle.Url_FileConfig);
        GameSetting.versionDB = settings.GetValueOrDefault("VersionDB" + Version, "");
    }
}
