namespace Lumaren.Game;

/// <summary>What the player has won with tasks, quests and steps, and not taken yet. It does not wait for ever.</summary>
public static class WaitingGifts
{
    private const int Day = 24 * 60 * 60;

    /// <summary>Seconds until the first of them is gone, if that is within a day.</summary>
    /// <returns>Nothing if whoever comes back tomorrow has lost none.</returns>
    public static int? SecondsLeft => Ends.Where(static seconds => seconds < Day).Select(static seconds => (int?)Math.Max(1, seconds)).Min();

    private static IEnumerable<int> Ends
    {
        get
        {
            var midnight = (int)(TimeUtils.GetTomorrowTimeStamp() - TimeUtils.GetStableServerTime()).TotalSeconds;
            if (HappinessManager.CanShowButton() && HappinessManager.CanClaimReward())
            {
                yield return midnight;
            }
            if (!SeasonPassManager.Event.Runs)
            {
                yield break;
            }
            var end = SeasonPassManager.Event.SecondsLeft;
            // Whoever has not looked in yet has won nothing there.
            if (!SeasonPassManager.CanShowIntro() && SeasonPassManager.CanClaimReward())
            {
                yield return end;
            }
            if (SeasonQuests.CanClaim)
            {
                yield return SeasonPassManager.HasGoldPass ? end : Math.Min(end, midnight);
            }
        }
    }
}
