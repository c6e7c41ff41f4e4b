namespace Lumaren.Game;

/// <summary>
/// Holding out in a ward for as long as nobody leaves unhealed. The player leaves the map for that of the run's hospital and goes
/// on into its ward; however the run ends, he is back on the map that he left.
/// </summary>
public static class SurvivalRun
{
    private const string Purchase = "BuyStartMinigame";

    /// <summary>The gems that the next attempt costs; a free one stays free until it is won.</summary>
    public static int Price => GameSetting.isBuyPlaysMini ? GameSetting.intStartGem : 0;

    /// <summary>Gems paid for an attempt that has not begun. It is kept, as the game may be closed meanwhile.</summary>
    private static int Deposit
    {
        get => Preferences.GetInt("SurvivalDeposit");
        set => Preferences.SetInt("SurvivalDeposit", value);
    }

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>Opens the map of the run's hospital, and there the upgrades, from which it goes on.</summary>
    /// <returns>False while another scene is on its way, if the hospital is not there, or if gems are missing: then they are offered.</returns>
    public static bool Choose(ItemGameEndLess row)
    {
        if (UIController.Instance.isLoadingScene || !MapScene.IsThere(row.Hos))
        {
            return false;
        }
        var free = FreeRuns.Of(row);
        if (!free.IsLeft && !GameUtils.CheckEnoughGem(row.StartGem, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_PlayMiniGameEndless");
            return false;
        }
        (GameSetting.isFreePlaysMini, GameSetting.isBuyPlaysMini, GameSetting.intStartGem) = (free.IsLeft, !free.IsLeft, row.StartGem);
        (GameSetting.keyData, GameSetting.NumFree) = (free.Key, free.Used);
        var coins = row.Rewards.FindAll(static reward => reward.type == (int)REWARD_TYPE.COIN);
        GameSetting.rewardCoinMinigameEndLess1 = coins.ElementAtOrDefault(0)?.quantity ?? 0;
        GameSetting.rewardCoinMinigameEndLess2 = coins.ElementAtOrDefault(1)?.quantity ?? 0;
        GameSetting.rewardGemMinigameEndLess = row.Rewards.Find(static reward => reward.type == (int)REWARD_TYPE.GEM)?.quantity ?? 0;
        GameSetting.isAddCoinGemMinigame = 0;
        GameSetting.IDMiniGameHosEndLess = GameSetting.IDHospital;
        GameSetting.IDHospital = row.Hos;
        MapButtonController.Instance!.LoadDBMinigameEndless();
        GameSetting.GetCurrentSceneMap();
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap, ShowUpgrades, showTips: false);
        return true;
    }

    /// <summary>Takes the gems for an attempt, or offers to buy what is missing.</summary>
    /// <returns>Whether it may begin.</returns>
    public static bool Pay()
    {
        if (!GameUtils.CheckEnoughGem(Price, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_PlayMinigameEndless");
            return false;
        }
        if (Price > 0)
        {
            Purse.MinusGem(Price, Purchase, Purchase, raiseEvents: true);
            Deposit = Price;
            Analytics.TrackEventMinigameTimeUp("NumPlayGem", "NumPlayGem");
        }
        Analytics.TrackEventMinigameTimeUp("NumPlay", "NumPlay");
        return true;
    }

    /// <summary>The first patient is on the way: from now on the gems are spent.</summary>
    public static void Begin() => Deposit = 0;

    /// <summary>The player is where he was before the run.</summary>
    public static void ComeHome()
    {
        if (GameSetting.IDMiniGameHosEndLess is not (> 0 and var home))
        {
            return;
        }
        (GameSetting.IDHospital, GameSetting.IDMiniGameHosEndLess) = (home, 0);
        GiveBack();
    }

    /// <summary>Whoever leaves before the run has begun has paid for nothing.</summary>
    public static void GiveBack()
    {
        if (Deposit > 0)
        {
            Purse.AddGem(Deposit, TYPE_ECONOMY.EARN, Purchase, Purchase, raiseEvents: true);
            Deposit = 0;
        }
    }

    /// <summary>This visit to the map is for them alone.</summary>
    private static void ShowUpgrades()
    {
        GameSetting.isCheckAutoShowPopup = true;
        UIController.Instance.InitUIUpgrade();
    }
}
