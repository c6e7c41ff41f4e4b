namespace Lumaren.Game;

/// <summary>
/// The mission of the week: won levels bring points for one kind of work, and points lead from step to step. Each step has a gift,
/// which the map hands over.
/// </summary>
public static partial class EventWeekLyManager
{
    /// <summary>Which week runs, and how long.</summary>
    public static readonly LiveEvent Event = new("EventWeekly", static () => Store, "ID_Event", "timeStart", "timeEnd")
    {
        BeginsAtOnce = true,
        IsOpen = static () => GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_EventWeekly) && HasTable && !IsTaken(Steps[^1]),
    };

    /// <summary>The last level has brought points, which the map has not shown yet.</summary>
    public static bool isAddPoint;

    /// <summary>A step has been reached since then.</summary>
    public static bool isReward;

    /// <summary>Where the player stood before the last points.</summary>
    public static int rankOld;

    /// <summary>The last points.</summary>
    public static int scoreAdd;

    /// <summary>What counts this week, 0 before the first mission.</summary>
    public static int ID_Mission { get => Store.GetInt("ID_Mission"); private set => Store.SetInt("ID_Mission", value); }

    /// <summary>The set of gifts drawn for this week.</summary>
    public static int ID_Reward { get => Store.GetInt("ID_Reward"); private set => Store.SetInt("ID_Reward", value); }

    /// <summary>The steps that the player has reached.</summary>
    public static int CurrentRank { get => Store.GetInt("CurrentRank"); private set => Store.SetInt("CurrentRank", value); }

    /// <summary>Points on the way to the next one.</summary>
    public static int Point { get => Store.GetInt("Point"); private set => Store.SetInt("Point", value); }

    /// <summary>1 once the last step is reached.</summary>
    public static int Completed { get => Store.GetInt("Completed"); private set => Store.SetInt("Completed", value); }

    /// <summary>1 once the mission has shown itself this week. Until then nothing counts.</summary>
    public static int ShowIntro { get => Store.GetInt("ShowIntro"); private set => Store.SetInt("ShowIntro", value); }

    public static List<ItemWeekLyData> Steps => ID_Mission == 0 ? [] : (GameConfigManager.Instance.tableWeekly ??= TablWeekLyData.LoadLocalCfg()).datas;

    /// <summary>The step that comes next; nothing when all are reached.</summary>
    public static ItemWeekLyData? Next => Completed == 1 ? null : Steps.ElementAtOrDefault(CurrentRank);

    /// <summary>How near it is, from 0 to 1.</summary>
    public static float WayToNext => Next is { } next ? Math.Min(1, Point / (float)next.Goal) : 1;

    /// <summary>The same in numbers, or that there is nothing left to do.</summary>
    public static string Progress => Next is { } next ? $"{Words.Digits(Point)}/{Words.Digits(next.Goal)}" : "Completed";

    private static DataEventWeekLy Store => DataManager.GetDataModel().EventWeekLy;

    /// <summary>A mission whose table has lost a step stays closed.</summary>
    private static bool HasTable => Steps is { Count: > 0 } steps && steps.Index().All(static step => step.Item.Level == step.Index + 1 && step.Item.Goal > 0 && PrizeRows.IsPrize(step.Item.Rewards));

    public static int GetTimeCountDown() => Event.SecondsLeft;

    public static bool CanShowEvent() => Event.Runs && Event.SecondsLeft >= 1;

    /// <summary>Each week's mission shows itself once.</summary>
    public static bool AutoShowEvent()
    {
        if (!CanShowEvent() || ShowIntro != 0)
        {
            return false;
        }
        ShowIntro = 1;
        return true;
    }

    public static bool CanShowAddScore() => CanShowEvent() && isAddPoint;

    /// <summary>Adds points of a won level. What is too much for one step leads on to the next.</summary>
    public static void AddScore(int idMission, int value)
    {
        if (value == 0 || idMission != ID_Mission || Completed == 1 || ShowIntro == 0 || !CanShowEvent())
        {
            return;
        }
        (scoreAdd, rankOld) = (value, CurrentRank);
        var points = Amount.Plus(Point, value);
        while (Next is { } next && points >= next.Goal)
        {
            points -= next.Goal;
            CurrentRank++;
            if (CurrentRank < Steps.Count)
            {
                isReward = true;
            }
            else
            {
                Complete();
            }
        }
        if (Completed == 0)
        {
            Point = points;
        }
        isAddPoint = true;
    }

    /// <summary>The player has the gift of this step.</summary>
    public static bool IsTaken(ItemWeekLyData step) => Store.GetInt(KeyOf(step)) == 1;

    /// <summary>Hands over what lies on the steps that were reached. Gifts and marks are kept together, so that no accident comes between them.</summary>
    public static List<GameRewardItem> TakeGifts()
    {
        var reached = Steps.Take(CurrentRank).Where(static step => !IsTaken(step)).ToList();
        List<GameRewardItem> gifts = [.. reached.SelectMany(static step => step.Rewards)];
        SyncMemory.Give(() =>
        {
            reached.ForEach(static step => Store.SetInt(KeyOf(step), 1));
            GameUtils.SaveListGameRewardItem(gifts, "Reward_EventWeekly", TYPE_ECONOMY.EARN, "EventWeekly", raiseEvents: false);
        });
        return gifts;
    }

    private static string KeyOf(ItemWeekLyData step) => "Level" + Words.Digits(step.Level);

    private static void Complete()
    {
        Completed = 1;
        var mission = Words.Digits(ID_Mission);
        if (DateTimeUtils.TryParseExactFormat(Store.GetString("TimeJoinEvent"), out var joined))
        {
            Analytics.TrackEventWeekly(
                ("TotalTime" + mission, "TimeCompleted" + Words.Digits((int)(TimeUtils.GetStableServerTime() - joined).TotalMinutes)), ("CompletedEvent", "CompletedEvent" + mission));
        }
        else
        {
            Analytics.TrackEventWeekly(("CompletedEvent", "CompletedEvent" + mission));
        }
    }
}
