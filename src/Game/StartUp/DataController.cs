/*
 * Runs start-up as a chain of up to three downloads: the switches, the tables, and the picture of
 * an announced update. AnalyticsGate sets it going through StartDownFileVersion, or through
 * SetVersionInfo when there is no connection. IndexDownload holds the step under way;
 * OnSavedToDisk and OnDownloadError read it to choose what follows, so it must be set before each
 * download begins. The ways through switches and tables meet in CheckNextScene, which fetches the
 * picture or opens the menu.
 */
namespace Lumaren.Game;

/// <summary>
/// The first scene of the game: it asks the server for switches and tables while the player sees the loading picture. Whatever
/// fails, the game goes on with what it has.
/// </summary>
public sealed partial class DataController : DownloadHandle
{
    private const int FlagFile = 1;
    private const int DatabaseFile = 2;
    private const int UpdatePicture = 3;

    private bool isStartDownFileVersion;
    private bool isStartDownDatabase;

    /// <summary>The state of the tables that the server has.</summary>
    private string strDBVersion = "";

    public static DataController? Instance { get; private set; }

    /// <summary>Asks for the switches, once in a run.</summary>
    public void StartDownFileVersion()
    {
        // AnalyticsGate calls this a second time when its answer comes after the wait has run out;
        // the switches are not fetched again then.
        if (isStartDownFileVersion)
        {
            return;
        }
        isStartDownFileVersion = true;
        Analytics.CustomEventTracking("StartDownloadFlagDB");
        IndexDownload = FlagFile;
        DownloadSwitches(Url_FileConfig, 10, FlagPath);
    }

    /// <summary>Asks for the tables, unless that is under way.</summary>
    public void StartDownDatabase()
    {
        if (isStartDownDatabase)
        {
            return;
        }
        isStartDownDatabase = true;
        IndexDownload = DatabaseFile;
        // Without an address there is nothing to fetch, so no callback would come to carry the
        // start on.
        if (Url_Database.Length == 0)
        {
            CheckNextScene();
        }
        else
        {
            var place = ServerFiles.PathOf(DatabaseArchive.Name);
            DownloadFile(Url_Database, 30, file => DatabaseArchive.Unpack(file, place));
        }
        Analytics.CustomEventTracking("StartDownloadDatabase");
    }

    protected override void OnCreate()
    {
        Instance = this;
        if (!Preferences.Has("CurrentVersion"))
        {
            Preferences.SetText("CurrentVersion", GameVersion.Text);
            Preferences.SetText("StartVersion", GameVersion.Text);
        }
        else if (!Preferences.Has("StartVersion"))
        {
            // A device that has only CurrentVersion takes it over as its StartVersion, not the
            // version running now.
            Preferences.SetText("StartVersion", Preferences.GetText("CurrentVersion"));
        }
        // These addresses are the defaults; AnalyticsGate replaces them if its settings turn the
        // test on.
        var isLive = GameSetting._stateDatabase == STATEDATABASE.LIVE;
        Url_FileConfig = isLive ? Url_FileConfigLive : Url_FileConfigDev;
        Url_Database = isLive ? Url_DatabaseLive : Url_DatabaseDev;
    }

    protected override void OnStart()
    {
        Analytics.BeginGame();
        CountSession();
        Run(LoadingScreen.Instance.Pretend());
    }

    /// <summary>
    /// Clears the reference only if it still points here, so that a newer instance keeps its place.
    /// </summary>
    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    protected override void OnSavedToDisk()
    {
        base.OnSavedToDisk();
        if (IndexDownload == FlagFile)
        {
            Analytics.CustomEventTracking("EndDownloadFlagDB");
            SetVersionInfo(false);
            return;
        }
        if (IndexDownload == UpdatePicture)
        {
            ServerFiles.Note(UIUpdateVersion.PictureKey, "OK");
            LoadSceneMenu();
            return;
        }
        // Noted only after success: if the server says "7" and "6" is noted, IsDatabaseNew asks
        // for the tables at each start until "7" is noted here.
        ServerFiles.Note(VersionApp, GameVersion.Text);
        ServerFiles.Note(VersionDB, strDBVersion);
        if (GameSetting.versionDB.Length > 0)
        {
            ServerFiles.Note(AnalyticsGate.VersionDBRemote, GameSetting.versionDB);
        }
        // What has been read before came from the old tables.
        GameConfigManager.Instance.LoadLocalConfig();
        ConnectDB.LoadIAPPrice();
        IAPController.DoInit();
        CheckNextScene();
        Analytics.CustomEventTracking("DownloadDBComplete");
        isStartDownDatabase = false;
    }

    protected override void OnDownloadError()
    {
        base.OnDownloadError();
        if (IndexDownload == FlagFile)
        {
            // Falls back to the stored switches of this version or the built-in ones; with true,
            // no table download follows.
            SetVersionInfo(true);
        }
        else if (IndexDownload == UpdatePicture)
        {
            LoadSceneMenu();
        }
        else
        {
            // Nothing has been noted, so the next start compares the states afresh.
            CheckNextScene();
        }
    }

    /// <summary>Tables and switches are there. Only the picture of a version that is announced may be missing.</summary>
    private void CheckNextScene()
    {
        Analytics.CustomEventTracking("StartLoadSceneMenu");
        ConnectDB.LoadConfigTypeUser();
        ConnectDB.LoadCountry();
        ConnectDB.LoadCountryT1();
        ConnectDB.LoadFashionName();
        if (UIUpdateVersion.IsAnnounced && ServerFiles.StateOf(UIUpdateVersion.PictureKey) is null)
        {
            // Were the index still DatabaseFile, a failed picture would lead back into this method
            // and be requested again.
            IndexDownload = UpdatePicture;
            var path = UIUpdateVersion.PicturePath;
            DownloadFile(Url_UpdatePicture, 10, file => UIUpdateVersion.KeepPicture(path, file));
        }
        else
        {
            LoadSceneMenu();
        }
    }

    private static void LoadSceneMenu()
    {
        Analytics.TrackCompleteScene();
        World.Current.Scenes.Load(SceneName.SCENE_MAINMENU);
    }

    /// <summary>How often and how long the game is played on this device.</summary>
    private static void CountSession()
    {
        var now = DateTimeUtils.ToStringFormatExact(Clock.UtcNow.LocalDateTime);
        if (!Preferences.Has("session_start"))
        {
            Preferences.SetText("session_start", now);
        }
        Preferences.SetText("session_play", now);
        Preferences.SetInt("session_count", Preferences.GetInt("session_count") + 1);
        Preferences.SetInt("totalAdsInter", 0);
        Preferences.SetInt("totalAdsReward", 0);
        // Adds the time kept aside to the total, 600 and 45 giving 645; deleting it afterwards
        // keeps the next start from adding it twice.
        Preferences.SetInt("time_playing", Preferences.GetInt("time_playing") + Preferences.GetInt("time_playingTemp"));
        Preferences.Delete("time_playingTemp");
    }
}
