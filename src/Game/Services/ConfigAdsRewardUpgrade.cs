namespace Lumaren.Game;

/// <summary>What watching an ad gives for each kind of upgrade, and for a free gem.</summary>
public static class ConfigAdsRewardUpgrade
{
    public static AdsRewardUpgrade Machine = new();
    public static AdsRewardUpgrade Nurse = new();
    public static AdsRewardUpgrade Revenue = new();
    public static AdsRewardUpgrade Patience = new();
    public static AdsRewardUpgrade FreeGem = new();
}
