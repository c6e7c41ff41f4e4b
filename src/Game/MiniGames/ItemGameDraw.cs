namespace Lumaren.Game;

/// <summary>A level of the drawing game.</summary>
public sealed class ItemGameDraw
{
    public int ID;
    public List<int> RewardID = [];
    public List<int> RewardNum = [];
    public int LevelUnlock;
    public string MapUnlock = "";

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(RewardID, RewardNum);
}
