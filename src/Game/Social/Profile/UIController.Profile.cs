namespace Lumaren.Game;

// The screens of the player's profile.
public sealed partial class UIController
{
    /// <summary>Lets the player choose a face and a frame.</summary>
    /// <param name="closed">Called when it has closed, for whatever reason.</param>
    public void InitUIEditProfile(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Map/UIEditProfile", onHideCallBack: closed);

    /// <summary>Lets the player write another name.</summary>
    /// <param name="closed">Called when it has closed, with a new name or without.</param>
    public void InitUIUIEditName(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Map/UIEditName", onHideCallBack: closed);

    /// <summary>Announces a face that was won with a level.</summary>
    public void InitUINewAvatar(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) => OpenPopupWindows("Prefabs/UI/Map/UINewAvatar", onLoaded, onHideCallBack: closed);
}
