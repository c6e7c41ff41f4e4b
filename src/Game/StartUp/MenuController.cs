namespace Lumaren.Game;

/// <summary>Gets the game ready for its player, behind the loading picture, and opens the map of the present hospital.</summary>
public sealed class MenuController : OneInScene<MenuController>
{
    /// <summary>Where the bar stands when the map begins to load.</summary>
    private const float MapBegins = 0.85f;

    private bool _hasBegun;

    /// <summary>The player has to answer something before the game begins.</summary>
    public static bool IsWaiting => Instance is { _hasBegun: false };

    protected override void OnEnable() => Analytics.TrackStartScene();

    protected override void OnStart()
    {
        DataSyncUtils.ByItself(GetReady);
        if (UIUpdateVersion.IsAnnounced)
        {
            World.Place(Templates.Make("Prefabs/UI/Map/UIUpdateVersion")!, UIController.Instance.Object).Get<UIUpdateVersion>()!.ShowInfo(GameSetting.strForce, StartGame);
        }
        else
        {
            StartGame();
        }
    }

    private static void GetReady()
    {
        if (DataManager.GetDataModel().common.GetString("type_user").Length == 0)
        {
            CheckDay();
        }
        DataManager.GetDataModel().iap.SetInt("FirstStepShowPopupNoAds", 0);
        GetTypeUsers.Classify();
        SetTypeOfPlayer();
    }

    /// <summary>Goes on to the map, once in a start.</summary>
    public void StartGame()
    {
        if (_hasBegun)
        {
            return;
        }
        _hasBegun = true;
        GameSetting.Num_Levels = GameData.OnGetLevel();
        ConnectDB.LoadDataGame();
        ConnectDB.LoadBoostData();
        ConnectDB.LoadDataAdsInterRemote();
        SupportChat.DoInit();
        CheatQA.CheckOpenTestButton();
        SurvivalRun.ComeHome();
        // Somebody may have been in a hospital that this version of the game does not have, whose newer art he has not fetched, or
        // whose levels are not reached yet.
        while (GameSetting.IDHospital > 1 && !(MapScene.IsThere(GameSetting.IDHospital) && IsReached(GameSetting.IDHospital)))
        {
            GameSetting.IDHospital--;
        }
        GameSetting.GetCurrentSceneMap();
        Analytics.TrackCompleteScene();
        Analytics.CustomEventTracking("StartLoadSceneMap");
        Run(LoadToSceneMap());
        Analytics.CustomEventTracking("StartLoadMap");
    }

    private static bool IsReached(int hospital) =>
        GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap].ElementAtOrDefault(hospital - 1) is { } row && GameSetting.Num_Levels > row.UnlockLevel;

    /// <summary>The bar takes a second for its last piece, while the map is prepared.</summary>
    private IEnumerator<Wait> LoadToSceneMap()
    {
        var map = World.Current.Scenes.Load(GameSetting.CurrentSceneMap);
        map.MayOpen = false;
        GameStart.ReadRoom("map" + GameSetting.IDHospital);
        yield return Wait.Until(() => map.Progress >= 0.9f);
        yield return Wait.Until(this.Count(MapBegins, 1, 1, LoadingScreen.Instance.UpdateProgress).With(Ease.Linear));
        map.MayOpen = true;
        DataManager.Instance.RecordTimePlayed();
        LoadingScreen.Instance.Leave();
    }

    /// <summary>On a new day the counters of the day begin anew.</summary>
    private static void CheckDay()
    {
        const string Key = "CurrentDayActive";
        var now = Clock.UtcNow.LocalDateTime;
        var isKnown = Preferences.Has(Key);
        if (isKnown && !(DateTimeUtils.TryParseExactFormat(Preferences.GetText(Key), out var last) && last.Date != now.Date))
        {
            return;
        }
        if (isKnown)
        {
            Preferences.SetInt("session_count", 1);
            Preferences.Delete("time_playing");
        }
        Preferences.SetText(Key, DateTimeUtils.ToStringFormatExact(now));
    }

    /// <summary>Whoever has bought something is a buyer, whatever brought them here.</summary>
    private static void SetTypeOfPlayer()
    {
        const string Key = "TypeUserInstall";
        var player = DataManager.GetDataModel();
        if (player.currency.TotalPurchases != 0)
        {
            player.common.SetInt(Key, (int)TYPE_USER.IAP);
        }
        GameSetting._typeUser = player.common.GetInt(Key) is > 0 and var type ? (TYPE_USER)type : TYPE_USER.ORGANIC;
    }
}
