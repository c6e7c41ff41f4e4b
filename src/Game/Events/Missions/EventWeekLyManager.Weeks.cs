namespace Lumaren.Game;

// Each week brings another mission.
public static partial class EventWeekLyManager
{
    /// <summary>Gifts of a week that is over. They are the player's already, but he has not seen them yet.</summary>
    private static readonly List<GameRewardItem> s_late = [];

    /// <summary>Asks the server what this week's mission is.</summary>
    public static void GetDataEventWeekLy() => EventConfig.Ask<EventEventWeekLy>(new APIEventWeekLy(), Event, Begin);

    /// <summary>Hands over all gifts that wait, those of last week too.</summary>
    public static List<GameRewardItem> TakeAllGifts()
    {
        List<GameRewardItem> gifts = [.. s_late, .. CanShowEvent() ? TakeGifts() : []];
        s_late.Clear();
        return gifts;
    }

    /// <summary>The server has named this week. Another one begins anew.</summary>
    public static void Begin(EventEventWeekLy week)
    {
        DataSyncUtils.ByItself(() =>
        {
            if (week.id != Event.ID)
            {
                EndLast();
                (ID_Reward, ID_Mission) = (Chance.Range(1, 3), week.id_event);
                Store.SetString("TimeJoinEvent", DateTimeUtils.ToStringFormatExact(Clock.UtcNow.UtcDateTime));
                Analytics.TrackEventWeekly(("JoinEvent", "JoinEvent" + Words.Digits(week.id_event)));
            }
            Event.Set(week.id, week.time_from, week.time_to);
        });
        GameConfigManager.Instance.tableWeekly = TablWeekLyData.LoadLocalCfg();
    }

    /// <summary>Another player sees nothing of what this one has reached.</summary>
    public static void Forget()
    {
        s_late.Clear();
        isAddPoint = isReward = false;
    }

    /// <summary>What was reached in time is paid before the week is forgotten.</summary>
    private static void EndLast()
    {
        if (DateTimeUtils.TryParseExactFormat(Store.GetString("timeEnd"), out _))
        {
            Analytics.TrackEventWeekly(("FinishEvent" + Words.Digits(ID_Mission), "Rank" + Words.Digits(CurrentRank)));
        }
        s_late.AddRange(TakeGifts());
        isAddPoint = isReward = false;
        Store.BeginAnew();
    }
}
