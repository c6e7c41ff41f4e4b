namespace Lumaren.Game;

// The screens of the mission of the week.
public sealed partial class UIController
{
    /// <summary>Shows the steps of the mission.</summary>
    public void InitUIEventWeekLy(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UIEventWeekLy", onHideCallBack: onHideCallBack);

    /// <summary>Explains what counts.</summary>
    public void InitUIEventWeekLyInfo() => OpenPopupWindows("Prefabs/UI/Map/UIEventWeeklyInfo");
}
