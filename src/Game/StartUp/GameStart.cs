namespace Lumaren.Game;

/// <summary>Puts into the world what lives as long as the game: tables, progress, sound.</summary>
public static class GameStart
{
    public static void PlaceManagers()
    {
        Place(new DataManager());
        Place(new GameConfigManager());
        Place(new AudioManager());
        ConnectDB.LoadBoostData();
    }

    private static void Place(Component manager) => World.Place(new SceneObject(manager.GetType().Name) { manager });
}
