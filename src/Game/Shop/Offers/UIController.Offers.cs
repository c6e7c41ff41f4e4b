namespace Lumaren.Game;

// The screens of all offers.
public sealed partial class UIController
{
    /// <summary>A pack for each new hospital.</summary>
    public void InitUIStarterPack(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIStarterPack", onLoaded, onHideCallBack: closed);

    /// <summary>Follows the starter pack.</summary>
    public void InitUINewBeginning(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UINewBeginning", onLoaded, onHideCallBack: closed);

    /// <summary>The pack that comes back after a break.</summary>
    public void InitUISpecialOffer(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UISpecialOffer", onLoaded, onHideCallBack: closed);

    /// <summary>Cheers up after some lost levels.</summary>
    public void InitUIDontGiveUp(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIDontGiveUp", onLoaded, onHideCallBack: closed);

    /// <summary>Cheers up whoever has coins and loses all the same.</summary>
    public void InitUINeverGiveUp(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UINeverGiveUp", onLoaded, onHideCallBack: closed);

    /// <summary>Packs in steps, for whoever has never bought anything.</summary>
    public void InitUIGreatDeals(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIGreatDeals", onLoaded, onHideCallBack: closed);

    /// <summary>One of several packs.</summary>
    public void InitUIPickOneOffer(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIPickOneOffer", onLoaded, onHideCallBack: closed);

    /// <summary>Ends the ads between levels.</summary>
    public void InitUINoAds(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UINoAds", onLoaded, onHideCallBack: closed);

    /// <summary>The packs of the lantern festival.</summary>
    public void InitUIBlackFriday(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIBlackFriday", onLoaded, onHideCallBack: closed);

    /// <summary>The packs of the gingerbread fair.</summary>
    public void InitUICyberMonday(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UICyberMonday", onLoaded, onHideCallBack: closed);

    /// <summary>The packs of the first summer days.</summary>
    public void InitUISummerKickoffPack(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UISummerKickoffPack", onLoaded, onHideCallBack: closed);

    /// <summary>Gems that were saved on the way.</summary>
    public void InitUIPiggyBank(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIPiggyBank", onLoaded, onHideCallBack: closed);

    /// <summary>Tells how the piggy bank is fed.</summary>
    public void InitUIPiggyBankInfo() => OpenPopupWindows("Prefabs/UI/Map/UIPiggyBankInfo");

    /// <summary>Offers free gems for an ad.</summary>
    public void InitUIWantMoreGem() => OpenPopupWindows("Prefabs/UI/Map/WantMoreCoinGem");

    /// <summary>Tells what a boost does.</summary>
    public void InitUIInforBoost(BoostItemData boost) => Open<InforBoost>("Prefabs/UI/Gameplay/UIInforBoost", popup => popup.SetData(boost));
}
