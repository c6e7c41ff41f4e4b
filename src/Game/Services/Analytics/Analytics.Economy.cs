/*
 * Turns changes of coins, gems and boosts, and the balance after a won level, into reports. For
 * coins and gems, TrackChange tells the amounts before and after, while TrackEconomy names the
 * amount by its kind and may pass it to our own server too. Callers must change the player's data
 * first, because the amount after is read from it here and the amount before is worked back from
 * that.
 */
namespace Lumaren.Game;

// What comes and goes, for the service and for our own server.
public static partial class Analytics
{
    private const string NotCounted = "VN";

    /// <summary>What this week's mission counts. Reports of what is spent are sent once more while there is one.</summary>
    private static (string, string) ThisWeek => ("Id_Event", Words.Digits(EventWeekLyManager.ID_Mission));

    /// <summary>Coins have come, or gone: those count below zero.</summary>
    public static void TrackCoinChange(string changeType, TYPE_ECONOMY type, string detail, int value)
    {
        // This report carries Num_Levels, while TrackChange goes through Send and carries the
        // level from OnGetLevel, so the two may differ.
        TrackEconomy(isCoins: true, GameSetting.Num_Levels, value, type, changeType);
        TrackChange("CoinChange", changeType, type, detail, value, DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap));
    }

    public static void TrackGemChange(string changeType, TYPE_ECONOMY type, string detail, int value)
    {
        // A gem change of zero sends nothing at all, whereas coins are reported even then.
        if (value != 0)
        {
            TrackChange("GemChange", changeType, type, detail, value, DataManager.GetDataModel().currency.CurrentGem);
            if (type == TYPE_ECONOMY.SPENT && EventWeekLyManager.CanShowEvent())
            {
                TrackChange("GemSpentInEventWeekly", changeType, type, detail, value, DataManager.GetDataModel().currency.CurrentGem, ThisWeek);
            }
            TrackEconomy(isCoins: false, GameSetting.Num_Levels, value, type, changeType);
        }
    }

    /// <summary>A boost has been used or bought; the player's count has changed already.</summary>
    /// <param name="name">What reports call the boost.</param>
    public static void TrackBoostChange(string changeType, string detail, TYPE_ECONOMY type, BOOST_TYPE boost, string name, params ReadOnlySpan<(string, string)> more)
    {
        var after = DataManager.GetDataModel().currency.GetBoost(boost);
        // One boost at a time is assumed: with 2 left after spending, 3 is told as before; with
        // any other type, 1.
        var before = type == TYPE_ECONOMY.SPENT ? after + 1 : after - 1;
        TrackBoostChange(changeType, detail, type,
            [("BoostName", name), ("valueBefor", Words.Digits(before)), ("valueAfter", Words.Digits(after)), ("valueChange", "1"), .. more]);
    }

    /// <summary>
    /// The shared fields are put after more because Post keeps the last value given for a name, so
    /// they win over a field of the same name.
    /// </summary>
    public static void TrackBoostChange(string changeType, string detail, TYPE_ECONOMY type, params ReadOnlySpan<(string, string)> more)
    {
        (string, string)[] change = [.. more, ("ChangeType", changeType), ("Detail", detail), ("Type", type.ToString())];
        Send("BoostChange", change);
        if (type == TYPE_ECONOMY.SPENT && EventWeekLyManager.CanShowEvent())
        {
            Send("BoostSpentInEventWeekly", [.. change, ThisWeek]);
        }
    }

    /// <summary>What the player has after a won level.</summary>
    /// <param name="source">What coins are reported with.</param>
    public static void TrackBalance(int level, string source)
    {
        // For a balance the source reaches only our own server, since the service's report then
        // leaves out Resources.
        TrackEconomy(isCoins: false, level, DataManager.GetDataModel().currency.CurrentGem, TYPE_ECONOMY.BALANCE, "");
        TrackEconomy(isCoins: true, level, DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap), TYPE_ECONOMY.BALANCE, source);
    }

    /// <summary>
    /// The amount before is after minus value: 70 left after a change of -30 gives 100.
    /// </summary>
    private static void TrackChange(string eventName, string changeType, TYPE_ECONOMY type, string detail, int value, int after, params ReadOnlySpan<(string, string)> more) =>
        Send(eventName, [("ChangeType", changeType), ("Type", type.ToString()), ("Definition", detail),
            ("ValueBefor", Words.Digits(Amount.Minus(after, value))), ("ValueAfter", Words.Digits(after)), ("ValueChange", Words.Digits(value)), .. more]);

    private static void TrackEconomy(bool isCoins, int level, int value, TYPE_ECONOMY type, string source)
    {
        // BOUGHTGEM has a column for coins only; with gems it falls to null, and the amount is not
        // told.
        var column = type switch
        {
            TYPE_ECONOMY.EARN or TYPE_ECONOMY.ADS => "Earned",
            TYPE_ECONOMY.BOUGHT => "Bought",
            TYPE_ECONOMY.SPENT => "Spent",
            TYPE_ECONOMY.BALANCE => "Balance",
            TYPE_ECONOMY.BOUGHTGEM when isCoins => "BoughtGem",
            _ => null,
        };
        // A balance of 0 is still told, a change of 0 is not.
        var isTold = column is not null && (value != 0 || type == TYPE_ECONOMY.BALANCE);
        (string, string)[] change = !isTold ? [] : type == TYPE_ECONOMY.BALANCE ? [(column!, Words.Digits(value))] : [(column!, Words.Digits(value)), ("Resources", source)];
        // This goes out even when no amount is told, then with only the version, the level and the
        // player.
        Post(isCoins ? "CoinEconomy" : "GemEconomy", Place.Unsaid,
            [("AppVersion", GameVersion.Text), ("Level", Words.Digits(level)), ("User_ID", Words.Digits(DataLoginUtils.SyncUserId)), .. change]);
        if (isTold && Service is not null && APIServerManager.Instance.Exists() && IsCounted)
        {
            APIServerManager.Instance.SendPostAPI(new APISaveEconomy(isCoins, level, source, type, value));
        }
    }
}
