namespace Lumaren.Game;

// The screen of the pharmacy.
public sealed partial class UIController
{
    /// <summary>Tells how the pharmacy will go.</summary>
    public void InitEventPhamarcy(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UIPhamarcy", onHideCallBack: onHideCallBack);
}
