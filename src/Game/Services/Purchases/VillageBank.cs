using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// The village sells for play money, of which everybody finds a little in the purse on each day with a game. Nothing here costs
/// anything.
/// </summary>
public sealed class VillageBank : IPurchases
{
    private const string Money = "PlayMoney";
    private const string Day = "PlayMoneyDay";

    /// <summary>Nothing can be sold at the moment, as happens with any such service.</summary>
    public bool Fails { get; set; }

    /// <summary>What the player has.</summary>
    public static int Purse
    {
        get
        {
            DataSyncUtils.ByItself(FillForToday);
            return Store.GetInt(Money);
        }
        private set => Store.SetInt(Money, value);
    }

    /// <summary>What each day brings: enough for the smallest pack.</summary>
    public static int Daily => ConnectDB.dictPriceIAP.Count > 0 ? Math.Max(1, (int)MathF.Round(ConnectDB.dictPriceIAP.Values.Min())) : 0;

    private static DataCommon Store => DataManager.GetDataModel().common;

    /// <summary>A bare number: screens show the village's wooden token beside it, which is the sign of no currency.</summary>
    public string? PriceOf(string product) => Fails ? null : Cost(product) is { } cost ? Words.Number(cost) : null;

    public void Buy(string product, IReadOnlyList<GameRewardItem> goods, Action<string?> finished)
    {
        if (Fails || Cost(product) is not { } cost)
        {
            finished("PurchasingUnavailable");
            return;
        }
        UIController.Instance.Open<PayCard>("Prefabs/UI/Map/UIPayCard", card => card.Ask(goods, cost, isBought =>
        {
            if (!isBought)
            {
                finished("UserCancelled");
            }
            else if (Purse < cost)
            {
                finished("PaymentDeclined");
            }
            else
            {
                // Paid and received are saved together.
                Purse -= cost;
                finished(null);
            }
        }));
    }

    private static int? Cost(string product) =>
        ConnectDB.dictPriceIAP.TryGetValue(product, out var price) ? Math.Max(1, (int)MathF.Round(price)) : null;

    private static void FillForToday()
    {
        var today = TimeUtils.GetStableServerTime().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        if (Store.GetString(Day) != today && Daily > 0)
        {
            Store.SetString(Day, today);
            Store.SetInt(Money, Amount.Plus(Store.GetInt(Money), Daily));
        }
    }
}
