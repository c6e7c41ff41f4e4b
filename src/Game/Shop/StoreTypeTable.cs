namespace Lumaren.Game;

/// <summary>The groups of players by what they have spent; each sees products and packs of its own.</summary>
public sealed class StoreTypeTable
{
    public List<StoreItemType> datas = [];

    public static StoreTypeTable LoadLocalCfg() => new() { datas = TableReader.ReadRows<StoreItemType>("TypeUser") };

    /// <summary>The group of a player who has spent this much money: 1, 2 or 3.</summary>
    public int TierOf(float spent) =>
        datas.Count > 2 && spent > datas[2].Buy ? 3
        : datas.Count > 1 && spent >= datas[1].Buy ? 2
        : 1;
}
