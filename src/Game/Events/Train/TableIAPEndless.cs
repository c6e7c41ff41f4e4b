namespace Lumaren.Game;

/// <summary>The prices of the chests that are bought.</summary>
public sealed class TableIAPEndless
{
    public List<ItemIAPEndless> datas = [];

    public static TableIAPEndless LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemIAPEndless>("IAP_Treasure") };
}
