namespace Lumaren.Game;

/// <summary>Which mini-games the player has won.</summary>
public static class MiniGameProgress
{
    private const string Done = "Game";

    /// <summary>One more than the player has won, for the reports.</summary>
    public static string Number => GameSetting.GetExactFormat(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin);

    public static bool IsDone(int level) => DataManager.Instance.GetTutorial(Done + GameSetting.GetExactFormat(level)) != 0;

    /// <summary>The level is won for the first time.</summary>
    public static void Finish(int level)
    {
        Log.Info($"Mini-game {level} is won.");
        DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin++;
        Mark(level);
    }

    public static void Mark(int level) => DataManager.Instance.SetTutorial(Done + GameSetting.GetExactFormat(level), 1);

    /// <summary>Something can be played that was never won.</summary>
    public static bool HasNew() => MiniGameTab.Shown().Exists(static tab => tab.Rows().Exists(ItemPullPin.IsNew));
}
