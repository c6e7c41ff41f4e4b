namespace Lumaren.Game;

// Who is where, and what that brings.
public static partial class EventRacingManager
{
    /// <summary>As many can be on a board, and each place has a prize.</summary>
    public const int Places = 40;

    public const int Milestones = 3;

    private const int LongestWait = 20;

    /// <summary>The points that the milestones take.</summary>
    public static int[] Goals => GetGoalData() is { } goal ? [goal.Milestones_1, goal.Milestones_2, goal.Milestones_3] : [1, 1, 1];

    /// <summary>The player has reached a milestone that has not paid yet.</summary>
    private static bool HasMilestone => ClaimState < Milestones && ScoreERCurrent >= Goals[ClaimState];

    public static EventRacingGoalData? GetGoalData() => GameConfigManager.Instance.tableEventRacingGoal.datas.ElementAtOrDefault(IDEvent - 1);

    public static List<EventRacingRewardData> GetRewardMilestonesData() => GameConfigManager.Instance.tableEventRacingReward.Milestones;

    public static List<EventRacingRewardData> GetRewardTopBoxData() => GameConfigManager.Instance.tableEventRacingReward.TopBox;

    /// <summary>The player's place. Once the race is over, only the last board knows it.</summary>
    public static string Badge() => ScoreERCurrent > 0 && RankFinal > 0 && (GetRankFinal || !CanClaimGift()) ? "#" + Words.Digits(RankFinal) : "";

    /// <summary>Asks who is where now, or at the end.</summary>
    /// <param name="isAgain">The game asks by itself. Without an answer the player hears nothing new.</param>
    public static void GetLeaderBoard(bool isAgain = false)
    {
        var isFinal = CanClaimGift();
        if (isFinal && GetRankFinal)
        {
            EventRacingController.Instance?.ShowLeaderBoard();
        }
        else if (!Contest.CanAsk)
        {
            ShowKnown(WARNING_TYPE.NO_INTERNET);
        }
        else
        {
            s_contest.Ask(
                isFinal ? "event_racing_get_leaderboard_final" : "event_racing_get_leaderboard",
                isFinal ? "APIGetLeaderBoardFinalEventRacing" : "APIGetLeaderBoardEventRacing",
                rows => Hear(rows, isFinal),
                () =>
                {
                    if (!isAgain)
                    {
                        ShowKnown(WARNING_TYPE.SERVER_ERROR_EVENTRACING);
                    }
                });
        }
    }

    /// <summary>Asks for the prize, and hands it over. It comes last: nothing leads to a race whose prize the player has.</summary>
    public static void CheckReward()
    {
        if (!isCanClaimReward || ClaimBoxRankTop == 1 || HasMilestone)
        {
            return;
        }
        var id = ID;
        UIController.Instance.InitUILoading(LongestWait);
        APIServerManager.Instance.Ask<APIListResult<ItemRanking>>(
            new Question("event_racing_claiming_reward", ("event_id", id)) { Name = "APIClaimBoxEventRacing" },
            reply =>
            {
                UIController.DestroyLoading();
                // What comes late, while the player is in a level, waits for the next time.
                if (id == ID && UIController.Instance.IsOnMap && reply.Rows is [{ id_event: not 0 } place, ..])
                {
                    ClaimReaward(place.rank);
                }
            },
            static () =>
            {
                UIController.DestroyLoading();
                Warn(WARNING_TYPE.SERVER_ERROR_EVENTRACING, EventRacingController.Instance.Exists());
            });
    }

    /// <summary>Hands over the prize for a place. Prize and mark are kept together, so that no accident comes between them.</summary>
    public static void ClaimReaward(int rank)
    {
        if (ClaimBoxRankTop == 1 || rank < 1 || rank > GetRewardTopBoxData().Count || GetRewardTopBoxData()[rank - 1].Rewards is not { Count: > 0 } rewards)
        {
            return;
        }
        SyncMemory.Give(() =>
        {
            ClaimBoxRankTop = 1;
            GameUtils.SaveListGameRewardItem(rewards, "EventRacing", TYPE_ECONOMY.EARN, "EventRacing_Rank_" + Words.Digits(rank), raiseEvents: false);
        });
        Analytics.TrackEventRacing(("IDEvent", Words.Digits(ID)), ("Type", "ClaimBoxReward"), ("Rank", Words.Digits(rank)));
        UIController.Instance.ShowRewards(rewards, static () => EventRacingController.Instance?.ShowLeaderBoard());
    }

    /// <summary>The next milestone pays, if the player has reached it.</summary>
    /// <returns>What it has paid; nothing if it is still ahead.</returns>
    public static List<GameRewardItem> CheckClaimMilestonesReward()
    {
        if (!HasMilestone)
        {
            return [];
        }
        var passed = ClaimState;
        var rewards = GetRewardMilestonesData()[passed].Rewards;
        SyncMemory.Give(() =>
        {
            Save(race => (race.ClaimState, race.ScoreOld) = (passed + 1, Goals[passed]));
            GameUtils.SaveListGameRewardItem(rewards, "Reward_EventRacing", TYPE_ECONOMY.EARN, "Reward_EventRacing_Milestones", raiseEvents: false);
        });
        Analytics.TrackEventRacing(("IDEvent", Words.Digits(ID)), ("Type", "ClaimReward_Milestones"), ("Milestones_Pass", Words.Digits(passed)));
        return rewards;
    }

    private static void Hear(List<DataItemLeaderBoard> rows, bool isFinal)
    {
        if (rows.Count == 0)
        {
            // Too early for the last places: the next opening asks again. Until then the player sees those that he knows.
            EventRacingController.Instance?.ShowLeaderBoard();
            return;
        }
        ListItemLeaderBoard = rows;
        if (isFinal)
        {
            isCanClaimReward = GetRankFinal = true;
            if (HasPrize() && EventRacingController.Instance.Exists())
            {
                AudioManager.Sound_Congrat2();
            }
        }
        else if (rows.Find(static row => row.IsOwn) is { } own)
        {
            own.score = Amount.Plus(own.score, ERScoreNeedPush);
            DataSyncUtils.ByItself(() => Save(race => (race.Score, race.JoinEventLeaderBoard) = (own.score, 1)));
            Sort();
        }
        SetRank();
        EventRacingController.Instance?.ShowLeaderBoard();
    }

    /// <summary>Without an answer the player sees the last board, and himself where he would be by now.</summary>
    private static void ShowKnown(WARNING_TYPE type)
    {
        if (ListItemLeaderBoard.Count == 0)
        {
            EventRacingController.Instance?.ShowSilence();
            Warn(type, EventRacingController.Instance.Exists());
            return;
        }
        SortIn();
        EventRacingController.Instance?.ShowLeaderBoard();
    }

    /// <summary>Moves the player up to where he would be by now.</summary>
    private static void SortIn()
    {
        if (!GetRankFinal && ListItemLeaderBoard.Find(static row => row.IsOwn) is { } own)
        {
            own.score = ScoreERCurrent;
            Sort();
        }
        SetRank();
    }

    private static void Sort() => ListItemLeaderBoard = [.. ListItemLeaderBoard.OrderByDescending(static row => row.score)];

    private static void SetRank()
    {
        RankFinal = ListItemLeaderBoard.FindIndex(static row => row.IsOwn) + 1;
        MapButtonController.Instance?.ShowFeature("EventRacing");
    }
}
