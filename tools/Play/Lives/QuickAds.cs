namespace Lumaren.Play.Lives;

/// <summary>Ads that are over at once.</summary>
internal sealed class QuickAds : IAds
{
    /// <summary>Those that came between two scenes.</summary>
    public int Interruptions { get; private set; }

    public bool IsRewardedAdReady => true;

    public bool IsShowing => false;

    public void ShowRewardedAd(string place, string location, Action<bool> finished) => finished(true);

    public void ShowInterstitial(string place)
    {
        Interruptions++;
        GameSetting.countAdsInter++;
        ConfigAdsInter.SetTimeShowAds();
    }
}
