namespace Lumaren.Game;

// The screens of the mission of the week.
public sealed partial class UIController
{
    /// <summary>Shows the steps of the mission.</summary>
    public void InitUIEventWeekLy(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventWeekLy", onLoaded, onHideCallBack: closed);

    /// <summary>Explains what counts.</summary>
    public void InitUIEventWeekLyInfo() => OpenPopupWindows("Prefabs/UI/Map/UIEventWeeklyInfo");
}
