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
            Post("IAP_POPUP_SHOW", Place.Unsaid,
                ("PopupName", popup), ("Type", type.ToString()), ("Definition", location), ("Gym_Id", Words.Digits(GameSetting.IDHospital)));
        }
    }

    public static void TrackIAPClickBuy(string popup, TYPE_POPUP type, string product)
    {
        if (IsCounted)
        {
            Send("IAP_CLICK_BUY", ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product));
        }
    }

    public static void TrackIAPClickBuySuccess(string popup, TYPE_POPUP type, string product, params ReadOnlySpan<(string Name, string Value)> more)
    {
        if (IsCounted)
        {
            Send("IAP_BUY_RESULT_SUCCESS", [.. more, ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product)]);
        }
    }

    /// <summary>Failures are told of everybody: they may be ours.</summary>
    public static void TrackIAPClickBuyFail(string popup, TYPE_POPUP type, string product, string reason) =>
        Send("IAP_BUY_RESULT_FAIL", ("PopupName", popup), ("Type", type.ToString()), ("ProductId", product), ("Detail", reason));

    /// <summary>At which level something was bought.</summary>
    public static void TrackBuyIAPForLevel() => Send("BuyIAPLevel");
}
