/*
 * Works out what a won level pays and books it to the player. LoadGameWin turns the kind of play
 * into AddCoin, AddGem and collectedKey, and Grant then adds these, with the coins of the ad, to
 * the stored data. The order matters: the levels are counted before the switch raises them, Grant
 * needs the finished sums, and the avatar check reads the level last.
 */
namespace Lumaren.Game;

// What a won level brings.
public sealed partial class GameWinController
{
    private static DataModel Player => DataManager.GetDataModel();

    private void LoadGameWin()
    {
        // It pays once, also when the level was lost before it was passed.
        coinAdsUpgrade = (int)GameController.coinAds;
        GameController.coinAds = 0;
        var level = GameData.OnGetLevel();
        CountLevels(level);
        Deeds.GoalReached();
        Analytics.TrackLevelComplete(level);
        switch (GameSetting.ModeGameplay)
        {
            case PlayKind.Level:
                Map.Level = level + 1;
                Map.TotalCard++;
                Player.currency.TotalLevelNormal++;
                (AddCoin, AddGem) = (GameSetting._CoinCusFinish, GameSetting.rewardGem);
                break;
            case PlayKind.Endless:
                RaiseEndlessLevel();
                Player.currency.TotalLevelEndLess++;
                // The division drops the remainder: at a rate of 20, 250 coins bring 12. A rate of
                // 0 pays none instead of failing.
                var rate = GameConfigManager.Instance.tableGameConfig.Endlessconvertcoin;
                (AddCoin, AddGem) = (rate == 0 ? 0 : GameSetting._CoinCusFinish / rate, GameSetting.rewardGem);
                GameSetting.collectedKey = 1;
                break;
            case PlayKind.Rush:
                // Grant adds collectedKey to the map's keys, so it has to be 0 by then.
                GameSetting.collectedKey = 0;
                break;
            case PlayKind.Survival:
                EarnInRun();
                GameSetting.collectedKey = 0;
                break;
        }
        Deeds.CoinsEarned(AddCoin);
        TotalCoinEarn = AddCoin;
        DataManager.Instance.CheckResetNewDay();
        Grant();
        CheckUnlockNewAvatar();
    }

    private static void CountLevels(int level)
    {
        var purse = Player.currency;
        if (purse.TotalPoint == 0)
        {
            // With no count yet, the levels before this one are taken as won. At level 5 both
            // become 4, and in a Level the switch in LoadGameWin then adds the fifth.
            purse.TotalPoint = purse.TotalLevelNormal = level - 1;
        }
        purse.TotalPoint = purse.TotalLevelNormal + purse.TotalLevelEndLess;
        purse.TotalGameWinBlackFriday++;
        purse.TotalGameWinCyberMonday++;
    }

    private static void RaiseEndlessLevel()
    {
        var key = "Level_EndLessNew" + GameSetting.IDHospital;
        // A hospital without an entry counts as level 1, so its first win stores 2.
        Player.tableEndLess.SetInt(key, Player.tableEndLess.GetInt(key, 1) + 1);
    }

    /// <summary>An endless run pays for the marks that it has passed, and a share of what was earned.</summary>
    private void EarnInRun()
    {
        var marks = GameSetting.isAddCoinGemMinigame;
        // The marks add up: two of them pay both sums. The share of the coins loses its fraction,
        // so a ratio of 0.1 makes 24 out of 245.
        AddCoin = (marks >= 1 ? GameSetting.rewardCoinMinigameEndLess1 : 0)
            + (marks >= 2 ? GameSetting.rewardCoinMinigameEndLess2 : 0)
            + (int)(GameSetting.E_Ratio * GameSetting._CoinCusFinish);
        AddGem = marks == 3 ? GameSetting.rewardGemMinigameEndLess : 0;
        Player.tableEndLess.SetInt(GameSetting.keyData ?? "", GameSetting.NumFree + 1);
    }

    /// <summary>The counters of the top bar follow when the rewards land there.</summary>
    private void Grant()
    {
        var source = GameSetting.ModeGameplay switch
        {
            PlayKind.Level => "Reward_Gamewin",
            PlayKind.Endless => "Reward_EndLess_" + GameSetting.IDHospital,
            PlayKind.Rush => "Reward_EventEmergencyRush",
            _ => "Reward_MinigameEndless_" + GameSetting.IDHospital,
        };
        DataManager.Instance.AddWorldmapCoin(GameSetting.IDWorldMap, coinAdsUpgrade, source, source, TYPE_ECONOMY.EARN, false);
        DataManager.Instance.AddWorldmapCoin(GameSetting.IDWorldMap, AddCoin, source, source, TYPE_ECONOMY.EARN, false);
        Player.currency.AddGem(AddGem, TYPE_ECONOMY.EARN, source, source, false);
        // CollectKeys takes this level's keys off the total to count up from the old number, so
        // they must be in it by then.
        Map.TotalKeys += GameSetting.collectedKey;
    }

    private static void CheckUnlockNewAvatar()
    {
        // Asked anew, since the switch may have raised the map's level after LoadGameWin read it.
        var level = GameData.OnGetLevel();
        if (GameConfigManager.Instance.tableAvatar.Avatar.Find(face => face.UnlockLevel == level) is { } avatar)
        {
            GameSetting.unlockNewAvatar = true;
            GameSetting.idNewAvatar = avatar.ID;
        }
    }
}
