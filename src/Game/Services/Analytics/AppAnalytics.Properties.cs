/*
 * Tells the service lasting facts about the player, through SetUserProperties. Events wait in a
 * queue until the service is ready, but a property set too early is dropped and stays unknown
 * until its setter runs again. Change renews level, coins and gems after each gain or spending,
 * Count renews the kind of player after each event, and Begin counts the session once s_isReady is
 * set.
 */
namespace Lumaren.Game;

// What the service knows of the player.
public static partial class AppAnalytics
{
    private const string Sessions = "SESSION_COUNT";

    /// <summary>Keeps something about the player. Before the service is there, it is lost.</summary>
    public static void SetUserProperties(string name, string value)
    {
        // IsReady does more than answer: when no check is running, it may have the service looked
        // for again.
        if (Service is null || !IsReady())
        {
            return;
        }
        try
        {
            Service.SetProperty(name, value);
        }
        catch (Exception failure)
        {
            Log.Error($"The property {name} was not kept", failure);
        }
    }

    public static void SetUserID() => SetUserProperties("player_id", Words.Digits(DataLoginUtils.SyncUserId));

    public static void SetIAPCount(int purchases) => SetUserProperties("iap_count", Words.Digits(purchases));

    public static void SetIAACount(int ads) => SetUserProperties("iaa_count", Words.Digits(ads));

    /// <summary>Seconds that the player has been here in all.</summary>
    public static void SetOnlineTimes(int seconds) => SetUserProperties("online_time", Words.Digits(seconds));

    public static void SetMaxLevel() => SetUserProperties("max_level", Words.Digits(GameData.OnGetLevel()));

    /// <summary>The newest hospital that is open.</summary>
    public static void SetMaxRes() => SetUserProperties("max_res", Words.Digits(DataManager.Instance.GetDataWorldmap(1).HospitalUnlocked));

    /// <summary>
    /// Reads world map 1 whichever map is being played, unlike TrackCoinChange, which reads the
    /// current one.
    /// </summary>
    public static void SetRemainingCoins() => SetUserProperties("remaining_coin", Words.Digits(DataManager.Instance.GetWorldmapCoin(1)));

    public static void SetRemainingGems() => SetUserProperties("remaining_gem", Words.Digits(DataManager.GetDataModel().currency.CurrentGem));

    /// <summary>The keys for the next box.</summary>
    public static void SetRemainingKeys() => SetUserProperties("remaining_key", Words.Digits(DataManager.Instance.GetDataWorldmap(1).TotalKeys));

    private static void SetTypePlayer()
    {
        SetUserProperties("type_player", GameConfigManager.Instance.tableGameConfig.TypeDatabase);
        SetUserProperties("type_user", Analytics.TypeUser);
    }

    private static void CountSession()
    {
        // The first session finds nothing stored, so it is told as 1 and 2 is kept for the next.
        var number = Preferences.GetInt(Sessions, 1);
        Preferences.SetInt(Sessions, number + 1);
        SetUserProperties(Sessions, Words.Digits(number));
    }
}
