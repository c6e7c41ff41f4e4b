namespace Lumaren.Game;

// From the map into a level.
public sealed partial class MapButtonController
{
    /// <summary>Leads to what the player plays next: through the upgrades once there are any, and otherwise for a life.</summary>
    public void ClickBtnPlay()
    {
        var screens = UIController.Instance;
        if (screens.isLoadingScene)
        {
            return;
        }
        AudioManager.PlaySoundClickPlay();
        UIController.LoadLevel();
        if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            screens.InitUILostHeart();
            return;
        }
        Analytics.TrackLevelStart(GameSetting.Num_Levels, 1);
        screens.CreatLoadingSceneGameplay(() =>
        {
            screens.BeginLevel();
            TopbarManager.Instance.UpdateTopBarState();
        });
    }
}
