namespace Lumaren.Game;

// What players do. Each report has its own names for where it happened.
public static partial class AppAnalytics
{
    private static (string, object) Level => ("level", GameData.OnGetLevel());

    private static (string, object) Hospital => ("restaurant_id", GameSetting.IDHospital);

    private static (string, object) User => ("user_id", DataLoginUtils.SyncUserId);

    /// <summary>The same in words.</summary>
    private static (string, object) GymId => ("Gym_Id", Words.Digits(GameSetting.IDHospital));

    private static (string, object) UserId => ("User_id", Words.Digits(DataLoginUtils.SyncUserId));

    /// <summary>What an ad has earned, in dollars.</summary>
    public static void TrackWatchAds(string location, string detail, float revenue) =>
        Count("WatchAds", Level, Hospital, User, ("location", location), ("detail", detail), ("revenue", GameSetting.GetExactFormat(revenue)));

    /// <summary>An ad that pays is over, watched to its end or not.</summary>
    public static void TrackWatchAdsComplete(string location, string detail, float revenue) =>
        Count("Ad_Reward_Complete", Level, Hospital, User, ("location", location), ("detail", detail), ("revenue", GameSetting.GetExactFormat(revenue)));

    /// <summary>An ad has brought help for the next level.</summary>
    /// <param name="eventName">Which help.</param>
    /// <param name="count">How many such ads were watched today.</param>
    public static void TrackBonus(string eventName, int count) => Count(eventName, ("NumAds", Words.Digits(count)), Level, Hospital, User);

    /// <summary>An ad was seen, as services compare it with those of others.</summary>
    /// <param name="source">Whose ad it was.</param>
    /// <param name="format">Whether it pays.</param>
    /// <param name="place">What it was watched for.</param>
    /// <param name="revenue">In dollars.</param>
    public static void TrackAdImpression(string source, string format, string place, float revenue) => Send("ad_impression",
        ("ad_source", source), ("ad_unit_name", $"{source}_{format}"), ("ad_format", format), ("ad_placement", place), ("currency", "USD"), ("value", (double)revenue));

    public static void TrackInAppPurchase(string productId) =>
        Count("in_app_purchase_custom", ("price", (int)GameSetting.priceDictionary.GetValueOrDefault(productId)), User, ("productID", productId));

    public static void TrackFirstPurchase(string productId) => Count("first_purchase", User, ("productID", productId));

    public static void TrackPurchaseFail(string productId, string reason) => Count("Purchase_Fail",
        ("product_id", productId), ("has_internet", Connection.IsThere.ToString()), ("reason", reason), ("Price", GameSetting.priceDictionary.GetValueOrDefault(productId)));

