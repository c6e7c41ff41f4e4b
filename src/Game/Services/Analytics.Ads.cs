namespace Lumaren.Game;

// Advertisements: asked for, shown, over, and what they have earned.
public static partial class Analytics
{
    /// <summary>An ad that pays was asked for.</summary>
    public static void TrackClickAdsReward(string location) => Send("ClickAdsReward", ("Location", location));

    public static void TrackShowAdsReward(string location) => Send("ShowAdsReward", ("Location", location));

    /// <summary>It is over, watched to its end or not.</summary>
    public static void TrackWatchAdsComplete(string place, string location, float revenue) =>
        Send("Ad_Reward_Complete", ("location", place), ("detail", location), ("revenue", GameSetting.GetExactFormat(revenue)));

    /// <summary>It was time for an ad between two scenes.</summary>
    public static void TrackClickAdsInter(string location) => Send("ClickAdsInter", ("Location", location));

    public static void TrackShowAdsInter(string location) => Send("ShowAdsInter", ("Location", location));

    /// <summary>It is over; on this device there were so many by now.</summary>
    public static void TrackCompleteAdsInter(string location)
    {
        const string Total = "totalAdsInter";
        var total = Preferences.GetInt(Total) + 1;
        Send("CompleteAdsInter", ("Location", location), ("TotalAds", Text(total)));
        Preferences.SetInt(Total, total);
    }

    /// <summary>What an ad has earned, in dollars.</summary>
    public static void TrackAdRevenue(string place, float revenue) =>
        Send("RevenueAds", ("Placement", place), ("TypeUser", Text((int)GameSetting._typeUser)), ("Revenue", GameSetting.GetExactFormat(revenue)));
}
