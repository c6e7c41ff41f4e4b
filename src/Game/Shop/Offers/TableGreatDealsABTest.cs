namespace Lumaren.Game;

/// <summary>The three steps of the great deals.</summary>
public sealed class TableGreatDealsABTest
{
    public List<TableGreatDealsItem> datas = [];

    public static TableGreatDealsABTest LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<TableGreatDealsItem>("IAP_Offer_ABtest") };
}
