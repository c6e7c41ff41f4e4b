namespace Lumaren.Game;

// The screens of the race.
public sealed partial class UIController
{
    /// <summary>Shows who is where.</summary>
    public void InitUIEventRacing(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventRacing", onLoaded, onHideCallBack: closed);

    /// <summary>Announces a race, and lets the player join.</summary>
    public void InitUIEventRacingIntro(Action? closed = null, Action<PopWindowsBase>? onLoaded = null) =>
        OpenPopupWindows("Prefabs/UI/Map/UIEventRacingIntro", onLoaded, onHideCallBack: closed);

    /// <summary>Tells how a race goes.</summary>
    public void InitUIEventRacingInfo() => OpenPopupWindows("Prefabs/UI/Map/UIEventRacingInfo");

    /// <summary>Reminds of the points that would be lost with the level.</summary>
    /// <param name="giveUp">Called when the player leaves all the same.</param>
    public void InitUIWarningEventRacing(Action giveUp) => Open<EventRacingWarning>("Prefabs/UI/Map/UIWarningEventRacing", popup => popup.GiveUp = giveUp);
}
