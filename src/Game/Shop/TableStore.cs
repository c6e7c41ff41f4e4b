namespace Lumaren.Game;

/// <summary>Everything the shop and the offers sell, as the player's group sees it.</summary>
public sealed class TableStore
{
    public List<StoreItemData> Pack = [];
    public List<StoreItemData> Gem = [];
    public List<StoreItemData> Coin = [];
    public List<StoreItemData> StarterPack = [];
    public List<StoreItemData> SpecialOffer = [];
    public List<StoreItemData> Revive = [];
    public List<StoreItemData> GreatDeals = [];
    public List<StoreItemData> NewBeginning = [];
    public List<StoreItemData> NeverGiveUp = [];
    public List<StoreItemData> DontGiveUp = [];
    public List<StoreItemData> NoAds = [];
    public List<StoreItemData> SeasonPass = [];
    public List<StoreItemData> BonusPass = [];
    public List<StoreItemData> SeasonPassStore = [];
    public List<StoreItemData> HelloSummer = [];
    public List<StoreItemData> USD = [];
    public List<StoreItemData> HolidayOffer_1 = [];
    public List<StoreItemData> HolidayOffer_2 = [];
    public List<StoreItemData> Heart = [];
    public List<StoreItemData> FreeGem = [];
    public List<StoreItemData> PickOne = [];
    public List<StoreItemData> Servival = [];
    public List<StoreItemData> PackCoin = [];
    public List<StoreItemData> SaveMePack = [];

    /// <summary>
    /// Needs the groups of players, which decide what is sold. A group that has no table of its own is sold the same as the first.
    /// </summary>
    public static TableStore LoadLocalCfg()
    {
        var own = "IAP_Type_" + GameConfigManager.Instance.tableStoreType.TierOf(GameSetting.TotalBuyIAP);
        return ConnectDB.LoadFileJson(own).Length > 0 && TableReader.Read<TableStore>(own) is { Gem.Count: > 0 } table ? table : TableReader.Read<TableStore>("IAP_Type_1");
    }
}
