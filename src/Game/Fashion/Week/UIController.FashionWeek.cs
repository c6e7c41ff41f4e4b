namespace Lumaren.Game;

// The screens of the fashion week.
public sealed partial class UIController
{
    /// <summary>Shows the gifts of the week, or first what it is about.</summary>
    public void InitUIFashionWeek(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIFashionWeek", onLoaded, onHideCallBack: closed);

    /// <summary>Sells two packs, and gives one to whoever has both.</summary>
    public void InitUIFashionWeekIAP(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIFashionWeekIAP", onLoaded, onHideCallBack: closed);

    /// <summary>Sells emeralds.</summary>
    public void InitUIFashionWeekIAPEmerald(TYPE_POPUP typeShow, Action? onHideCallBack = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIFashionWeekIAPEmerald", popup => popup.typeShow = typeShow, onHideCallBack: onHideCallBack);
}
