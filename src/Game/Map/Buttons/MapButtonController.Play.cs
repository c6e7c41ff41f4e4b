namespace Lumaren.Game;

// From the map into a level.
public sealed partial class MapButtonController
{
    /// <summary>The upgrades come before each level, from a certain level on and as soon as they are in the game.</summary>
    private static bool HasUpgrades => GameSetting.ModeGameplay == PlayKind.Level && Templates.Has(UIController.UpgradePopup)
        && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Upgrade);

    /// <summary>Leads to what the player plays next, through the upgrades or for a life.</summary>
    public void ClickBtnPlay()
    {
        var screens = UIController.Instance;
        if (screens.isLoadingScene)
        {
            return;
        }
        AudioManager.PlaySoundClickPlay();
        GameSetting.isPlayGame = false;
        UIController.LoadLevel();
        if (HasUpgrades)
        {
            // There the player spends coins first; a life is asked for when he goes on.
            screens.InitUIUpgrade();
        }
        else if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            screens.InitUILostHeart();
            return;
        }
        else
        {
            screens.CreatLoadingSceneGameplay(() =>
            {
                screens.BeginLevel();
                TopbarManager.Instance.UpdateTopBarState();
            });
        }
        Analytics.TrackLevelStart(GameSetting.Num_Levels, 1);
        Analytics.CustomEventTracking("ClickBtnPlayMap", ("Hospital", GameSetting.GetExactFormat(GameSetting.IDHospital)));
    }
}
