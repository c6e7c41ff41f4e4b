namespace Lumaren.Game;

// The screens of the season. One template serves all months: their pictures and words differ.
public sealed partial class UIController
{
    /// <summary>Shows the season's stairs.</summary>
    public void InitUISeasonPass(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UISeasonPass", onLoaded, onHideCallBack: closed);

    /// <summary>Tells what the new season is about, and leads there.</summary>
    public void InitUISSPIntro(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UISSPIntro", onLoaded, onHideCallBack: closed);

    /// <summary>Sells the gold pass.</summary>
    public void InitUISSPGoldPass(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UISSPGoldPass", onHideCallBack: onHideCallBack);

    /// <summary>Tells how one climbs.</summary>
    public void InitUISSPInfo() => OpenPopupWindows("Prefabs/UI/Map/UISSPInfo");

    /// <summary>Shows what the gold pass has opened.</summary>
    public void InitUIRewardSSP() => OpenPopupWindows("Prefabs/UI/Map/UIRewardSSP");

    /// <summary>Sells medals towards the end of a season.</summary>
    public void InitUISpeedUpPack(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UISpeedUpPack", onHideCallBack: onHideCallBack);
}
