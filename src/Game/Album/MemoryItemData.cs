/*
 * Holds one row of the Memory table; reward types and quantities are paired by position whenever
 * Rewards is read.
 */
namespace Lumaren.Game;

/// <summary>A page of the memories.</summary>
public sealed class MemoryItemData
{
    public int ID;
    public string Content = "";
    public List<int> ListMemory = [];
    public List<int> ListRewardType = [];
    public List<int> ListQuantity = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListRewardType, ListQuantity);
}
