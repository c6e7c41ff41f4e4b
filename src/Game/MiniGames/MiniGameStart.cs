namespace Lumaren.Game;

/// <summary>The way from the map into a level of a mini-game.</summary>
public static class MiniGameStart
{
    /// <summary>Hands the level over to its game, with what it pays the first time, and opens its scene.</summary>
    /// <returns>False while another scene is on its way.</returns>
    public static bool Play(ItemGamePullPin row)
    {
        if (UIController.Instance.isLoadingScene)
        {
            return false;
        }
        ConnectDB.LoadInfoMiniGamePullPin(row.Level);
        GameSetting.isCompleted = MiniGameProgress.IsDone(row.Level);
        (GameSetting.rewardCoin, GameSetting.rewardGem) = (0, 0);
        foreach (var reward in GameSetting.isCompleted ? [] : GameSetting.ListRewards)
        {
            switch ((REWARD_TYPE)reward.type)
            {
                case REWARD_TYPE.COIN:
                    GameSetting.rewardCoin = reward.quantity;
                    break;
                case REWARD_TYPE.GEM:
                    GameSetting.rewardGem = reward.quantity;
                    break;
            }
        }
        if (GameSetting.PinMode == MiniGameTab.Drawing)
        {
            GameSetting.IDGameDraw = GameSetting.PinLevel;
            UIController.Instance.CreatLoadingSceneMiniGameRunner(TopbarManager.Instance.HideTopbarMap);
        }
        else
        {
            UIController.Instance.CreatLoadingSceneMiniGame(TopbarManager.Instance.HideTopbarMap);
        }
        Analytics.CustomEventTracking("PlayMiniGame",
            ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("LevelMinigame", GameSetting.GetExactFormat(row.Level)));
        return true;
    }
}
