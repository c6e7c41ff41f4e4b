/*
 * Reports coin and gem amounts to the analytics service and, for players who count, to the game's
 * server as well. Balances and single changes all pass through TrackEconomy, which names the
 * column after the kind of change.
 */
namespace Lumaren.Game;

// What comes and goes, for the service and for our own server.
public static partial class Analytics
{
    private const string NotCounted = "VN";

    /// <summary>What the player has after a won level.</summary>
    public static void TrackBalance(int level)
    {
        TrackEconomy(isCoins: false, level, DataManager.GetDataModel().currency.CurrentGem, TYPE_ECONOMY.BALANCE, "");
        TrackEconomy(isCoins: true, level, DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap), TYPE_ECONOMY.BALANCE, "");
    }

    private static void TrackEconomy(bool isCoins, int level, int value, TYPE_ECONOMY type, string source)
    {
        // Gems bought with gems make no sense as a column, so BOUGHTGEM without coins falls
        // through to null.
        var column = type switch
        {
            TYPE_ECONOMY.EARN or TYPE_ECONOMY.ADS => "Earned",
            TYPE_ECONOMY.BOUGHT => "Bought",
            TYPE_ECONOMY.SPENT => "Spent",
            TYPE_ECONOMY.BALANCE => "Balance",
            TYPE_ECONOMY.BOUGHTGEM when isCoins => "BoughtGem",
            _ => null,
        };
        // A balance of 0 is still told, but EARN with 0 sends only version and user and never
        // reaches the server.
        var isTold = column is not null && (value != 0 || type == TYPE_ECONOMY.BALANCE);
        var name = isCoins ? "CoinEconomy" : "GemEconomy";
        var user = ("User_ID", Text(DataLoginUtils.SyncUserId));
        if (!isTold)
        {
            Send(name, ("AppVersion", GameVersion.Text), user);
            return;
        }
        Send(name, ("AppVersion", GameVersion.Text), user, (column!, Text(value)), ("Resources", source));
        // Testers would spoil the sums.
        if (Service is not null && APIServerManager.Instance.Exists() && !GameSetting.isUserTest && DataLoginUtils.PlayerCountryCode != NotCounted)
        {
            // The server gets the type itself, so it can tell ADS from EARN, which share the
            // column Earned.
            APIServerManager.Instance.SendPostAPI(new APISaveEconomy(isCoins, level, source, type, value));
        }
    }
}
