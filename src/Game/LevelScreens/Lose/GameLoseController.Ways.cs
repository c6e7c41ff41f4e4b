namespace Lumaren.Game;

// The ways on: try again, or pass the level with an ad or a skip.
public sealed partial class GameLoseController
{
    private bool _isLeaving;

    private static int PassedToday => Player.common.GetInt("CountWatchAdsPassLeve");

    /// <summary>The first levels, and events, are begun on the map.</summary>
    private static bool CanTryAgain =>
        GameSetting.IsHospitalLevel && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Upgrade);

    /// <summary>So many levels a day, if no skip waits to be used.</summary>
    private static bool CanShowBtnWatchAdsPassLevel() =>
        Skips == 0 && GameSetting.ModeGameplay == PlayKind.Level && GameUtils.CheckUnlockFeature(data.LevelUnlock)
        && PassedToday < data.Num && Ads.IsReady;

    /// <summary>Tries again; a second tap changes nothing.</summary>
    private void OnClickBtnContinue()
    {
        if (_isLeaving)
        {
            return;
        }
        _isLeaving = true;
        Ads.Forget();
        Run(TryAgain());
    }

    private IEnumerator<Wait> TryAgain()
    {
        buttons.FadeAway();
        objIAPPack?.Active = false;
        if (coinAdsUpgrade > 0)
        {
            ShowCounters(new(blockClick: true) { showCoin = true, awaitsRewards = true });
            EffectController.Instance.IncreaseCurrency(objCoinAds.Position, REWARD_TYPE.COIN, TopbarManager.Instance.UpdateCoinGameWin);
            objCoinAds.Active = false;
            yield return Wait.Seconds(1.75f);
        }
        yield return Wait.Until(imgBlack2.FadeTo(1, 0.33f));
        Ads.Interrupt("GameLose", ConfigAdsInter.CheckShowAdsInterGamelose);
        if (CanTryAgain)
        {
            GameController.Instance!.RestartGameplay();
            UIController.Instance.InitSellectGamePlay();
        }
        else
        {
            GameController.Instance!.QuitGameplay();
            yield return Wait.Seconds(LoadingController.UntilHidden);
        }
        OnHide(false);
    }

    /// <summary>The screen stays until the ad has been watched: whatever else happens, nothing has changed.</summary>
    private void OnClickBtnWatchAdsPassLevel()
    {
        GameController.Instance!.WatchAdsSkipLevel();
    }

    private void OnClickBtnSkipLevel()
    {
        OnHide(false);
        GameController.Instance!.SkipLevel();
    }
}
