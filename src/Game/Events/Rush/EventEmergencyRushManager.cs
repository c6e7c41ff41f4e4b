namespace Lumaren.Game;

/// <summary>
/// The emergency rush: patients come faster and faster until one of them leaves, and the coins of a run are its points. One board
/// has the best runs, another one the sums of all.
/// </summary>
public static partial class EventEmergencyRushManager
{
    /// <summary>The stages of a run.</summary>
    private const int Stages = 10;

    /// <summary>Which rush it is, and its days.</summary>
    public static readonly LiveEvent Event = new("EventEmergencyRush", static () => Store, "IDER", "ER_timeStart", "ER_timeEnd")
    {
        IsOpen = static () => IsUnlocked && HasTables,
        // Boards belong to their rush.
        Changed = static () =>
        {
            (ListItemLeaderBoardTotal, ListItemLeaderBoardBest, PlacesWon) = ([], [], default);
            (s_hasOpened, s_hasShownResult, GetRankFinal) = (false, false, false);
        },
    };

    private static readonly Contest s_contest = new(Event, "user_join_event_emergency", "event_emergency_add_multi");

    /// <summary>The server has told of a rush since the game began.</summary>
    public static bool isLoadEventDone;

    /// <summary>The last boards are there. They never change, and prizes go by them.</summary>
    public static bool GetRankFinal;

    /// <summary>The boards, as they are known.</summary>
    public static List<DataItemLeaderBoard> ListItemLeaderBoardTotal = [];
    public static List<DataItemLeaderBoard> ListItemLeaderBoardBest = [];

    /// <summary>So many places higher than the boards before.</summary>
    public static (int Best, int Total) PlacesWon { get; private set; }

    /// <summary>It opens by itself once in a run of the game, and once more with its result.</summary>
    private static bool s_hasOpened;
    private static bool s_hasShownResult;

    /// <summary>The hospital in which it takes place.</summary>
    public static int IDEvent => Store.GetInt("IDEvent");

    /// <summary>What that is called.</summary>
    public static string WardTerm => "MapNavigation/gym_name" + Words.Digits(Math.Max(1, IDEvent));

    /// <summary>And what it looks like.</summary>
    public static Picture WardPicture => Pictures.Get(IDEvent switch { 2 => "rush-2/ward-2", 3 => "rush-3/ward-3", 4 => "rush-4/ward-4", _ => "rush-1/ward-1" });

    /// <summary>The player has come far enough for rushes.</summary>
    public static bool IsUnlocked => GameUtils.CheckUnlockFeature(Config.LevelShowEventEmergencyRush);

    /// <summary>And for one in this hospital. The server has chosen one in which he is, but he may play another progress by now.</summary>
    public static bool IsWardOpen => GameUtils.CheckUnlockFeature(IDEvent switch
    {
        2 => Config.LevelShowEventEmergencyRushHos2,
        3 => Config.LevelShowEventEmergencyRushHos3,
        4 => Config.LevelShowEventEmergencyRushHos4,
        5 => Config.LevelShowEventEmergencyRushHos5,
        6 => Config.LevelShowEventEmergencyRushHos6,
        _ => Config.LevelShowEventEmergencyRush,
    });

    /// <summary>Both boards are known.</summary>
    public static bool HasBoards => ListItemLeaderBoardBest.Count > 0 && ListItemLeaderBoardTotal.Count > 0;

    public static ModelEventEmergencyRush Record => Store.GetEventEmergencyData(ServerFiles.NumberOf(Event.ID));

    /// <summary>A prize waits for the player.</summary>
    public static bool HasPrize => IsUnlocked && HasTables && Event.HasEnded && Record is { JoinEvent: 1, ClaimDone: 0, ScoreTotal: > 0 } and ({ ClaimRewardBest: 0 } or { ClaimRewardTotal: 0 });

    private static DataEventEmergencyRush Store => DataManager.GetDataModel().eventEmergencyRush;

    private static TableEventEmergencyRushReward Rewards => GameConfigManager.Instance.tableEventEmergencyRushReward;

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    /// <summary>Tables that have lost a row would leave somebody without a prize, or without patients.</summary>
    private static bool HasTables => Config.Open_EmergencyRush != 0 && Rewards.TopBest.Count >= Chests && Rewards.TopTotal.Count >= Chests && ConnectDB.HasRush(IDEvent, Stages);

    public static bool CanShowButton() => Event.Runs;

    /// <summary>Whoever is not far enough sees that there is something to look forward to.</summary>
    public static bool IsOnMap() => HasTables && Event.IsNow || HasPrize;

    /// <summary>It shows itself to newcomers, after each run, and with a prize as soon as places stand.</summary>
    public static bool CanAutoShow()
    {
        if (!Contest.CanAsk || !IsUnlocked || !IsOnMap())
        {
            return false;
        }
        if (GameSetting.AutoEmergencyRush)
        {
            GameSetting.AutoEmergencyRush = false;
            return true;
        }
        if (HasPrize)
        {
            return !s_hasShownResult && s_contest.IsSettled && (s_hasShownResult = true);
        }
        return !s_hasOpened && Record.JoinEvent == 0 && IsWardOpen && (s_hasOpened = true);
    }

    private static void Save(Action<ModelEventEmergencyRush> change)
    {
        var rush = Record;
        change(rush);
        Store.SaveEventEmergencyRushState(rush);
    }
}
