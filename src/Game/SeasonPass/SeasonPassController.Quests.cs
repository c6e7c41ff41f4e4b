namespace Lumaren.Game;

// The quests of the day, and how long they hang there.
public sealed partial class SeasonPassController
{
    /// <summary>The last second of the day whose quests hang there.</summary>
    private DateTime _endOfDay;

    private int SecondsOfDay => (int)(_endOfDay - TimeUtils.GetStableServerTime()).TotalSeconds;

    private void BeginDay()
    {
        SeasonQuests.Begin();
        _endOfDay = TimeUtils.GetTomorrowTimeStamp();
    }

    /// <summary>Tells when there will be other quests, and hangs them up then. Until medals that wait are taken, it lets them wait.</summary>
    private void ShowNextQuests()
    {
        // Whoever has the gold pass keeps his.
        var willChange = quests.Active && !SeasonPassManager.HasGoldPass && SeasonPassManager.CanSell;
        if (willChange && SecondsOfDay < 0 && !claimingReward && !SeasonQuests.CanClaim)
        {
            BeginDay();
            UpdateListSsp();
        }
        objNextQuests.Active = willChange && SecondsOfDay >= 0;
        objNextQuests.Label.SetTextI18n("SeasonPass/Quests_next", I18nExtension.Text(GameUtils.GetTimeStringUIMap(Math.Max(1, SecondsOfDay))));
    }
}
