namespace Lumaren.Game;

/// <summary>The service that shows advertisements.</summary>
public interface IAds
{
    /// <summary>An ad that pays for being watched can begin now.</summary>
    bool IsRewardedAdReady { get; }

    /// <summary>An ad covers the game.</summary>
    bool IsShowing { get; }

    /// <summary>
    /// Shows an ad that pays. <paramref name="finished"/> hears whether it was watched to its end; it may never be called.
    /// </summary>
    void ShowRewardedAd(string place, string location, Action<bool> finished);

    /// <summary>Shows an ad between two scenes. Nobody waits for it.</summary>
    void ShowInterstitial(string place);
}
