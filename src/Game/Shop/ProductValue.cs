namespace Lumaren.Game;

/// <summary>
/// What the contents of a product cost when they are bought singly: each at the shop's tile of about that size, or as a single
/// boost. Savings that packs promise are measured with it.
/// </summary>
public static class ProductValue
{
    private static TableStore Products => GameConfigManager.Instance.tableStore;

    private static SeasonPassData Season => SeasonPassManager.data;

    /// <summary>In money.</summary>
    public static float OfContents(IReadOnlyList<GameRewardItem> goods)
    {
        var gems = goods.Sum(static item => InGems((REWARD_TYPE)item.type, item.quantity));
        var money = gems > 0 && Nearest(Products.Gem, gems) is { } tile ? gems * tile.Price / tile.ListReward[0] : 0;
        return money + (goods.Any(static item => item.type == (int)REWARD_TYPE.NO_ADS) ? Products.NoAds.FirstOrDefault()?.Price ?? 0 : 0);
    }

    /// <summary>What so much of a reward costs in gems; nothing for what is not sold singly.</summary>
    public static float InGems(REWARD_TYPE type, int quantity) => type switch
    {
        REWARD_TYPE.GEM => quantity,
        REWARD_TYPE.COIN => AtTile(Products.Coin, quantity),
        REWARD_TYPE.INFINITY_HEART => AtTile(Products.Heart, quantity),
        REWARD_TYPE.RANK_SSP => quantity * Season.GemNextLevel / (float)Math.Max(1, Season.LevelNextGem),
        REWARD_TYPE.POINT_SSP when SeasonPassManager.Steps is [{ Point: > 0 and var medals }, ..] => InGems(REWARD_TYPE.RANK_SSP, quantity) / medals,
        // It takes the place of a rescue.
        REWARD_TYPE.SKIP_LEVEL => quantity * GameConfigManager.Instance.tableDontGiveUp.NMT.PriceGem,
        _ => ConnectDB.dictBooster.Values.FirstOrDefault(boost => boost.ID_Reward == (int)type) is { NumReward: > 0 } boost ? quantity * boost.Price / (float)boost.NumReward : 0,
    };

    private static float AtTile(List<StoreItemData> tiles, int quantity) =>
        Nearest(tiles, quantity) is { } tile ? quantity * tile.PriceGem / (float)tile.ListReward[0] : 0;

    private static StoreItemData? Nearest(List<StoreItemData> tiles, float quantity) =>
        tiles.Where(static tile => tile.ListReward is [> 0, ..]).MinBy(tile => Math.Abs(MathF.Log(tile.ListReward[0] / quantity)));
}
