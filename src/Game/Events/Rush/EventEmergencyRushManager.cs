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
        IsOpen = static () => IsUnlocked,
        // Boards belong to their rush.
        Changed = static () =>
        {
            (ListItemLeaderBoardTotal, ListItemLeaderBoardBest) = ([], []);
            s_hasOpened = false;
        },
    };

    private static readonly Contest s_contest = new(Event, "user_join_event_emergency", "event_emergency_add_multi");

    /// <summary>The server has told of a rush since the game began.</summary>
    public static bool isLoadEventDone;

    /// <summary>The boards, as they are known.</summary>
    public static List<DataItemLeaderBoard> ListItemLeaderBoardTotal = [];
    public static List<DataItemLeaderBoard> ListItemLeaderBoardBest = [];

    private static bool s_hasOpened;

    /// <summary>The hospital in which it takes place.</summary>
    public static int IDEvent => Store.GetInt("IDEvent");

    public static ModelEventEmergencyRush Record => Store.GetEventEmergencyData(Event.ID);

    /// <summary>A prize waits for the player.</summary>
    public static bool HasPrize => IsUnlocked && Event.HasEnded && Record is { JoinEvent: 1, ClaimDone: 0, ScoreTotal: > 0 } and ({ ClaimRewardBest: 0 } or { ClaimRewardTotal: 0 });

    private static DataEventEmergencyRush Store => DataManager.GetDataModel().eventEmergencyRush;

    private static TableEventEmergencyRushReward Rewards => GameConfigManager.Instance.tableEventEmergencyRushReward;

    private static bool IsUnlocked
    {
        get
        {
            var config = GameConfigManager.Instance.tableGameConfig;
            return config.Open_EmergencyRush != 0 && GameUtils.CheckUnlockFeature(config.LevelShowEventEmergencyRush)
                && Rewards.TopBest.Count >= Chests && Rewards.TopTotal.Count >= Chests && ConnectDB.HasRush(IDEvent, Stages);
        }
    }

    public static bool CanShowButton() => Event.Runs;

    public static bool IsOnMap() => CanShowButton() || HasPrize;

    /// <summary>It shows itself to newcomers, after each run, and when a prize waits.</summary>
    public static bool CanAutoShow()
    {
        if (!Contest.CanAsk || !IsOnMap())
        {
            return false;
        }
        if (GameSetting.AutoEmergencyRush)
        {
            GameSetting.AutoEmergencyRush = false;
            return true;
        }
        return !s_hasOpened && (Record.JoinEvent == 0 || HasPrize) && (s_hasOpened = true);
    }

    private static void Save(Action<ModelEventEmergencyRush> change)
    {
        var rush = Record;
        change(rush);
        Store.SaveEventEmergencyRushState(rush);
    }
}
