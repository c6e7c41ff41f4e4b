namespace Lumaren.Game;

// Every screen by its name. Features open their screens only through these.
public sealed partial class UIController
{
    public void InitUIWarning(Action<WarningController>? onLoaded, Action? closed = null) => Open("Prefabs/UI/Map/UIWarning", onLoaded, closed);

    public void InitUIAreyouSure(
        Action<PopWindowsBase>? onLoaded = null, object? args = null, Action? onShowCallBack = null, Action? onHideCallBack = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIAreYouSure", onLoaded, args, onShowCallBack, onHideCallBack);

    public void InitUISetting(Action<SettingController>? onLoaded = null) => Open("Prefabs/UI/Map/UISetting", onLoaded);

    public void InitMailPopup() => OpenPopupWindows("Prefabs/UI/Social/UIMailbox");

    public void InitUILanguage(Action? onHideCallBack = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UILanguage", onHideCallBack: onHideCallBack);

    public void InitUILoginFB(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UILoginFB", onLoaded, onHideCallBack: closed);

    public void InitUIWarningFB() => OpenPopupWindows("Prefabs/UI/Map/UIWarningLogOut");

    public void InitUIInfoUser() => OpenPopupWindows("Prefabs/UI/Map/UIInfoUser");

    public void InitUIInfoGame(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UIInfoGame", onHideCallBack: onHideCallBack);

    public void InitUIAccountProgress() => OpenPopupWindows("Prefabs/UI/Social/UIAccountProgress");

    public void InitUIConfirmDelete() => OpenPopupWindows("Prefabs/UI/Social/UIConfirmDelete");

    public void InitUIAccountDeleted(string stays) =>
        Open<UIAccountDeleted>("Prefabs/UI/Social/UIAccountDeleted", popup => popup.Tell(stays));

    public void InitUnlockLevel() => OpenPopupWindows("Prefabs/UI/Map/UIUnlockLevel");

    public void InitUIComfirmCheat() => OpenPopupWindows("Prefabs/UI/Map/UIComfirmCheat");

    public void InitUIPrivacyPolicy() => OpenPopupWindows("Prefabs/UI/Map/UIPrivacyPolicy");

    public void InitUIQuitGame() => OpenPopupWindows("Prefabs/UI/Map/UIQuitGame");

    /// <summary>Rewards that are already the player's; the caller hands them over with <see cref="BoxRewardNomal.SetReward"/>.</summary>
    public void InitUIRewardNormal(Action<BoxRewardNomal>? onLoaded, Action? onHideCallBack) =>
        Open("Prefabs/UI/Map/UIRewardNormal", onLoaded, onHideCallBack);

    /// <summary>The same without a box; the caller hands them over with <see cref="IAPRewardController.SetReward"/>.</summary>
    public void InitUIIAPReward(Action<IAPRewardController>? onLoaded, Action? onHideCallBack = null) =>
        Open("Prefabs/UI/Map/UIIAPReward", onLoaded, onHideCallBack);

    /// <summary>Shows what the player has just been given, and lets it fly to the counters that it changes.</summary>
    /// <param name="rewards">What is the player's already.</param>
    /// <param name="closed">Called when he has seen it.</param>
    public void ShowRewards(IReadOnlyList<GameRewardItem> rewards, Action? closed = null) =>
        InitUIIAPReward(popup => popup.SetReward(rewards, isShowTxt: false), closed);

    public void InitUIWarningNoAds() => PlaceNotice("Prefabs/UI/Map/UIWarningAds");

    /// <summary>A box earned on the map: with keys, unless it is for smiles or for a level.</summary>
    public void InitRewardBoxDecor(
        IReadOnlyList<int> lstID, IReadOnlyList<int> lstReward, bool isSmile = false, bool isRewardLevel = false, Action? callBack = null) =>
        SyncMemory.Give(() => World.Place(Templates.Make("Prefabs/BoxReward")!, Object).Get<BoxReward2020>()!
            .SetData(GameRewardItem.Pair(lstID, lstReward), isSmile, isRewardLevel, callBack));

    /// <summary>The gift for the next star of the hospital.</summary>
    public void InitRewardBox(Action? callBack = null) =>
        SyncMemory.Give(() => World.Place(Templates.Make("Prefabs/UI/Map/UIRewardBox")!, Object).Get<UIRewardBox>()!.SetData(callBack));

    /// <summary>Tells the player what went wrong.</summary>
    public void ShowWarning(WARNING_TYPE type, Action? closed = null) => InitUIWarning(popup => popup.SetTextContent(type, 0), closed);
}
