namespace Lumaren.Game;

public sealed partial class UIController
{
    /// <summary>Opens the village shop.</summary>
    /// <param name="location">From where, for the reports.</param>
    /// <param name="show">Chooses what it shows first; without it, the offers and gems.</param>
    /// <param name="onHideCallBack">Called when it has closed.</param>
    public void InitUIStore(string location, Action<StoreController>? show = null, Action? onHideCallBack = null)
    {
        Open("Prefabs/UI/Map/UIStore", show, onHideCallBack);
        Analytics.TrackOfferShown("STORE_FULL", TYPE_POPUP.CLICK_OPEN, location);
        Deeds.ShopOpened();
    }
}
