namespace Lumaren.Game;

// The screen of the pharmacy.
public sealed partial class UIController
{
    /// <summary>Tells how the pharmacy will go.</summary>
    public void InitEventPhamarcy(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIPhamarcy", onLoaded, onHideCallBack: closed);
}
