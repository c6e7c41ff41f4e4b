namespace Lumaren.Game;

/// <summary>The packs of the fashion weeks, as the player's group sees them.</summary>
public sealed class TableFashionWeekIAP
{
    public List<ItemDataFashionWeek> datas = [];

    /// <summary>Needs the groups of players, which decide what is sold.</summary>
    public static TableFashionWeekIAP LoadLocalCfg()
    {
        var tier = GameConfigManager.Instance.tableStoreType.TierOf(GameSetting.TotalBuyIAP);
        return new() { datas = TableReader.ReadRows<ItemDataFashionWeek>("IAPFashionWeek_Type" + tier) };
    }
}
