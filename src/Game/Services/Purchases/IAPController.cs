using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Purchases as screens ask for them. Only the latest one waits for its answer, and only that product can pay for it. What was
/// bought is handed over by whoever asked; this counts and reports it.
/// </summary>
public static class IAPController
{
    private static string? s_pending;

    /// <summary>Without a service nothing is sold.</summary>
    public static IPurchases? Service { get; set; }

    private static DataCommon Store => DataManager.GetDataModel().common;

    /// <summary>How players know a currency: "€" for "EUR". One that is not in the table is called by its code.</summary>
    public static string GetCurrencySymbol(string code) => GameConfigManager.Instance.tableCurrency.GetValueOrDefault(code, code);

    /// <summary>Asks the service for its prices.</summary>
    public static void DoInit()
    {
        Analytics.CustomEventTracking("StartInitIAP");
        (GameSetting.priceDictionary, GameSetting.localPriceDictionary, GameSetting.IAP_Currency) = ([], [], "");
        foreach (var product in ConnectDB.dictPriceIAP.Keys)
        {
            if (Service?.PriceOf(product) is { } price)
            {
                GameSetting.priceDictionary[product] = (float)price.Amount;
                GameSetting.localPriceDictionary[product] = price.Text;
                GameSetting.IAP_Currency = price.Sign;
            }
        }
        GameSetting.isLoadIAPDone = GameSetting.localPriceDictionary.Count > 0;
        EventManager.RaiseRefreshPriceIAP();
        Analytics.CustomEventTracking("EndInitIAP");
    }

    /// <summary>Sells a product to the player.</summary>
    /// <param name="productId">Its name at the store.</param>
    /// <param name="popupName">The screen that sells it, for the reports.</param>
    /// <param name="type">Whether the player has opened that screen.</param>
    /// <param name="goods">What it holds.</param>
    /// <param name="onSuccess">Hands it over, once, when it is paid for.</param>
    public static void BuyProductID(
        string productId, string popupName, TYPE_POPUP type, IReadOnlyList<GameRewardItem> goods, Action onSuccess)
    {
        if (!Connection.IsThere || !GameSetting.isLoadIAPDone || Service is not { } service || service.PriceOf(productId) is null)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.NO_INTERNET_PURCHASE);
            return;
        }
        s_pending = productId;
        service.Buy(productId, goods, failure =>
        {
            if (s_pending != productId)
            {
                return;
            }
            s_pending = null;
            if (failure is null)
            {
                onSuccess();
                Report(productId);
            }
            else
            {
                UIController.Instance.ShowWarning(Connection.IsThere ? WARNING_TYPE.PURCHASE_CANCELED : WARNING_TYPE.NO_INTERNET_PURCHASE);
                Analytics.TrackIAPClickBuyFail(popupName, type, productId, failure);
                AppAnalytics.TrackPurchaseFail(productId, failure);
            }
        });
    }

    private static void Report(string product)
    {
        var wasPaying = Store.GetInt("TypeUserInstall") == (int)TYPE_USER.IAP;
        Store.SetInt("TypeUserInstall", (int)TYPE_USER.IAP);
        if (Analytics.IsCounted && ConnectDB.dictPriceIAP.TryGetValue(product, out var price))
        {
            var (number, time) = (DataManager.GetDataModel().currency.TotalBuyIAP, DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime()));
            (string, string)[] payment = [("Price", GameSetting.GetExactFormat(price)), ("productID", product), ("Hospital", Words.Digits(GameSetting.IDHospital))];
            Store.SetString("TimePayment" + number.ToString(CultureInfo.InvariantCulture), time);
            Store.SetInt("totalCountBuyIAP", Store.GetInt("totalCountBuyIAP") + 1);
            AppAnalytics.SetIAPCount(Store.GetInt("totalCountBuyIAP"));
            Analytics.CustomEventTracking("UserPayment",
            [
                ("Payment", Words.Digits(number)), ("TimePayment", time), .. payment, ("User_ID", Words.Digits(DataLoginUtils.SyncUserId)),
                ("TypeUser", GameConfigManager.Instance.tableGameConfig.TypeDatabase),
            ]);
            if (GameSetting._typeUser == TYPE_USER.IAA && !wasPaying)
            {
                Analytics.CustomEventTracking("IAAConvertIAP", payment);
            }
        }
        if (Store.GetString("first_purchase").Length == 0)
        {
            Store.SetString("first_purchase", product);
            AppAnalytics.TrackFirstPurchase(product);
            Analytics.CustomEventTracking("first_purchase");
        }
        Analytics.TrackBuyIAPForLevel();
        AppAnalytics.TrackInAppPurchase(product);
    }
}
