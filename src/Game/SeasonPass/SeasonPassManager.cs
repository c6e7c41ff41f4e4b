namespace Lumaren.Game;

/// <summary>The season pass. Until it opens, its button and its daily quests answer "not now".</summary>
public static class SeasonPassManager
{
    /// <summary>The pass may show itself again, since a level was reached.</summary>
    public static bool canAutoShow;

    /// <summary>The number of what this season gives to wear, 0 for nothing.</summary>
    public static int IDFashion;

    /// <summary>The season that runs, 0 without one.</summary>
    public static int ID => DataManager.GetDataModel().iap.GetInt("IDSSP");

    public static SeasonPassData data => GameConfigManager.Instance.tableSeasonPass.datas.FirstOrDefault() ?? new SeasonPassData();

    private static bool HasGoldPass => DataManager.GetDataModel().iap.GetInt(ID + "GoldPass_purchased", 0) == 1;

    public static bool CanShowButton() => false;

    public static bool CanShowDailyTask() => false;

    /// <summary>A won level brings points, once the player knows the season. False when there were none.</summary>
    public static bool RewardLevel()
    {
        var store = DataManager.GetDataModel().seasonPass;
        if (!CanShowButton() || store.GetSSPData(ID).ShowIntro != 1)
        {
            return false;
        }
        store.AddScore(ID, Chance.Range(data.MinPoint, data.MaxPoint), true);
        return true;
    }

    /// <summary>Each day brings new quests; whoever has the gold pass keeps those that are not done.</summary>
    public static void ResetData()
    {
        if (!HasGoldPass)
        {
            DataManager.GetDataModel().sspTask.Clear();
        }
    }
}
