/*
 * Reads and changes the coins of one world map, and answers whether decorations of a map or
 * hospital are announced or unlocked. The store comes from GetDataWorldmap or GetDataHospital,
 * which make it when it is missing. Since GetNewestMap takes the highest map that has a store,
 * even a read here can raise it. A coin change goes to the store first and to both trackers
 * afterwards.
 */
namespace Lumaren.Game;

// Coins belong to a world map.
public sealed partial class DataManager
{
    public int GetWorldmapCoin(int map) => GetDataWorldmap(map).CurrentCoin;

    public void AddWorldmapCoin(int map, int amount, string changeType, string detail, TYPE_ECONOMY type, bool raiseEvents)
    {
        GetDataWorldmap(map).AddCoin(amount, raiseEvents);
        AppAnalytics.TrackEarnSource(type.ToString(), changeType, "COIN", amount);
        Analytics.TrackCoinChange(changeType, type, detail, amount);
    }

    /// <summary>
    /// The trackers get opposite signs: for 30 coins spent, AppAnalytics gets 30 and Analytics gets
    /// -30. The amount reported is the one asked for, whatever the balance was.
    /// </summary>
    public void MinusWorldmapCoin(int map, int amount, string changeType, string detail, bool raiseEvents)
    {
        GetDataWorldmap(map).MinusCoin(amount, raiseEvents);
        AppAnalytics.TrackSpentSource(changeType, detail, "COIN", amount);
        Analytics.TrackCoinChange(changeType, TYPE_ECONOMY.SPENT, detail, -amount);
    }

    public void SetWorldmapCoin(int map, int amount, string changeType, string detail, bool raiseEvents)
    {
        GetDataWorldmap(map).SetCoin(amount, raiseEvents);
        AppAnalytics.TrackEarnSource("SETCOIN", changeType, "COIN", amount);
        Analytics.TrackCoinChange(changeType, TYPE_ECONOMY.FORCESET, detail, -amount);
    }

    /// <summary>Whether a decoration of this world map has been announced.</summary>
    public bool CheckBuyItemDeoco(int map, int item) => GetDataWorldmap(map).dataDecorate.GetDecorateData(item).ShowOption == 1;

    /// <summary>Whether a decoration of this hospital has been announced.</summary>
    public bool CheckShowItemDeoco(int hospital, int item) => GetDataHospital(hospital).dataDecorate.GetDecorateData(item).ShowOption == 1;

    public bool GetItemDeocoUnlock(int map, int item) => GetDataWorldmap(map).dataDecorate.GetDecorateData(item).Unlock == 1;

    public bool GetItemDecorUnlock(int hospital, int item) => GetDataHospital(hospital).dataDecorate.GetDecorateData(item).Unlock == 1;
}