    /// <summary>An offer was paid for. Testers do not count.</summary>
    public static void TrackIAPClickBuySuccess(string popup, TYPE_POPUP type, string product)
    {
        if (Analytics.IsCounted)
        {
            Count("IAP_BUY_RESULT_SUCCESS",
                ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product), ("Level", Words.Digits(GameData.OnGetLevel())),
                GymId, ("WorldMap", Words.Digits(GameSetting.IDWorldMap)), ("User_id", Words.Digits(DataLoginUtils.SyncUserId)));
        }
    }

    public static void TrackShowPopup(string popup, GROUP_POPUP group) => Count("ShowPopup", ("PopupName", popup), ("Group", group.ToString()), User);

    /// <param name="level">The level that the player wants to play.</param>
    /// <param name="step">How near it is: 1 chosen on the map, 2 ready to go, 3 the ward is open.</param>
    public static void TrackLevelStart(int level, int step) => Count("Level_Start", ("level", level), Hospital, ("step", step), User);

    /// <param name="level">The level that was played.</param>
    /// <param name="result">0 lost, 1 won, 2 left.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEnd(int level, int result, int coins) => Count("Level_End",
    [
        ("level", level), Hospital, ("win", result),
        .. ManagerHospital.Instance.Exists() ? ((string, object)[])[("play_time", ManagerHospital.timePlayLevel)] : [],
        .. CusController.Instance.Exists() ? ((string, object)[])[("max_cus", CusController.Instance.MaxCusInit)] : [],
        ("max_coin", coins), User,
    ]);

    /// <param name="level">The mini-game that was won.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEndMinigame(int level, int coins) =>
        Count("Level_End_Minigame", ("level", level), Hospital, ("win", 1), ("max_coin", coins), User);

    public static void TrackLevelComplete(int level) => Count($"level_{Words.Digits(level)}_complete", Level, Hospital, User);

    /// <param name="id">The achievement.</param>
    /// <param name="name">What its card says.</param>
    /// <param name="gems">What it has paid.</param>
    public static void TrackClaimAchievement(int id, string name, int gems) =>
        Count("achievement", ("achievement_id", id), ("achievement_name", name), ("value", gems), ("item_id", "Gem"));

    /// <summary>Something was gained.</summary>
    public static void TrackEarnSource(string sourceType, string sourceId, string itemId, int value) => Change("earn_resource", "source_type", sourceType, sourceId, itemId, value);

    /// <summary>Something was spent.</summary>
    public static void TrackSpentSource(string source, string sourceId, string itemId, int value) => Change("spent_resource", "source", source, sourceId, itemId, value);

    /// <summary>The player sees this step of a lesson. That is told to both services.</summary>
    /// <param name="name">The lesson.</param>
    public static void TrackTutorial(int step, string name)
    {
        (string Name, object Value)[] all = [("Level", GameData.OnGetLevel()), GymId, UserId, ("step_id", Words.Digits(step)), ("step_name", name), ("tutorial_type", "0")];
        Count("tutorial", all);
        Analytics.CustomEventTracking("Tutorials" + Words.Digits(GameSetting.Num_Levels), [.. all.Select(static each => (each.Name, each.Value.ToString()!))]);
    }

    /// <summary>Something happened to the patient who came as this one in the level.</summary>
    public static void TrackPatient(string eventName, int index) =>
        Count(eventName, ("Level", Words.Digits(GameData.OnGetLevel())), ("Cus_Index", Words.Digits(index)), GymId);

    /// <summary>A won level, with all that has helped the player.</summary>
    public static void TrackGameWin() => TrackResult("GameWin", GameSetting.Type == GoalType.Smiles ? GameSetting.totalSmile : GameSetting._CoinCusFinish);

    /// <summary>A lost one, with what must not have happened.</summary>
    public static void TrackGameLose() => TrackResult("GameLose", GameSetting._CoinCusFinish,
        ("Cus_Leave", GameSetting._CusOut.ToString()), ("NoTrash", GameSetting._CusTrash.ToString()));

    private static void TrackResult(string eventName, int reached, params ReadOnlySpan<(string, object)> more) => Count(eventName,
    [
        Level, Hospital, User,
        ("Goal", Words.Digits(reached)),
        ("Target", Words.Digits(GameSetting.GoalLevel)),
        .. more,
        .. LevelBoost.All.Select(static (boost, place) => ("InfinityBoost" + Words.Digits(place + 1), (object)boost.IsFree.ToString())),
        ("Using_DoubleSpeed", GameSetting.isUsingRocket.ToString()),
        ("Using_SupperMachine", GameSetting.isUsingSuperMachine.ToString()),
        ("Using_DoubleEarning", GameSetting.isUsingDoubleRevenue.ToString()),
        ("Using_DoctorSkill", GameSetting.isUsingDoctorSkill.ToString()),
        ("UsingNMC", Words.Digits(GameController.numUsingNMC)),
        ("UsingNMT", Words.Digits(GameController.numUsingNMT)),
        ("UsingChance", Words.Digits(GameController.numUsingChance)),
        ("UsingPatience", Words.Digits(GameController.numUsingPatience)),
        ("DifficultLevel", Words.Digits(GameSetting.DifficultLevel)),
    ]);

    /// <summary>Something new stands in the village, for whoever wants to know how fast it grows.</summary>
    public static void TrackConstructions(int id, string name) =>
        Count("constructions", ("Level", GameData.OnGetLevel()), GymId, UserId, ("construction_id", Words.Digits(id)), ("construction_name", name));

    /// <summary>The player has written to his team, or asked it for something.</summary>
    public static void TrackTeam(string eventName, string userName = "user_id", params ReadOnlySpan<(string, object)> more) =>
        Count(eventName, [(userName, DataLoginUtils.SyncUserId), ("team_id", DataManager.Instance.m_DataSocial.TeamID), .. more]);

    /// <summary>For whoever wants to know which stickers players like best.</summary>
    public static void TrackTeamSticker(int sticker, int kind) => TrackTeam("TeamChatSticker", more: [("sticker_id", sticker), ("sticker_cate", kind)]);

    /// <summary>The same for what they ask for besides lives.</summary>
    public static void TrackTeamAskBoost(int boost) => TrackTeam("TeamAskBoost", "user_id_req", ("boost_type", boost));

    private static void Change(string eventName, string sourceName, string source, string sourceId, string itemId, int value)
    {
        Count(eventName,
            ("Level", Words.Digits(GameData.OnGetLevel())), GymId, UserId,
            (sourceName, source), ("source_id", sourceId), ("item_id", itemId), ("value", Words.Digits(value)));
        SetMaxLevel();
        SetRemainingCoins();
        SetRemainingGems();
    }

    /// <summary>Whoever tells something also says what kind of player he is.</summary>
    private static void Count(string eventName, params ReadOnlySpan<(string Name, object Value)> parameters)
    {
        if (Service is not null)
        {
            Send(eventName, parameters);
            SetTypePlayer();
        }
    }
}
