namespace Lumaren.Game;

/// <summary>The endless run of a hospital: its price and its gifts for one, two and three stars.</summary>
public sealed class ItemGameEndLess
{
    public int Hos;
    public List<int> RewardID = [];
    public List<int> RewardNum = [];
    public int StartGem;

    /// <summary>Player levels at which new free runs are given.</summary>
    public List<int> LevelUnlock = [];

    /// <summary>How many each of them gives.</summary>
    public List<int> NumFree = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(RewardID, RewardNum);
}
