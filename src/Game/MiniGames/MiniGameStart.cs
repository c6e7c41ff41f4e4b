namespace Lumaren.Game;

/// <summary>The way from the map into a level of a mini-game.</summary>
public static class MiniGameStart
{
    /// <summary>Hands the level over to its game, with what it pays the first time, and opens its scene.</summary>
    /// <returns>False while another scene is on its way, or if newer tables have left the level out.</returns>
    public static bool Play(ItemGamePullPin row) => row.ModePin == MiniGameTab.Care
        ? MiniGameProgress.FindCare(row.LevelMode) is { } care && Open(row, care, row.Rewards, MiniGameProgress.IsCareDone(care.ID))
        : Open(row, new(), row.Rewards, MiniGameProgress.IsDone(row.Level));

    /// <summary>The same for a care level, which may stand only in its own list.</summary>
    public static bool Play(ItemMiniGameData care)
    {
        var row = GameConfigManager.Instance.tableGamePullPin.datas.Find(row => row.ModePin == MiniGameTab.Care && row.LevelMode == care.ID);
        return Open(row ?? new() { LevelMode = care.ID }, care, care.Rewards, MiniGameProgress.IsCareDone(care.ID));
    }

    /// <summary>Leads to the runner, which pays for what is found on its road.</summary>
    public static bool PlayRunner()
    {
        if (UIController.Instance.isLoadingScene)
        {
            return false;
        }
        Clear();
        UIController.Instance.CreatLoadingSceneRunner(TopbarManager.Instance.HideTopbarMap);
        Analytics.CustomEventTracking("PlayMiniGame", ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("LevelMinigame", "Runner"));
        return true;
    }

    /// <summary>Nothing of another game is left.</summary>
    private static void Clear()
    {
        GameSetting.PinRow = new() { ModePin = MiniGameTab.Runner };
        (GameSetting.ListRewards, GameSetting.isCompleted) = ([], false);
        GameSetting.rewardCoin = GameSetting.rewardGem = GameSetting.IDMiniGame = GameSetting.LevelMiniGame = GameSetting.RankMiniGame = 0;
    }

    /// <summary>Says who is treated.</summary>
    public static void HandOver(ItemMiniGameData care) =>
        (GameSetting.IDMiniGame, GameSetting.LevelMiniGame, GameSetting.RankMiniGame) = (care.ID, care.MiniGameLevel, care.Rank);

    private static bool Open(ItemGamePullPin row, ItemMiniGameData care, List<GameRewardItem> rewards, bool isCompleted)
    {
        if (UIController.Instance.isLoadingScene)
        {
            return false;
        }
        HandOver(care);
        GameSetting.PinRow = row with { };
        GameSetting.ListRewards = rewards;
        GameSetting.isCompleted = isCompleted;
        GameSetting.rewardCoin = Paid(REWARD_TYPE.COIN);
        GameSetting.rewardGem = Paid(REWARD_TYPE.GEM);
        if (row.ModePin == MiniGameTab.Drawing)
        {
            GameSetting.IDGameDraw = row.LevelMode;
            UIController.Instance.CreatLoadingSceneMiniGameRunner(TopbarManager.Instance.HideTopbarMap);
        }
        else
        {
            UIController.Instance.InitMiniGameLevel();
        }
        Analytics.CustomEventTracking("PlayMiniGame",
            ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("LevelMinigame", GameSetting.GetExactFormat(row.Level)));
        return true;

        int Paid(REWARD_TYPE type) => isCompleted ? 0 : Math.Max(0, rewards.LastOrDefault(reward => reward.type == (int)type)?.quantity ?? 0);
    }
}
