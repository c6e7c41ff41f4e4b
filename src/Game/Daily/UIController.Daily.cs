namespace Lumaren.Game;

// The screens of daily gifts and tasks.
public sealed partial class UIController
{
    /// <summary>The calendar of gifts.</summary>
    public void InitUIDailyBonus(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIDailyBonus", onLoaded, onHideCallBack: closed);

    /// <summary>The gifts of the day.</summary>
    public void InitUIDailyReward(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIDailyReward", onLoaded, onHideCallBack: closed);

    /// <summary>The same as a ladder, for players who live on ads.</summary>
    public void InitUIDailyAds(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/DailyAds", onLoaded, onHideCallBack: closed);

    /// <summary>A surprise after some levels.</summary>
    public void InitUIMysteriousGift(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIMysteriousGift", onLoaded, onHideCallBack: closed);

    /// <summary>Gifts for whoever was away for days.</summary>
    public void InitUIRewardWelcomeBack(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIWelcomeBackNew", onLoaded, onHideCallBack: closed);

    /// <summary>What is in a lucky box of the village.</summary>
    public void InitUIAdsRandom() => OpenPopupWindows("Prefabs/UI/Map/UIAdsRandom");

    /// <summary>Tells where lucky boxes come from.</summary>
    public void InitUIInfoAdsMap() => OpenPopupWindows("Prefabs/UI/Map/UIInfoAdsMap");

    /// <summary>The quest for players who came back.</summary>
    public void InitUIWelcomeBack() => OpenPopupWindows("Prefabs/WelcomeBack/UIWelcomeBack");

    /// <summary>The tasks of the day.</summary>
    public void InitUIHappiness(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIHappiness", onLoaded, onHideCallBack: closed);
}
