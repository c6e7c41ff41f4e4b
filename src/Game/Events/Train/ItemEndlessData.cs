namespace Lumaren.Game;

/// <summary>A chest of the endless treasure.</summary>
public sealed class ItemEndlessData
{
    public int ID;
    public string Type = "";
    public int RewardBox;
    public List<int> ListID = [];
    public List<int> Num = [];

    /// <summary>0 for a chest that costs nothing.</summary>
    public float Convert;

    public int IDTask;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, Num);
}
