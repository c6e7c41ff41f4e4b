namespace Lumaren.Game;

// The rules of the quest. As long as the player's progress has no store for it, it sleeps: nothing is asked, kept or reported.
public sealed partial class WelcomeBackController
{
    /// <summary>Has won levels on every day.</summary>
    private const int FirstTask = 1;

    private const int LastTask = 4;

    private static DataWelcomeBack? Quest => DataManager.GetInstance().m_DataWCB;

    private static List<ItemWCBTask> Table => GameConfigManager.Instance.tableItemWCB.datas;

    /// <summary>The day that runs now; 0 before the quest has begun.</summary>
    private static int Today => Quest is not { } quest || !quest.TimeClose(1).IsDate ? 0
        : quest.TimeClose(2).IsOver ? 3
        : quest.TimeClose(1).IsOver ? 2
        : 1;

    /// <summary>Whether the player is to be welcomed: after days away, and until the gifts were taken.</summary>
    public static bool CheckShowWelcomBack()
    {
        if (Quest is not { } quest)
        {
            return false;
        }
        var isWaiting = quest is { OpenWelComeBack: true, ClaimRewardWCB: false };
        if (isWaiting && WelcombackNew.Away is { } away && away.TotalSeconds < GameSetting.TimeWelcomeBack)
        {
            return true;
        }
        if (!WelcombackNew.CheckShowWelcomBack())
        {
            return false;
        }
        quest.OpenWelComeBack = true;
        return true;
    }

    /// <summary>Lets the three days begin, the first time that they are seen.</summary>
    public static void GetTimeClose()
    {
        if (Quest is not { TimeOpen.Length: 0 } quest)
        {
            return;
        }
        quest.TimeOpen = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime());
        for (var day = 1; day <= Days; day++)
        {
            quest.TimeClose(day).Start(Table[day - 1].Time);
        }
    }

    /// <summary>Something was done for a task. It counts for today and for all days before on which the task could be had.</summary>
    public static void AddScoreWCB(int idTask, int Point)
    {
        if (Quest is not { ClaimRewardWCB: true } quest || !quest.TimeClose(2).IsDate || idTask is < FirstTask or > LastTask)
        {
            return;
        }
        for (var day = idTask == FirstTask ? 1 : 2; day <= Today; day++)
        {
            quest.AddPoints(idTask, day, Point);
        }
    }

    /// <summary>Seconds until the quest ends, -1 before it has begun.</summary>
    public static int GetTimeCountDown() => Quest?.TimeClose(Days).SecondsLeft ?? -1;

    /// <summary>Forgets the quest when its last day is over, so that the next return can begin a new one.</summary>
    public static void ChecKResetWCb()
    {
        if (Quest is { } quest && quest.TimeClose(Days).IsOver)
        {
            quest.BeginAnew();
            DataManager.Instance.SetTutorial("TutorialWelcomeBack", 0);
        }
    }

    /// <summary>Takes back the bonuses that have run out.</summary>
    public static void CheckCoutTimeRewardWelcomeBack()
    {
        for (var number = 1; Quest is { } quest && number <= RewardWelcomeBackController.Bonuses; number++)
        {
            var time = quest.TimeExtra(number);
            if (time.IsRunning)
            {
                continue;
            }
            quest.SetExtra(number, 0);
            if (time.IsOver)
            {
                time.Clear();
            }
        }
    }

    /// <summary>Reports who still plays on the day after the quest.</summary>
    public static void TrackingWCb()
    {
        var now = TimeUtils.GetStableServerTime();
        if (Quest is { } quest && quest.TimeClose(Days) is { IsDate: true } end && now.AddSeconds(end.SecondsLeft).Date < now.Date)
        {
            Analytics.TrackWelcomeBack(("Type", "PlayOften"));
        }
    }
}
