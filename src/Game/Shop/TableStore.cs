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
        var table = ConnectDB.LoadFileJson(own).Length > 0 && TableReader.Read<TableStore>(own) is { Gem.Count: > 0 } all ? all : TableReader.Read<TableStore>("IAP_Type_1");
        table.RemoveEmpty();
        return table;
    }

    /// <summary>Nobody pays for a product that has lost what was in it, or holds what this game does not know.</summary>
    private void RemoveEmpty()
    {
        foreach (var list in (ReadOnlySpan<List<StoreItemData>>)
        [
            Pack, Gem, Coin, StarterPack, SpecialOffer, Revive, GreatDeals, NewBeginning, NeverGiveUp, DontGiveUp, NoAds, SeasonPass, BonusPass, SeasonPassStore,
            HelloSummer, USD, HolidayOffer_1, HolidayOffer_2, Heart, FreeGem, PickOne, Servival, PackCoin, SaveMePack,
        ])
        {
            list.RemoveAll(static item => item is not { ListRewardID.Count: > 0 } || item.ListReward.Count < item.ListRewardID.Count || item.ListReward.Exists(static amount => amount <= 0)
                || item.ListRewardID.Exists(static id => id == (int)REWARD_TYPE.NONE || !Enum.IsDefined((REWARD_TYPE)id)));
        }
    }
}
