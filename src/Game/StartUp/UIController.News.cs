namespace Lumaren.Game;

// What a new version says, and what it asks.
public sealed partial class UIController
{
    /// <summary>Thanks whoever has installed a new version.</summary>
    public void InitThankUpdate(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows(GameSetting.ControlThanksfor == 1 ? "Prefabs/UI/Map/UIThankUpdateNewHos" : "Prefabs/UI/Map/UIThankUpdate", onLoaded, onHideCallBack: closed);

    /// <summary>Asks how the player likes the game.</summary>
    public void InitUIRate(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UIRate", onLoaded, onHideCallBack: closed);
}
