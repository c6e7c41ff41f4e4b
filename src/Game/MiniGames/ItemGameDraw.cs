namespace Lumaren.Game;

/// <summary>A drawing that a map has for itself, and what it pays.</summary>
public sealed class ItemGameDraw
{
    public int ID;
    public List<int> RewardID = [];
    public List<int> RewardNum = [];
    public int LevelUnlock;
    public string MapUnlock = "";

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(RewardID, RewardNum);
}
