namespace Lumaren.Game;

/// <summary>
/// Advertisements as screens ask for them. Only the latest request can pay, and once: a player whom the service leaves waiting
/// simply taps again, or goes on without the ad.
/// </summary>
public static class Ads
{
    /// <summary>The ad closes before the game goes on.</summary>
    private const float UntilClosed = 0.1f;

    private static int s_request;

    /// <summary>Without a service there are no ads.</summary>
    public static IAds? Service { get; set; }

    /// <summary>An ad that pays can be offered.</summary>
    public static bool IsReady => Connection.IsThere && (Service?.IsRewardedAdReady ?? false);

    /// <summary>The game waits behind an ad.</summary>
    public static bool IsShowing => Service?.IsShowing ?? false;

    /// <summary>Shows an ad, or tells the player why there is none.</summary>
    /// <param name="owner">Who asks. When it is gone, nobody waits for the ad any more.</param>
    /// <param name="place">What it is watched for.</param>
    /// <param name="location">The button that was tapped.</param>
    /// <param name="watched">Pays.</param>
    /// <param name="missed">The ad was broken off or failed.</param>
    public static void Watch(Component owner, string place, string location, Action watched, Action? missed = null)
    {
        if (!Connection.IsThereOrWarn())
        {
            missed?.Invoke();
            return;
        }
        Analytics.TrackClickAdsReward(location);
        var request = ++s_request;
        if (Service is not { IsRewardedAdReady: true } service)
        {
            UIController.Instance.InitUIWarningNoAds();
            missed?.Invoke();
            return;
        }
        Analytics.TrackShowAdsReward(location);
        service.ShowRewardedAd(place, location, isWatched =>
        {
            if (request == s_request && owner.Exists())
            {
                s_request++;
                if (isWatched)
                {
                    Deeds.AdWatched();
                }
                owner.Run(Finish(isWatched ? watched : missed));
            }
        });
    }

    /// <summary>The player has gone on; an ad that is still awaited pays nothing any more.</summary>
    public static void Forget() => s_request++;

    /// <summary>Shows an ad between two scenes when it is time for one, and the player has not earned some quiet. Endless levels have a rule of their own.</summary>
    public static void Interrupt(string place, Func<int, bool> isTime)
    {
        if (Connection.IsThere && NoAdsManager.GetTimeCountDown() <= 0 && (GameSetting.ModeGameplay == PlayKind.Endless ? ConfigAdsInter.CheckShowAdsInterGameEndLess() : isTime(GameSetting.Num_Levels)))
        {
            Analytics.TrackClickAdsInter(place);
            Service?.ShowInterstitial(place);
        }
    }

    private static IEnumerator<Wait> Finish(Action? then)
    {
        yield return Wait.RealSeconds(UntilClosed);
        then?.Invoke();
    }
}
