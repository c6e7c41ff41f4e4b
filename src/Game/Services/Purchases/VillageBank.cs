using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// The village sells for play money, of which each day brings a little into everybody's purse. Nothing here costs anything.
/// </summary>
public sealed class VillageBank : IPurchases
{
    private const string Money = "PlayMoney";
    private const string Day = "PlayMoneyDay";
    private const string DayFormat = "yyyy-MM-dd";

    /// <summary>Whoever has been away finds the money of so many days.</summary>
    private const int MostDays = 30;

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

    public ProductPrice? PriceOf(string product) => !Fails && Cost(product) is { } cost ? new(cost) : null;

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

    /// <summary>The money comes also while nobody looks at it. A clock that was set back brings none.</summary>
    public static void FillForToday()
    {
        var today = TimeUtils.GetStableServerTime().Date;
        var days = DateTime.TryParseExact(Store.GetString(Day), DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var last) ? (today - last).Days : 1;
        if (days != 0 && Daily > 0)
        {
            Store.SetString(Day, today.ToString(DayFormat, CultureInfo.InvariantCulture));
            Store.SetInt(Money, Amount.Plus(Store.GetInt(Money), Daily * Math.Clamp(days, 0, MostDays)));
        }
    }
}
