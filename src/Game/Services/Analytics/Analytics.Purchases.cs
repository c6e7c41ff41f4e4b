namespace Lumaren.Game;

// The way to a purchase: a screen that sells was shown, something was chosen there, and it was paid for or not.
public static partial class Analytics
{
    /// <param name="popup">The screen.</param>
    /// <param name="type">Whether the player has opened it.</param>
    /// <param name="location">The button that has led there, or the place where it came by itself.</param>
    public static void TrackOfferShown(string popup, TYPE_POPUP type, string location)
    {
        if (IsCounted)
        {
            TrackPopup("IAP_POPUP_SHOW", popup, type, location);
        }
    }

    /// <summary>It was closed. Nobody compares that yet.</summary>
    /// <inheritdoc cref="TrackOfferShown"/>
    public static void TrackIAPPopupClose(string popup, TYPE_POPUP type, string location) => TrackPopup("IAP_POPUP_CLOSE", popup, type, location);

    public static void TrackIAPClickBuy(string popup, TYPE_POPUP type, string product)
    {
        if (IsCounted)
        {
            PostTwice("IAP_CLICK_BUY", "IAP_CLICK_BUY_WHEN_EVENT_RACING_OPEN", Place.Reached, ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product));
        }
    }

    public static void TrackIAPClickBuySuccess(string popup, TYPE_POPUP type, string product, params ReadOnlySpan<(string Name, string Value)> more)
    {
        if (IsCounted)
        {
            PostTwice("IAP_BUY_RESULT_SUCCESS", "IAP_BUY_RESULT_SUCCESS_WHEN_EVENT_RACING_OPEN", Place.Reached, [.. more, ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product)]);
        }
    }

    /// <summary>Failures are told of everybody: they may be ours.</summary>
    public static void TrackIAPClickBuyFail(string popup, TYPE_POPUP type, string product, string reason) =>
        PostTwice("IAP_BUY_RESULT_FAIL", "IAP_BUY_RESULT_FAIL_WHEN_EVENT_RACING_OPEN", Place.Reached, ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product), ("Detail", reason));

    /// <summary>At which level something was bought.</summary>
    public static void TrackBuyIAPForLevel() => Send("BuyIAPLevel");

    private static void TrackPopup(string eventName, string popup, TYPE_POPUP type, string location) => Post(eventName, Place.Unsaid,
        ("PopupName", popup), ("Type", type.ToString()), ("Definition", location), ("Gym_Id", Words.Digits(GameSetting.IDHospital)));
}
