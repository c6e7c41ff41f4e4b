namespace Lumaren.Game;

/// <summary>What watching an ad gives for the next level, by what it helps, and what a free gem gives.</summary>
public static class ConfigAdsRewardUpgrade
{
    public static AdsRewardUpgrade Nurse = new();
    public static AdsRewardUpgrade Doctor = new();
    public static AdsRewardUpgrade Revenue = new();
    public static AdsRewardUpgrade Patience = new();
    public static AdsRewardUpgrade FreeGem = new();
}
