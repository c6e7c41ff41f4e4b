namespace Lumaren.Game;

/// <summary>The thank-you for rating the game.</summary>
public sealed class TableRewardRate
{
    public List<int> ListID = [];

    /// <summary>The quantities.</summary>
    public List<int> RewardID = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, RewardID);

    public static TableRewardRate LoadLocalCfg() => TableReader.Read<TableRewardRate>("FreeRewardRate");
}
