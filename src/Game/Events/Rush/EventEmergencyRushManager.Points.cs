using System.Text.Json.Nodes;

namespace Lumaren.Game;

// What runs bring, and who is where.
public static partial class EventEmergencyRushManager
{
    /// <summary>Five chests: for the first place, the next two, up to the tenth, up to the fiftieth, and all others.</summary>
    public const int Chests = 5;

    private static readonly int[] s_lastPlaces = [1, 3, 10, 50];

    /// <summary>Asks the server which rush there is.</summary>
    public static void GetData()
    {
        if (Contest.CanAsk)
        {
            EventConfig.Ask<EventEndlessLevelConfig>(new Question("event_emergency_get_current"), Event, Begin);
        }
    }

    /// <summary>The server has named this rush.</summary>
    public static void Begin(EventEndlessLevelConfig config)
    {
        if (config.IsRefused)
        {
            Event.Set(config.claim_event_id, Store.GetString(Event.Start), Store.GetString(Event.End));
            return;
        }
        DataSyncUtils.ByItself(() =>
        {
            Event.Set(config.id, config.time_from, config.time_to);
            Store.SetInt("IDEvent", config.id_event);
        });
        isLoadEventDone = true;
        if (Event.Runs && s_contest.Own.Waiting > 0)
        {
            s_contest.Push();
        }
    }

    /// <summary>A run is over. Its coins are points, if the rush still runs.</summary>
    public static void RunWon(int coins)
    {
        if (!Event.Runs || coins <= 0)
        {
            return;
        }
        s_contest.Own.Add(coins);
        // Whoever has not joined yet does so with his first points.
        Save(rush => (rush.JoinEvent, rush.ScoreTotal, rush.BestScore) = (1, Amount.Plus(rush.ScoreTotal, coins), Math.Max(rush.BestScore, coins)));
        s_contest.Push();
    }

    /// <summary>Joins if the player has not, sends what waits, and asks for both boards.</summary>
    /// <param name="hear">Called when they are there.</param>
    /// <param name="warn">Called when they are not.</param>
    public static void Refresh(Action hear, Action warn)
    {
        if (!Contest.CanAsk)
        {
            warn();
        }
        else if (Event.Runs && Record.JoinEvent == 0)
        {
            s_contest.Join(isIn =>
            {
                if (isIn)
                {
                    // Whoever looks at it takes part, but has not played yet.
                    DataSyncUtils.ByItself(static () => Save(static rush => rush.JoinEvent = 1));
                    EventManager.RaiseOnCheckShowNotiEvent();
                    if (EventEmergencyRushController.Instance.Exists())
                    {
                        UIController.Instance.InitUIEventEmergencyRushInfo();
                    }
                }
                AskBoards(hear, warn);
            }, warn);
        }
        else
        {
            AskBoards(hear, warn);
        }
    }

    /// <summary>The player's place, unless the last one is still to come. What he had when he left the game is old.</summary>
    public static string Badge() =>
        HasBoards && Record is { ScoreTotal: > 0, RankScoreTotal: > 0 and var place } && (GetRankFinal || !HasPrize) ? "#" + Words.Digits(place) : "";

    /// <summary>Which of the five chests a place brings, the best one first; 0 for none.</summary>
    public static int ChestOf(int place) => place < 1 ? 0 : s_lastPlaces.Count(last => place > last) + 1;

    public static List<GameRewardItem> PrizeOf(int place, bool isBest) => ChestOf(place) is > 0 and var chest ? (isBest ? Rewards.TopBest : Rewards.TopTotal)[chest - 1].Rewards : [];

