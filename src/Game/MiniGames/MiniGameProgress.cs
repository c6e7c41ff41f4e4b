namespace Lumaren.Game;

/// <summary>Which mini-games the player has won.</summary>
public static class MiniGameProgress
{
    private const string Done = "Game";
    private const string CareDone = "MiniLevel:";
    private const string CareBest = "MiniLevelComplete:";

    /// <summary>One more than the player has won, for the reports.</summary>
    public static string Number => GameSetting.GetExactFormat(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin);

    public static bool IsDone(int level) => DataManager.Instance.GetTutorial(Done + GameSetting.GetExactFormat(level)) != 0;

    /// <summary>Whether any level of this kind is won.</summary>
    public static bool HasWon(int kind) => GameConfigManager.Instance.tableGamePullPin.datas.Exists(row => row.ModePin == kind && IsDone(row.Level));

    /// <summary>The level is won for the first time.</summary>
    public static void Finish(int level)
    {
        Log.Info($"Mini-game {level} is won.");
        DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin++;
        Mark(level);
    }

    public static void Mark(int level) => DataManager.Instance.SetTutorial(Done + GameSetting.GetExactFormat(level), 1);

    /// <summary>Whether a care level is won, by its place among them.</summary>
    public static bool IsCareDone(int id) => DataManager.Instance.GetTutorial(CareDone + GameSetting.GetExactFormat(id)) != 0;

    /// <summary>A care level by its place among them; newer tables may have left it out.</summary>
    public static ItemMiniGameData? FindCare(int id) => GameConfigManager.Instance.tableLevelMinigame.datas.Find(care => care.ID == id);

    public static void FinishCare(int id) => DataManager.Instance.SetTutorial(CareDone + GameSetting.GetExactFormat(id), 1);

    /// <summary>How far the best attempt at a care level has come.</summary>
    public static float CarePercent(int id) => DataManager.GetDataModel().tutorial.GetFloat(CareBest + GameSetting.GetExactFormat(id), 0);

    public static void SetCarePercent(int id, float percent)
    {
        if (CarePercent(id) < percent)
        {
            DataManager.GetDataModel().tutorial.SetFloat(CareBest + GameSetting.GetExactFormat(id), percent);
        }
    }

    /// <summary>Something can be played that was never won.</summary>
    public static bool HasNew() => MiniGameTab.Shown().Exists(static tab => tab.Rows().Exists(ItemPullPin.IsNew));
}
