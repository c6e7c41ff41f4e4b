namespace Lumaren.Game;

// The screens of the race.
public sealed partial class UIController
{
    /// <summary>Shows who is where.</summary>
    public void InitUIEventRacing(Action? onHideCallBack = null) => OpenPopupWindows("Prefabs/UI/Map/UIEventRacing", onHideCallBack: onHideCallBack);

    /// <summary>Tells how a race goes.</summary>
    public void InitUIEventRacingInfo() => OpenPopupWindows("Prefabs/UI/Map/UIEventRacingInfo");

    /// <summary>Reminds of the points that would be lost with the level.</summary>
    /// <param name="giveUp">Called when the player leaves all the same.</param>
    public void InitUIWarningEventRacing(Action giveUp) => Open<EventRacingWarning>("Prefabs/UI/Map/UIWarningEventRacing", popup => popup.GiveUp = giveUp);
}
