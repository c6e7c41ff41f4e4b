namespace Lumaren.Game;

/// <summary>The game's own advertisements: there is always one, and nobody earns anything from them.</summary>
public sealed class VillageAds : IAds
{
    private const string Source = "Village";
    private const float Revenue = 0;

    /// <summary>There are no ads at the moment, as happens with any such service.</summary>
    public bool Fails { get; set; }

    public bool IsRewardedAdReady => !Fails;

    public bool IsShowing => World.Find<AdCard>() is { IsOver: false };

    public void ShowRewardedAd(string place, string location, Action<bool> finished)
    {
        if (Fails)
        {
            return;
        }
        Open(pays: true, isWatched =>
        {
            var player = DataManager.GetDataModel().common;
            // Whoever leaves it early has only looked. What it pays is a deed of his own.
            DataSyncUtils.ByItself(() => player.SetInt("CountAdsReward", player.GetInt("CountAdsReward") + 1));
            AppAnalytics.SetIAACount(player.GetInt("CountAdsReward"));
            finished(isWatched);
            AppAnalytics.TrackWatchAdsComplete(place, location, Revenue);
            TellRevenue("Reward", place, location);
        });
    }

    public void ShowInterstitial(string place)
    {
        if (!Fails)
        {
            GameSetting.countAdsInter++;
            ConfigAdsInter.SetTimeShowAds();
            Analytics.TrackShowAdsInter(place);
            Open(pays: false, _ =>
            {
                Analytics.TrackCompleteAdsInter(place);
                TellRevenue("Interstitial", place, "");
            });
        }
    }

    private static void TellRevenue(string format, string place, string location)
    {
        Analytics.TrackAdRevenue(Source, format, place, Revenue);
        AppAnalytics.TrackAdImpression(Source, format, place, Revenue);
        AppAnalytics.TrackWatchAds(place, location, Revenue);
    }

    private static void Open(bool pays, Action<bool> closed) =>
        World.Place(Templates.Make("Prefabs/UI/Map/UIAdCard")!, UIController.Instance.Object).Get<AdCard>()!.Show(pays, closed);
}
