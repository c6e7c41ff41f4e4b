namespace Lumaren.Game;

// What a won level pays, and the way that it opens.
public static partial class LevelPay
{
    private static DataModel Player => DataManager.GetDataModel();

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    /// <summary>How reports name the coins of this level.</summary>
    private static string Source => GameSetting.ModeGameplay switch
    {
        PlayKind.Level => "Reward_Gamewin",
        PlayKind.Endless => "Reward_EndLess_" + GameSetting.IDHospital,
        PlayKind.Rush => "Reward_EventEmergencyRush",
        _ => "Reward_MinigameEndless_" + GameSetting.IDHospital,
    };

    /// <summary>The coins by which the level is left. The rush pays in points, an endless level in small change.</summary>
    public static int Coins => GameSetting.ModeGameplay switch
    {
        PlayKind.Level => GameSetting._CoinCusFinish,
        PlayKind.Endless when GameConfigManager.Instance.tableGameConfig.Endlessconvertcoin is not 0 and var rate => GameSetting._CoinCusFinish / rate,
        PlayKind.Survival => CoinsOfRun(GameSetting.isAddCoinGemMinigame),
        _ => 0,
    };

    private static int Gems => GameSetting.ModeGameplay switch
    {
        PlayKind.Level or PlayKind.Endless => GameSetting.rewardGem,
        PlayKind.Survival when GameSetting.isAddCoinGemMinigame == 3 => GameSetting.rewardGemMinigameEndLess,
        _ => 0,
    };

    /// <summary>The level is won: all that it brings is the player's, and the next one is open.</summary>
    public static LevelReward Win()
    {
        var level = GameData.OnGetLevel();
        CountWin(level);
        Deeds.GoalReached();
        AppAnalytics.TrackLevelComplete(level);
        OpenNextLevel(level);
        var (coins, gems) = (Coins, Gems);
        // Keys are found in levels; an endless one has its own, and runs have none.
        GameSetting.collectedKey = GameSetting.ModeGameplay switch
        {
            PlayKind.Level => GameSetting.collectedKey,
            PlayKind.Endless => 1,
            _ => 0,
        };
        if (GameSetting.ModeGameplay is PlayKind.Level or PlayKind.Endless)
        {
            PiggyBankManager.LevelWon();
        }
        DataManager.Instance.CheckResetNewDay();
        var fromAd = GiveAdCoins(Source);
        Give(coins, gems, Source);
        Map.TotalKeys += GameSetting.collectedKey;
        Deeds.LevelWon(coins);
        return new(level, coins, gems, fromAd);
    }

    /// <summary>Coins that an ad promised before the level are paid once, whether it is won, lost or left.</summary>
    public static int GiveAdCoins(string source = "RewardAdsUpgradeGameLose")
    {
        var coins = (int)GameController.coinAds;
        if (coins > 0)
        {
            GameController.coinAds = 0;
            GiveCoins(coins, source);
        }
        return coins;
    }

    /// <summary>Pays the player. The counters of the top bar follow when the rewards land there.</summary>
    /// <param name="source">How reports name it.</param>
    public static void Give(int coins, int gems, string source)
    {
        GiveCoins(coins, source);
        Player.currency.AddGem(gems, TYPE_ECONOMY.EARN, source, source, false);
    }

    private static void GiveCoins(int coins, string source) =>
        DataManager.Instance.AddWorldmapCoin(GameSetting.IDWorldMap, coins, source, source, TYPE_ECONOMY.EARN, false);

    /// <summary>A run for survival pays for the marks that it has passed, and a share of what was earned.</summary>
    private static int CoinsOfRun(int marks) =>
        (marks >= 1 ? GameSetting.rewardCoinMinigameEndLess1 : 0)
        + (marks >= 2 ? GameSetting.rewardCoinMinigameEndLess2 : 0)
        + (int)(GameSetting.E_Ratio * GameSetting._CoinCusFinish);

    private static void OpenNextLevel(int level)
    {
        switch (GameSetting.ModeGameplay)
        {
            case PlayKind.Level:
                Map.Level = level + 1;
                MeetAvatar();
                Map.TotalCard++;
                Player.currency.TotalLevelNormal++;
                break;
            case PlayKind.Endless:
                var key = "Level_EndLessNew" + GameSetting.IDHospital;
                Player.tableEndLess.SetInt(key, Player.tableEndLess.GetInt(key, 1) + 1);
                Player.currency.TotalLevelEndLess++;
                break;
            case PlayKind.Survival when GameSetting.isFreePlaysMini:
                Player.tableEndLess.SetInt(GameSetting.keyData ?? "", GameSetting.NumFree + 1);
                break;
        }
        Player.currency.TotalPoint = Player.currency.TotalLevelNormal + Player.currency.TotalLevelEndLess;
    }

    private static void CountWin(int level)
    {
        var purse = Player.currency;
        if (purse.TotalPoint == 0)
        {
            purse.TotalLevelNormal = level - 1;
        }
        purse.TotalGameWinBlackFriday++;
        purse.TotalGameWinCyberMonday++;
    }

    /// <summary>Some levels bring a new face for the player.</summary>
    private static void MeetAvatar()
    {
        if (GameConfigManager.Instance.tableAvatar.Avatar.Find(static face => face.UnlockLevel == Map.Level) is { } avatar)
        {
            (GameSetting.unlockNewAvatar, GameSetting.idNewAvatar) = (true, avatar.ID);
        }
    }
}
