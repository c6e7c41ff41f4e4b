using System.Diagnostics;

namespace Lumaren.Game;

/// <summary>Begins the game in a world that is ready for it.</summary>
public static class GameStart
{
    /// <summary>Gets ready on other threads what every start needs, while the player's progress is still being opened.</summary>
    public static void ReadAhead()
    {
        Task.Run(static () => ContentStore.Shared);
        // The first word in the terminal takes long, too.
        Task.Run(static () => Console.Out.Flush());
    }

    /// <summary>Reads on another thread what the first scene will show, while the game begins.</summary>
    public static void ReadRoomAhead(bool isLevel)
    {
        // Not sooner, for the window opens more slowly beside much other work.
        Task.Run(static () => new Figure("people", "nurse"));
        var hospital = Preferences.GetInt("CurrentHosp", 1);
        if (isLevel)
        {
            // One picture of each large sheet that the ward's first moment shows. The first hospital's stations are the common ones.
            Task.Run(() =>
            {
                _ = Pictures.Find($"stations{hospital}/shelf-pills-1") ?? Pictures.Get("stations/shelf-pills-1");
                _ = Pictures.Get("people/ground");
                _ = Pictures.Get("ui/ring");
            });
            ReadRoom("hospital" + hospital);
        }
        else
        {
            ReadRoom("map" + hospital);
        }
    }

    /// <summary>Reads the pictures of a room or a map before it opens.</summary>
    public static void ReadRoom(string room)
    {
        if (World.Current.Options.Background)
        {
            Task.Run(() =>
            {
                foreach (var piece in Scenery.Load(room).Pieces)
                {
                    Pictures.Get(piece.Picture);
                }
            });
        }
    }

    /// <summary>
    /// Places the managers and opens the first scene: the downloads, which lead to the map, or the ward for whoever wants a
    /// certain level.
    /// </summary>
    /// <param name="isLevel">The ward comes first.</param>
    /// <param name="without">Services that fail in this run: "ads", "analytics", "consent", "purchases".</param>
    public static void Begin(bool isLevel = false, IReadOnlyList<string>? without = null)
    {
        Ads.Service = new VillageAds { Fails = without?.Contains("ads") ?? false };
        Analytics.Service = new EventDiary { Fails = without?.Contains("analytics") ?? false };
        AppAnalytics.Service = new PlayerDiary { Fails = without?.Contains("analytics") ?? false };
        GDPRController.Service = new ConsentCard.Service { Fails = without?.Contains("consent") ?? false };
        IAPController.Service = new VillageBank { Fails = without?.Contains("purchases") ?? false };
        APIServerManager.Social = new SignInCard.Service();
        WebPages.Browser = static page => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        Reminders.Service = new DesktopNotices(World.Current.Options.Date ?? (static () => Clock.UtcNow));
        SupportChat.Service = new HelpBook.Service();
        PlaceManagers();
        if (isLevel)
        {
            // The menu, which reads this otherwise, is left out.
            ConnectDB.LoadDataGame();
            PlayLevel();
        }
        else
        {
            OpenDownloads();
        }
    }

    /// <summary>Shows the loading picture, asks the server for news, and in the end opens the map.</summary>
    public static void OpenDownloads()
    {
        Place(new NetworkWatcher());
        Place(new APIServerManager());
        Place(new GameSocketManager());
        Place(new GDPRController());
        Place(new Reminders());
        Place(new DownloadDecor());
        Place(new CheatQA());
        World.Place(Templates.Make("Prefabs/UI/Map/UIStart")!, UIController.Instance.Object);
        World.Current.Scenes.Load(SceneName.SCENE_DOWNLOAD);
    }

    /// <summary>Opens the ward and begins the player's level.</summary>
    public static void PlayLevel()
    {
        UIController.LoadLevel();
        UIController.Instance.Run(PlayWhenOpen(World.Current.Scenes.Load(SceneName.SCENE_GAMEPLAY)));
    }

    /// <summary>Puts into the world what lives as long as the game: tables, progress, sound.</summary>
    public static void PlaceManagers()
    {
        ArtBundles.OpenAll();
        Place(new I18nManager());
        Place(new DataManager());
        Place(new KeepingWatcher());
        Place(new GameConfigManager());
        Place(new AudioManager());
        Place(new SocialDataManager());
        Place(new SocialResouces());
        Place(new AppAnalyticsLine());
        Place(new DownloadBundle());
        Place(new DownloadBundleHospital());
        Place(new DownloadBundleFashion());
        Place(new DownloadBundleFashionWeek());
        World.Place(TopbarManager.Template());
        Place(new EffectController());
        World.Place(UIController.Template());
        World.Place(AnimationController.Template());
        ConnectDB.LoadBoostData();
        ConnectDB.LoadFashionName();
        ConnectDB.LoadConfigStarDecor();
        ConnectDB.LoadConfigSpecialGift();
        ConnectDB.LoadLevelUnlockMiniGame();
        ConnectDB.LoadIAPPrice();
        IAPController.DoInit();
        var scenes = World.Current.Scenes;
        scenes.Add(SceneName.SCENE_GAMEPLAY, static () => new SceneObject(SceneName.SCENE_GAMEPLAY) { new StateGameControl(StateGame.GAMEPLAY), TutorialManage.Template(), new ManagerHospital() });
        scenes.Add(SceneName.SCENE_DOWNLOAD, static () => new SceneObject(SceneName.SCENE_DOWNLOAD) { new StateGameControl(StateGame.DOWNLOAD), new DataController(), new AnalyticsGate() });
        scenes.Add(SceneName.SCENE_MAINMENU, static () => new SceneObject(SceneName.SCENE_MAINMENU) { new StateGameControl(StateGame.MAINMENU), new MenuController() });
        MapScene.AddTo(scenes);
        MiniGameScenes.AddTo(scenes);
    }

    private static void Place(Component manager) => World.Place(new SceneObject(manager.GetType().Name) { manager });

    private static IEnumerator<Wait> PlayWhenOpen(SceneLoad ward)
    {
        yield return Wait.Until(() => ward.IsOpen);
        TopbarManager.Instance.ShowTopbarMap();
        UIController.Instance.BeginLevel();
    }
}
