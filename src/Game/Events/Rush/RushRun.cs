namespace Lumaren.Game;

/// <summary>A run of the rush. The player leaves the map for that of its hospital, and is back where he was however the run ends.</summary>
public static class RushRun
{
    /// <summary>Opens the map of the rush, and there the upgrades, from which it goes on.</summary>
    public static void Start()
    {
        var hospital = EventEmergencyRushManager.IDEvent;
        if (UIController.Instance.isLoadingScene || !MapScene.IsThere(hospital))
        {
            return;
        }
        GameSetting.IDMiniGameHosEndLess = GameSetting.IDHospital;
        GameSetting.IDHospital = hospital;
        MapButtonController.Instance!.LoadDBEmergencyRush();
        GameSetting.GetCurrentSceneMap();
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap, ShowUpgrades, showTips: false);
    }

    /// <summary>This visit to the map is for them alone.</summary>
    private static void ShowUpgrades()
    {
        GameSetting.isCheckAutoShowPopup = true;
        UIController.Instance.InitUIUpgrade();
    }
}
