namespace Lumaren.Game;

/// <summary>A level of the small games in their list.</summary>
public sealed record ItemGamePullPin : TableinfoMiniGamePullPin
{
    public string Type = "";
    public int LevelUnlock;

    /// <summary>What the first win pays: coins and gems, nothing else.</summary>
    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDReward, NumReward)
        .FindAll(static reward => reward is { type: (int)REWARD_TYPE.COIN or (int)REWARD_TYPE.GEM, quantity: > 0 });
}
