namespace Lumaren.Game;

// A sign that the game waits for something outside: a purchase, the server.
public sealed partial class UIController
{
    private static SceneObject? loading;

    /// <summary>The sign is there: what the player has asked for may open at any moment.</summary>
    public static bool IsWaiting => loading.Exists() && loading.Active;

    /// <summary>Shows the sign until <see cref="DestroyLoading"/>, or for so many seconds at most.</summary>
    public void InitUILoading(float time)
    {
        DestroyLoading();
        loading = World.Place(Templates.Make("Prefabs/LoadIAP")!, Object);
        loading.Get<LoadSocial>()!.SefDestroyLoad(time);
    }

    public static void DestroyLoading()
    {
        if (loading.Exists())
        {
            loading.Destroy();
        }
    }
}
