namespace Lumaren.Game;

/// <summary>The season pass. Until it opens, its button and its daily quests answer "not now".</summary>
public static class SeasonPassManager
{
    /// <summary>The pass may show itself again, since a level was reached.</summary>
    public static bool canAutoShow;

    /// <summary>The season that runs, 0 without one.</summary>
    public static int ID => DataManager.GetDataModel().iap.GetInt("IDSSP");

    public static SeasonPassData data => GameConfigManager.Instance.tableSeasonPass.datas.FirstOrDefault() ?? new SeasonPassData();

    public static bool CanShowButton() => false;

    public static bool CanShowDailyTask() => false;
}
