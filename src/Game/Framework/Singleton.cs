namespace Lumaren.Game;

/// <summary>Base of scene controllers that are looked up when they are first asked for, and made if there is none.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly Lock m_Lock = new();
    private static bool m_ShuttingDown;
    private static T? m_Instance;

    /// <summary>The controller of the present scene; nothing once the game is closing.</summary>
    public static T? Instance
    {
        get
        {
            if (m_ShuttingDown)
            {
                Log.Warning($"[Singleton] Instance '{typeof(T).FullName}' already destroyed. Returning null.");
                return null;
            }
            lock (m_Lock)
            {
                if (!m_Instance.Exists())
                {
                    m_Instance = World.Find<T>() ?? Make();
                }
                return m_Instance;
            }
        }
    }

    protected override void OnQuit() => m_ShuttingDown = true;

    private static T Make()
    {
        var made = new T();
        World.Place(new SceneObject($"{typeof(T).FullName} (Singleton)") { made }).Keep();
        return made;
    }
}
