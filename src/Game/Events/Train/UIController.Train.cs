namespace Lumaren.Game;

// The screen of the treasure train.
public sealed partial class UIController
{
    /// <summary>Shows all chests of the train.</summary>
    public void InitUIEventEndless(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventEndLessTrain", onLoaded, onHideCallBack: closed);
}
