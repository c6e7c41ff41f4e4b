namespace Lumaren.Game;

// The screens of the emergency rush.
public sealed partial class UIController
{
    /// <summary>Lets the player join, and shows who is where.</summary>
    public void InitUIEventEmergencyRush(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventEmergencyRush", onLoaded, onHideCallBack: closed);

    /// <summary>Tells how a rush goes.</summary>
    public void InitUIEventEmergencyRushInfo() => OpenPopupWindows("Prefabs/UI/Map/UIEventEmergencyRushlInfo");

    /// <summary>Tells from when on the player can take part.</summary>
    public void InitUIEventEmergencyRushWarning(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventEmergencyRushWarning", onLoaded, onHideCallBack: closed);
}
