namespace Lumaren.Game;

/// <summary>What an ad gives on the upgrade screen.</summary>
public sealed class AdsRewardUpgrade
{
    public string Place = "";
    public int LevelUnlock;
    public int Open;
    public float RewardAds;
    public int Limit;
}
