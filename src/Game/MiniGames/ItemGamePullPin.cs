namespace Lumaren.Game;

/// <summary>A level of the small games in their list.</summary>
public sealed record ItemGamePullPin : TableinfoMiniGamePullPin
{
    public string Type = "";
    public int LevelUnlock;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDReward, NumReward);
}
