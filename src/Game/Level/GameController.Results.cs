namespace Lumaren.Game;

// The result screens, and the ways on from there.
public sealed partial class GameController
{
    private bool _isWon;
    private bool _isLost;
    private bool _hasCostLife;

    /// <summary>Books the won level, once, before its screen shows it. A lost one can still be passed.</summary>
    public void InitGameWin()
    {
        if (_isWon)
        {
            return;
        }
        _isWon = true;
        if (UIGameplay.Instance is { } hud)
        {
            hud.objBoost.Active = false;
        }
        DevicesController.Instance.RestartDevices();
        Log.Info("The level is won.");
        UIController.Instance.InitUIGameWin(LevelEnd.Win());
    }

    /// <summary>Books the lost level, once, before its screen shows it.</summary>
    public void InitGameLose()
    {
        if (_isLost || _isWon)
        {
            return;
        }
        _isLost = true;
        DevicesController.Instance.RestartDevices();
        UIController.Instance.InitUIGameLose(LevelEnd.Lose());
        NurseController.Instance.nurseMovement.AniLose();
        DoctorController.Instance.AniGameLose();
        _hasCostLife = GameSetting.IsHospitalLevel && HeartController.MinusHeart(raiseEvents: true);
    }

    /// <summary>Takes the ward away; whoever calls this builds a new one.</summary>
    public void RestartGameplay()
    {
        TutorialManage.Instance?.StopOnTutorials();
        AudioManager.Instance.UnPauseAllMusic(true);
        NurseController.Instance.RestartNurse();
        DoctorController.Instance.RestartDoctor();
        CusController.Instance.RestartCus();
        DevicesController.Instance.RestartDevices();
        GameSetting.isPlayGame = false;
        LeaveLevel();
        ManagerHospital.Instance!.RemoveHos();
    }

    /// <summary>Back to the map.</summary>
    public void QuitGameplay()
    {
        TutorialManage.Instance?.StopOnTutorials();
        GameSetting.isPlayGame = false;
        UIController.Instance.OpenMap();
        LeaveLevel();
    }

    /// <summary>A lost level is passed with a skip that was bought.</summary>
    public void SkipLevel()
    {
        var bought = DataManager.GetDataModel().iap;
        bought.SetInt("RewardSkip", bought.GetInt("RewardSkip") - 1);
        Pass();
    }

    /// <summary>A lost level is passed by watching an advertisement. Until then the lose screen stays, and nothing changes.</summary>
    public void WatchAdsSkipLevel() =>
        Ads.Watch(this, "GameLoseAdsPassLevel", "Click_BtnWatchAdsPassLevel_GameLose", PassForAd);

    private void PassForAd()
    {
        var store = DataManager.GetDataModel().common;
        store.SetInt("CountWatchAdsPassLeve", store.GetInt("CountWatchAdsPassLeve") + 1);
        Pass();
    }

    /// <summary>The level counts as won, but pays only what an advertisement has promised. A life that the loss took comes back.</summary>
    private void Pass()
    {
        if (_hasCostLife)
        {
            HeartController.AddHeart(1, raiseEvents: true);
        }
        AudioManager.Instance.UnPauseAllMusic(false);
        if (GameSetting.ModeGameplay != PlayKind.Endless)
        {
            isSkipLevel = true;
            GameSetting._CoinCusFinish = (int)coinAds;
            coinAds = 0;
        }
        GameSetting.collectedKey = 0;
        InitGameWin();
    }

    private static void LeaveLevel()
    {
        LevelPay.GiveAdCoins();
        LevelBoost.Forget();
        UIGameplay.Instance?.Object.Destroy();
        UIController.Instance.DestroyUIPopup(UIController.PausePopup);
    }
}
