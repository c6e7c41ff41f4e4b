namespace Lumaren.Game;

// From the map into a level.
public sealed partial class MapButtonController
{
    /// <summary>Leads to what the player plays next, through the upgrades or for a life.</summary>
    public void ClickBtnPlay()
    {
        var screens = UIController.Instance;
        if (screens.isLoadingScene)
        {
            return;
        }
        AudioManager.PlaySoundClickPlay();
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
        }
        Analytics.TrackLevelStart(GameSetting.Num_Levels, 1);
        Analytics.CustomEventTracking("ClickBtnPlayMap", ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("Hospital", GameSetting.GetExactFormat(GameSetting.IDHospital)));
    }
}
