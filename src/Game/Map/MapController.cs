namespace Lumaren.Game;

/// <summary>
/// The heart of a map scene: it takes the player back from a level, sets out buttons and counters, and then lets the map show
/// by itself whatever is new.
/// </summary>
public sealed partial class MapController : OneInScene<MapController>
{
    private const float LongestWait = 1;

    /// <summary>The map is there, and lets the server say first whose progress counts.</summary>
    public bool isWaiting { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        DataManager.Instance.CheckResetNewDay();
        ConnectDB.LoadDataDecorate();
        MarkWonMiniGames();
        ShowMapButtons();
        TopbarManager.Instance.ShowTopbarMap();
        GetListMail();
        EventManager.onAfterLoginEvent += GetListMail;
        EventManager.onMapChange += BeginMusic;
    }

    /// <summary>Looks for mail, without a word if the server does not answer.</summary>
    public void GetListMail() => MailManage.Fetch();

    protected override void OnEnable()
    {
        LevelBoost.Forget();
        DataSyncUtils.ByItself(HireFirstDoctors);
        // Until now there are those of the last level, which may have been one of another hospital.
        ConnectDB.LoadOffers(GameSetting.IDHospital);
        MapButtonController.canShowHand = false;
        Run(Begin());
        this.InvokeRepeatingSafe(KeepUp, Wait.RealSeconds(0), Wait.RealSeconds(1));
        lacksNewArt = CanBeFetched(Map.HospitalUnlocked);
        DownloadBundleHospital.Instance.QueueNext(GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap]);
        DownloadBundleFashion.Instance.CanDownLoadFashion();
    }

    private void GetListMail(bool isIn, bool isByName) => GetListMail();

    private static void BeginMusic(int worldMap) => AudioManager.Instance.PlayMusicMap();

    /// <summary>A map may stay open for days, in which the game is updated and events begin and end.</summary>
    private static void KeepUp()
    {
        if (UIController.Instance.IsNoActivePopup() && !UIController.EndIfRenewed())
        {
            APIServerManager.Instance?.LookAtCalendar();
        }
    }

    protected override void OnStart()
    {
        Analytics.TrackTimeOpenGameToMap();
        EventManager.RaiseMapChangeEvent(GameSetting.IDWorldMap);
    }

    protected override void OnDestroy()
    {
        EventManager.onAfterLoginEvent -= GetListMail;
        EventManager.onMapChange -= BeginMusic;
        base.OnDestroy();
        GameSetting.isGameWin = false;
        MapButtonController.Instance?.OnHide();
        TopbarManager.Instance.HideTopbarMapDefault();
    }

    /// <summary>Two doctors come with each hospital: one for bones, one for livers.</summary>
    private static void HireFirstDoctors()
    {
        const int Man = 0, Woman = 1;
        foreach (var (speciality, gender) in (ReadOnlySpan<(int, int)>)[(1, Woman), (2, Man)])
        {
            if (GameData.GetDataDoctor(speciality).numDoctor == 0)
            {
                GameData.SetDataDoctor(speciality, gender);
            }
        }
    }

    /// <summary>Once on each device.</summary>
    private static void MarkWonMiniGames()
    {
        const string Key = "UpdateKeyMinigame";
        if (Preferences.GetInt(Key) == 0)
        {
            SelectMiniGameController.UpdateKeyMinigame();
            Preferences.SetInt(Key, 1);
        }
    }

    /// <summary>Endless levels have no number.</summary>
    private static void ShowMapButtons()
    {
        UIController.Instance.InitUIMapButtons();
        var buttons = MapButtonController.Instance!;
        buttons.isPlayMiniGame = false;
        if (!GameSetting.IsHospitalLevel)
        {
            return;
        }
        GameSetting.ChooseHospitalLevel();
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            buttons.ShowLevel(null);
        }
        else
        {
            // The number of a level just won goes up before the player's eyes.
            buttons.ShowLevel(GameData.OnGetLevel() - (GameSetting.isGameWin ? 1 : 0));
            buttons.SetDataMiniGame();
        }
    }

    /// <summary>Waits until the player sees the map. Until then nothing can be tapped.</summary>
    private IEnumerator<Wait> Begin()
    {
        var overlay = UIController.Instance.imgOverlay;
        overlay.Active = true;
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(0.1f);
        yield return Wait.Until(static () => !UIController.Instance.isLoadingScene && !Ads.IsShowing);
        // Gifts that pay as they open would make this the newer progress.
        isWaiting = true;
        var end = Clock.RealTime + LongestWait;
        yield return Wait.Until(() => APIServerManager.Instance is not { isDeciding: true } || Clock.RealTime >= end);
        isWaiting = false;
        // With the progress of another device the map opens anew, and only that one shows what is due.
        yield return Wait.Until(static () => !UIController.Instance.isLoadingScene);
        overlay.Active = false;
        Log.Info($"Level {GameData.OnGetLevel()} comes next, and there are {DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap)} coins.");
        Log.Info("The map is open.");
        CanAutoShowPopupList();
        yield return Wait.Seconds(1);
        if (GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Upgrade))
        {
            UIController.Instance.PreInitUpgrade();
        }
    }
}
