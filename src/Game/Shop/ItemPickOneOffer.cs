/*
 * Holds one pack of the offer; ListRewardID and ListReward belong together by position, so whoever
 * changes one must change the other.
 */
namespace Lumaren.Game;

/// <summary>A pack of the offer to pick one.</summary>
public sealed class ItemPickOneOffer
{
    public int ID;
    public string Name = "";
    public int Sale;
    public float Price;
    public string BundlePack = "";
    public int Bonus;
    public int Time;
    public List<int> ListRewardID = [];
    public List<int> ListReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListRewardID, ListReward);
}
