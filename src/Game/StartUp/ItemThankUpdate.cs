namespace Lumaren.Game;

/// <summary>The thank-you for updating the game.</summary>
public sealed class ItemThankUpdate
{
    public List<int> ListID = [];
    public List<int> ListReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, ListReward);
}
