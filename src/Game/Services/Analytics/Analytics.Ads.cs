namespace Lumaren.Game;

// Advertisements: asked for, shown, over, and what they have earned.
public static partial class Analytics
{
    /// <summary>An ad that pays was asked for.</summary>
    public static void TrackClickAdsReward(string location) => Post("ClickAdsReward", Place.Played, ("Location", location));

    public static void TrackShowAdsReward(string location) => Post("ShowAdsReward", Place.Played, ("Location", location));

    /// <summary>It was watched to its end and has paid.</summary>
    public static void TrackAdsRewardComplete(string location) => Count("CompleteAdsReward", "totalAdsReward", ("Location", location));

    /// <summary>It was time for an ad between two scenes.</summary>
    public static void TrackClickAdsInter(string location) => Post("ClickAdsInter", Place.Played, ("Location", location));

    public static void TrackShowAdsInter(string location) => Post("ShowAdsInter", Place.Played, ("Location", location));

    /// <summary>It is over.</summary>
    public static void TrackCompleteAdsInter(string location) => Count("CompleteAdsInter", "totalAdsInter", ("Location", location));

    /// <summary>What an ad has earned.</summary>
    /// <param name="source">Whose ad it was.</param>
    /// <param name="format">Whether it pays.</param>
    /// <param name="place">What it was watched for.</param>
    /// <param name="revenue">In dollars.</param>
    public static void TrackAdRevenue(string source, string format, string place, float revenue) => Send("RevenueAds",
        ("NetworkName", source), ("AdUnitIdentifier", $"{source}_{format}"), ("Placement", place),
        ("TypeUser", GameConfigManager.Instance.tableGameConfig.TypeDatabase), ("Revenue", GameSetting.GetExactFormat(revenue)));

    /// <summary>Tells also how many there were since the game began.</summary>
    private static void Count(string eventName, string key, params ReadOnlySpan<(string Name, string Value)> parameters)
    {
        var total = Preferences.GetInt(key) + 1;
        Post(eventName, Place.Played, [.. parameters, ("TotalAds", Words.Digits(total))]);
        Preferences.SetInt(key, total);
    }
}
