namespace Lumaren.Game;

/// <summary>
/// Comforts the player after a lost level, and makes it easy to try again. The loss is counted when the screen is made.
/// </summary>
public sealed partial class GameLoseController : PopWindowsBase
{
    public static GameLoseController? Instance { get; private set; }

    /// <summary>Coins won with an ad before the level; they are the player's whatever happens.</summary>
    public int coinAdsUpgrade { get; private set; }

    private static DataModel Player => DataManager.GetDataModel();

    private static ConfigBoxRewardData data => GameConfigManager.Instance.tableConfigBoxReward.GameLose;

    /// <summary>Level skips that were bought and not used.</summary>
    private static int Skips => Player.iap.GetInt("RewardSkip");

    public override void OnClickBtnOutside() { }

    /// <summary>Tries again, once the screen has opened.</summary>
    public override void OnBackKey() => btnTryAgain.Button.Click();

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
        CountLoss();
        coinAdsUpgrade = (int)GameController.coinAds;
        GameController.coinAds = 0;
        DataManager.Instance.AddWorldmapCoin(
            GameSetting.IDWorldMap, coinAdsUpgrade, "RewardAdsUpgradeGameLose", "RewardAdsUpgradeGameLose", TYPE_ECONOMY.EARN, false);
        if (!GameController.isUseNeedMore)
        {
            GameSetting.SetLevelLose();
        }
        DataManager.Instance.CheckResetNewDay();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        AudioManager.Instance.PlaySoundGameLose();
        Run(Present());
    }

    protected override void OnStart()
    {
        Analytics.TrackResult("GameLose");
        Analytics.TrackLevelEnd(GameData.OnGetLevel(), 0, 0);
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    /// <summary>Offers and harder or easier levels follow from how the player gets on.</summary>
    private static void CountLoss()
    {
        Deeds.LevelLost();
        if (GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_DontGiveUp))
        {
            CountIf(GameSetting.Mode == LevelMode.AgainstTheClock, "time_gamelose_count");
            CountIf(GameSetting.Mode == LevelMode.Patients, "cus_gamelose_count");
            CountIf(GameSetting.Condition1 == 1, "cus_leave_gamelose_count");
        }
        Player.currency.TotalGameLoseBlackFriday++;
        Player.currency.TotalGameLoseCyberMonday++;
        var level = GameData.OnGetLevel();
        if (GameSetting.LevelStreakLose == level || GameSetting.LevelStreakLose == 0)
        {
            GameSetting.streakLoseDontGiveUp1++;
        }
        if (GameSetting.LevelStreakLose != level)
        {
            GameSetting.streakLoseDontGiveUp2++;
            GameSetting.LevelStreakLose = level;
        }
        GameSetting.CountGameLose++;
        GameSetting.streakLoseNeverGiveUp++;
        GameSetting.streakLoseMysteriousGift++;
    }

    private static void CountIf(bool holds, string counter)
    {
        if (holds)
        {
            Player.common.SetInt(counter, Player.common.GetInt(counter) + 1);
        }
    }
}
