namespace Lumaren.Game.Tests.LevelScreens;

/// <summary>Shows no ads: it says at once how they ended, or never answers.</summary>
internal sealed class AdsDouble(bool? isWatched) : IAds
{
    public bool IsRewardedAdReady => true;

    public bool IsShowing => false;

    public int Asked { get; private set; }

    public void ShowRewardedAd(string place, string location, Action<bool> finished)
    {
        Asked++;
        if (isWatched is { } answer)
        {
            finished(answer);
            // Some services call twice.
            finished(answer);
        }
    }

    public void ShowInterstitial(string place) { }
}
