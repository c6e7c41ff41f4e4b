namespace Lumaren.Game;

/// <summary>A day of the gift calendar: what it gives in the first round, and in all later ones.</summary>
public sealed class DailyBonusItemData
{
    public int Day;
    public List<int> ListID = [];
    public List<int> ListReward = [];
    public List<int> ListID_2 = [];
    public List<int> ListReward_2 = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, ListReward);

    public List<GameRewardItem> Rewards_2 => GameRewardItem.Pair(ListID_2, ListReward_2);
}
