namespace Lumaren.Game;

/// <summary>The great deals: three offers, one after the other.</summary>
public static class GreatDealsManager
{
    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>With a new day the deals may begin again, once their break is over.</summary>
    public static void ResetData()
    {
        Store.SetInt("GreatDeals_showLost", 0);
        Store.SetInt("GreatDeals_showWin", 0);
        var nextRound = Store.GetString("TimeResetGreatDeal");
        if (nextRound.Length == 0 || TimeUtils.IsAhead(nextRound))
        {
            return;
        }
        Store.SetInt("GreatDeals_showed", 0);
        Store.SetInt("IconNoticeGreatDeals", 0);
        foreach (var time in (ReadOnlySpan<string>)["GreatDeals_time", "GreatDeals_time2", "GreatDeals_time3", "TimeResetGreatDeal"])
        {
            Store.SetString(time, "");
        }
    }
}
