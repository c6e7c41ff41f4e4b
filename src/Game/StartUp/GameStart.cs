namespace Lumaren.Game;

/// <summary>Begins the game in a world that is ready for it.</summary>
public static class GameStart
{
    private const string Ward = "SceneGameplay";

    /// <summary>Places the managers and opens the first scene: the map, or the ward for whoever wants a certain level.</summary>
    public static void Begin(bool isLevel = false)
    {
        PlaceManagers();
        if (isLevel)
        {
            PlayLevel();
        }
        else
        {
            GameSetting.GetCurrentSceneMap();
            World.Current.Scenes.Load(GameSetting.CurrentSceneMap);
        }
    }

    /// <summary>Opens the ward and begins the player's level.</summary>
    public static void PlayLevel()
    {
        GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(GameSetting.IDHospital);
        ConnectDB.LoadInfoItem(GameSetting.IDHospital);
        ConnectDB.LoadInfoDoctor(GameSetting.IDHospital);
        ConnectDB.LoadInfoLevel(GameData.OnGetLevel());
        UIController.Instance.Run(PlayWhenOpen(World.Current.Scenes.Load(Ward)));
    }

    /// <summary>Puts into the world what lives as long as the game: tables, progress, sound.</summary>
    public static void PlaceManagers()
    {
        Place(new I18nManager());
        Place(new DataManager());
        Place(new GameConfigManager());
        Place(new AudioManager());
        World.Place(TopbarManager.Template());
        Place(new EffectController());
        World.Place(UIController.Template());
        World.Place(AnimationController.Template());
        ConnectDB.LoadBoostData();
        ConnectDB.LoadFashionName();
        ConnectDB.LoadConfigStarDecor();
        var scenes = World.Current.Scenes;
        scenes.Add(Ward, static () => new SceneObject(Ward) { new StateGameControl(StateGame.GAMEPLAY), new ManagerHospital() });
        scenes.Add("MapHos1", MapScene.Build);
    }

    private static void Place(Component manager) => World.Place(new SceneObject(manager.GetType().Name) { manager });

    private static IEnumerator<Wait> PlayWhenOpen(SceneLoad ward)
    {
        yield return Wait.Until(() => ward.IsOpen);
        UIController.Instance.InitUIGoal();
    }
}
