namespace Lumaren.Game;

public sealed partial class UIController
{
    /// <summary>Opens the village shop.</summary>
    /// <param name="location">From where, for the reports. Without it nothing is reported.</param>
    /// <param name="show">Chooses what it shows first; without it, the offers and gems.</param>
    /// <param name="onHideCallBack">Called when it has closed.</param>
    public void InitUIStore(string? location, Action<StoreController>? show = null, Action? onHideCallBack = null)
    {
        Open("Prefabs/UI/Map/UIStore", show, onHideCallBack);
        Reminders.CheckUserIAP();
        if (location is not null)
        {
            Analytics.TrackOfferShown("STORE_FULL", TYPE_POPUP.CLICK_OPEN, location);
        }
    }

    /// <summary>The player is short of gems, or would like more.</summary>
    /// <param name="missing">How many.</param>
    /// <param name="location">Which button asked for them, for the reports.</param>
    public void InitUIStoreSmall(int missing, string location) =>
        OpenSmall(shop => shop.SetData(missing, isUpgrade: false, isConvert: false, coin: 0, onConvert: null), location);

    /// <summary>The player is short of coins, or would like more.</summary>
    /// <param name="price">What is wanted costs so much; 0 if nothing is.</param>
    /// <param name="bought">Hands it over, and hears how many coins it has cost.</param>
    /// <param name="location">Which button asked for them, for the reports.</param>
    public void InitUIStoreSmallCoin(int price, Action<int>? bought, string location) => OpenSmall(shop => shop.SetCoins(price, bought), location);

    /// <summary>Something is missing for a purchase: tells so, and shows the way out.</summary>
    /// <param name="insufficientType">The currency.</param>
    /// <param name="insufficientCurrency">How much of it is missing.</param>
    /// <param name="onConvert">Hands over what was to be bought, once gems have paid for the rest.</param>
    /// <param name="showAtShop">The shop is open already.</param>
    /// <param name="closed">Called when the player has closed it without a way out.</param>
    public void InitUIConvert(INSUFFICIENT_TYPE insufficientType, int insufficientCurrency, Action? onConvert, bool showAtShop, Action? closed = null) =>
        Open<ConvertController>("Prefabs/UI/Map/UIConvert", popup => popup.SetUIAndData(insufficientType, insufficientCurrency, onConvert, showAtShop), closed);

    private void OpenSmall(Action<StoreSmallController> show, string location)
    {
        Open("Prefabs/UI/Map/StoreSmall", show);
        Analytics.TrackOfferShown("STORE_SMALL", TYPE_POPUP.CLICK_OPEN, location);
    }
}
