/*
 * Replays a recorded level without playing it: Live puts its figures into the game's static state,
 * repeats its deeds, then ends it as won or lost. Ward and keys are set before LevelEnd runs. A
 * game must already be running.
 */
namespace Lumaren.Play.Lives;

/// <summary>Lets a level happen again that was played before: all its deeds, its result, and what follows from that.</summary>
internal static class LevelReplay
{
    public static void Live(PlayedLevel level, Life life)
    {
        // Ward and Help are replaced whole, so nothing from an earlier level stays in them.
        Deeds.LevelStarted();
        (GameSetting.Ward, GameSetting.Help) = (new() { Coins = level.Coins, PatientsLost = level.Left, HasLostPatient = level.Left > 0 }, new());
        // The clock has leapt over them.
        DataSyncUtils.ByItself(() => DataManager.GetDataModel().achievement.PlayForXHour((int)level.Seconds));
        foreach (var deed in level.Deeds)
        {
            for (var times = 0; times < deed.Times; times++)
            {
                Deeds.Repeat(deed.Name, deed.What);
            }
        }
        if (level.IsWon)
        {
            Win(level, life);
        }
        else
        {
            LevelEnd.Lose();
            HeartController.MinusHeart(raiseEvents: true);
            Ads.Interrupt("GameLose", ConfigAdsInter.CheckShowAdsInterGamelose);
        }
    }

    private static void Win(PlayedLevel level, Life life)
    {
        var isNumbered = GameSetting.ModeGameplay == PlayKind.Level;
        // Three stars give 2 keys, one or none gives 0; other modes give 1 whatever the stars.
        GameSetting.collectedKey = isNumbered ? Math.Max(0, level.Stars - 1) : 1;
        // Asked before LevelEnd.Win, so it rests on the state before the win.
        var isDoubled = life.LikesAds && GameWinController.CanShowBtnWatchAds();
        LevelEnd.Win();
        GameSetting.isGameWin = isNumbered;
        GameSetting.rewardGem = 0;
        // Whoever takes the paying ad is spared the interrupting one.
        if (isDoubled)
        {
            new AdRation("gamewin").Use();
            // Adds only the surplus: 100 coins at Index 3 make 200.
            life.Ledger.Add("Reward_AdsGamewin", level.Coins * (GameConfigManager.Instance.tableConfigBoxReward.GameWin.Index - 1));
        }
        else if (!GameSetting.IsFirstLevelHos(GameData.OnGetLevel()))
        {
            Ads.Interrupt("Gamewin", ConfigAdsInter.CheckShowAdsInterGamewin);
        }
    }
}
