namespace Lumaren.Game;

/// <summary>The offer to pick one: three packs, and all of them together.</summary>
public sealed class TablePickOneOffer
{
    public List<ItemPickOneOffer> datas = [];

    public static TablePickOneOffer LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemPickOneOffer>("IAP_PickOneOffer") };
}
