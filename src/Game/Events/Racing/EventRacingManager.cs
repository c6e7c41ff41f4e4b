namespace Lumaren.Game;

/// <summary>
/// The race of the weekend: one kind of work brings points, three milestones pay on the way, and at the end everybody gets a prize
/// for his place.
/// </summary>
public static partial class EventRacingManager
{
    /// <summary>Which race it is, and its days.</summary>
    public static readonly LiveEvent Event = new("EventRacing", static () => Store, "IDER", "ER_timeStart", "ER_timeEnd")
    {
        Announced = "ERTimeShowFrom",
        Over = "ERTimeShowTo",
        IsOpen = static () => IsUnlocked,
        // Boards and prizes belong to their race.
        Changed = static () =>
        {
            (GetRankFinal, isCanClaimReward, s_hasOpened, s_hasShownResult, RankFinal) = (false, false, false, false, 0);
            ListItemLeaderBoard = [];
        },
    };

    private static readonly Contest s_contest = new(Event, "user_join_event_racing", "event_racing_add_multi");

    /// <summary>The server has told of a race since the game began.</summary>
    public static bool isLoadEventDone;

    /// <summary>The last board is there, and the prize can be asked for.</summary>
    public static bool isCanClaimReward;

    /// <summary>The last board is there. It never changes.</summary>
    public static bool GetRankFinal;

    /// <summary>The player's last place, 0 without one.</summary>
    public static int RankFinal;

    /// <summary>The board that is shown.</summary>
    public static List<DataItemLeaderBoard> ListItemLeaderBoard = [];

    /// <summary>It opens by itself once in a run of the game.</summary>
    private static bool s_hasOpened;

    /// <summary>And once more with its result.</summary>
    private static bool s_hasShownResult;

    /// <summary>The number of the race.</summary>
    public static int ID => Event.ID;

    /// <summary>What counts: 1 medicines, 2 beds.</summary>
    public static int IDEvent => Store.GetInt("IDEvent");

    /// <summary>Points earned in the running level.</summary>
    public static int score => JoinEvent == 1 ? GameSetting.Ward.RacePoints.ElementAtOrDefault(IDEvent) : 0;

    /// <summary>All points of the player, as far as anybody knows.</summary>
    public static int ScoreERCurrent { get => Record.Score; set => Save(race => race.Score = value); }

    /// <summary>Points that have not arrived at the server yet.</summary>
    public static int ERScoreNeedPush => s_contest.Own.Waiting;

    public static int ClaimState { get => Record.ClaimState; set => Save(race => race.ClaimState = value); }

    public static int JoinEvent { get => Record.JoinEvent; set => Save(race => race.JoinEvent = value); }

    public static int FirstTimeShowIntro { get => Record.FirstTimeShowIntro; set => Save(race => race.FirstTimeShowIntro = value); }

    public static int ClaimBoxRankTop { get => Record.ClaimBoxRankTop; set => Save(race => race.ClaimBoxRankTop = value); }

    public static int ScoreOld { get => Record.ScoreOld; set => Save(race => race.ScoreOld = value); }

    private static DataEventRacing Store => DataManager.GetDataModel().eventRacing;

    private static ModelEventRacingData Record => Store.GetEventRacingData(ServerFiles.NumberOf(ID));

    /// <summary>Tables that have lost a row would leave somebody without a prize.</summary>
    private static bool IsUnlocked => GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_EventRace)
        && GetRewardTopBoxData().Count >= Places && GetRewardMilestonesData().Count >= Milestones && GetGoalData() is { Milestones_1: > 0, Milestones_2: > 0, Milestones_3: > 0 };

    public static bool CanShowButton() => GameSetting.Open_event_Racing != 0 && IsUnlocked && Event.IsThere;

    public static bool CanPlayEvent() => Event.Runs;

    /// <summary>It is announced, but has not begun.</summary>
    public static bool CheckNonePoint() => IsUnlocked && Event.IsAhead;

    /// <summary>It is announced or runs.</summary>
    public static bool CanShowEventPopup() => CheckNonePoint() || CanPlayEvent();

    public static bool CanClaimGift() => IsUnlocked && Event.HasEnded;

    /// <summary>A prize waits for the player.</summary>
    public static bool HasPrize() => CanClaimGift() && JoinEvent == 1 && ClaimBoxRankTop == 0 && ScoreERCurrent > 0;

    /// <summary>Whoever has not joined is asked once in a run of the game; others see the board once, and their prize as soon as places stand.</summary>
    public static bool CanAutoShow()
    {
        if (!CanShowButton() || !Contest.CanAsk)
        {
            return false;
        }
        if (HasPrize())
        {
            return !s_hasShownResult && s_contest.IsSettled && (s_hasShownResult = true);
        }
        return !s_hasOpened && (JoinEvent == 1 ? CanPlayEvent() : CanShowEventPopup()) && (s_hasOpened = true);
    }

    private static void Save(Action<ModelEventRacingData> change)
    {
        var race = Record;
        change(race);
        Store.SaveEventRacingState(race);
    }
}
