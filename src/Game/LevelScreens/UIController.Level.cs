namespace Lumaren.Game;

// What is seen while a level is played.
public sealed partial class UIController
{
    /// <summary>Shows goals, clock and boosts around the ward, unless they are there.</summary>
    public void InitUIGameplay()
    {
        if (!UIGameplay.Instance.Exists())
        {
            World.Place(Templates.Make("Prefabs/UI/Gameplay/UIGameplay")!, Object);
        }
    }

    /// <summary>Tells what the loaded level is about, and begins it.</summary>
    public void InitUIGoal() => OpenPopupWindows("Prefabs/UI/Gameplay/UIGoal");

    /// <summary>Says what holds the player up.</summary>
    public void InitUINotificationGamePlay() =>
        World.Place(Templates.Make("Prefabs/UI/Gameplay/UINotificationGamePlay")!, Object);
}