    /// <summary>Hands over the prize of a board. It is kept together with its mark, so that no accident comes between them.</summary>
    public static List<GameRewardItem> ClaimPrize(bool isBest)
    {
        var rush = Record;
        if (!HasPrize || !GetRankFinal || (isBest ? rush.ClaimRewardBest : rush.ClaimRewardTotal) == 1)
        {
            return [];
        }
        var place = isBest ? rush.RankBestScore : rush.RankScoreTotal;
        var prize = PrizeOf(place, isBest);
        SyncMemory.Give(() =>
        {
            GameUtils.SaveListGameRewardItem(prize, "EventEmergencyRush", TYPE_ECONOMY.EARN, (isBest ? "EventEmergencyRush_Rank_Best" : "EventEmergencyRush_Rank_Total_") + Words.Digits(place), raiseEvents: false);
            Save(rush =>
            {
                (rush.ClaimRewardBest, rush.ClaimRewardTotal) = isBest ? (1, rush.ClaimRewardTotal) : (rush.ClaimRewardBest, 1);
                rush.ClaimDone = rush.ClaimRewardBest & rush.ClaimRewardTotal;
            });
        });
        if (Record.ClaimDone == 1 && Contest.CanAsk)
        {
            CheckReward();
        }
        return prize;
    }

    /// <summary>Tells the server that nothing is left to be taken.</summary>
    private static void CheckReward()
    {
        var claim = new JsonObject { ["id"] = Event.ID, ["check_claim"] = 0 }.ToJsonString();
        APIServerManager.Instance.Ask<APIResultBase>(new Question("event_emergency_claiming_reward", ("list_score", claim)) { Name = "APIClaimRewardEmergencyRush" });
    }

    private static void AskBoards(Action hear, Action warn)
    {
        var isOver = Event.HasEnded;
        s_contest.Ask("event_emergency_get_leaderboard", "APIGetLeaderBoardTotalEmergencyRush", total =>
            s_contest.Ask("event_emergency_get_best_score", "APIGetLeaderBoardBestEmergencyRush", best =>
            {
                // A moment after the end there are no rows: what is on its way may still change them.
                if (total.Count > 0 && best.Count > 0)
                {
                    Hear(total, best, isOver);
                }
                else if (s_contest.IsSettled)
                {
                    // The player is on no board: nothing of his has arrived in time.
                    DataSyncUtils.ByItself(static () => Save(static rush => rush.ClaimDone = 1));
                    EventManager.RaiseOnCheckShowNotiEvent();
                }
                hear();
            }, warn), warn);
    }

    /// <summary>Takes over both boards.</summary>
    /// <param name="total">Who has which sum.</param>
    /// <param name="best">Who has which best run.</param>
    /// <param name="areLast">They were asked for after the end.</param>
    internal static void Hear(List<DataItemLeaderBoard> total, List<DataItemLeaderBoard> best, bool areLast)
    {
        GetRankFinal = areLast;
        (ListItemLeaderBoardTotal, ListItemLeaderBoardBest) = ([.. total.OrderByDescending(static row => row.score)], [.. best.OrderByDescending(static row => row.score)]);
        var (bestBefore, totalBefore) = (Record.RankBestScore, Record.RankScoreTotal);
        DataSyncUtils.ByItself(() => Save(rush =>
        {
            (rush.RankScoreTotal, rush.RankBestScore) = (PlaceIn(ListItemLeaderBoardTotal), PlaceIn(ListItemLeaderBoardBest));
            PlacesWon = (Won(bestBefore, rush.RankBestScore), Won(totalBefore, rush.RankScoreTotal));
            rush.ScoreTotal = rush.RankScoreTotal > 0 ? Amount.Plus(ListItemLeaderBoardTotal[rush.RankScoreTotal - 1].score, s_contest.Own.Waiting) : rush.ScoreTotal;
            rush.BestScore = rush.RankBestScore > 0 ? Math.Max(ListItemLeaderBoardBest[rush.RankBestScore - 1].score, s_contest.Own.best) : rush.BestScore;
        }));
        MapButtonController.Instance?.ShowFeature("EventEmergencyRush");

        static int Won(int before, int now) => now > 0 ? Math.Max(0, before - now) : 0;
    }

    private static int PlaceIn(List<DataItemLeaderBoard> board) => board.FindIndex(static row => row.IsOwn) + 1;
}
