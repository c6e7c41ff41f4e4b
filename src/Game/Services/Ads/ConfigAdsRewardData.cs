namespace Lumaren.Game;

/// <summary>What watching an ad gives at one place, and how often.</summary>
public sealed class ConfigAdsRewardData
{
    public int LevelUnlock;
    public int Limit;
    public int Reward;
    public int Goal;
    public int Bonus;
}
