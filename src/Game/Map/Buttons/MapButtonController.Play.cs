namespace Lumaren.Game;

// From the map into a level.
public sealed partial class MapButtonController
{
    /// <summary>Leads to the upgrades where Play goes past them.</summary>
    public StackButton btnUpgrade = null!;

    /// <summary>Opens the upgrades for the level that comes next.</summary>
    /// <param name="closed">Called when they have closed again.</param>
    public void OnClickUpgrade(Action? closed = null)
    {
        UIController.LoadLevel();
        UIController.Instance.InitUIUpgrade(closed);
    }

    /// <summary>Leads to what the player plays next, through the upgrades or for a life.</summary>
    public void ClickBtnPlay()
    {
        var screens = UIController.Instance;
        if (screens.isLoadingScene)
        {
            return;
        }
        TutorialManage.Instance?.PutOff();
        AudioManager.PlaySoundClickPlay();
        // Screens that came by themselves lead here too, and then nothing follows them that would let the number go up.
        CallEffectLevel();
        if (OfferMiniGame())
        {
            return;
        }
        GameSetting.isPlayGame = false;
        UIController.LoadLevel();
        if (UIController.HasUpgrades)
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
            // The curtain has silenced it.
            AudioManager.PlaySoundClickPlay();
        }
        AppAnalytics.TrackLevelStart(GameSetting.Num_Levels, 1);
        Analytics.CustomEventTracking("ClickBtnPlayMap", ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("Hospital", GameSetting.GetExactFormat(GameSetting.IDHospital)));
    }

    /// <summary>
    /// The same for whoever lacks what only levels with a number bring. If this hospital has none left, they are in the newest one.
    /// </summary>
    public void PlayNumberedLevel()
    {
        if (GameData.OnGetLevel() > GameSetting.TotalLevelHos(GameSetting.IDHospital))
        {
            ClickBtnMap(idNewHos: DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked);
        }
        else
        {
            ClickBtnPlay();
        }
    }

    private void CheckShowBtnUpgrade()
    {
        var tables = GameConfigManager.Instance;
        btnUpgrade.Active = tables.tableGameConfig.ControlUpgrade_ABTest == 0 && GameData.OnGetLevel() > tables.tableLevelUnlockFeature.Level_unlock_Upgrade;
    }
}
