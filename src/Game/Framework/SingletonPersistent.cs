namespace Lumaren.Game;

/// <summary>
/// Base of the long-lived managers: the first one of its kind stays for the whole run, later ones (the copies in a scene
/// that is opened again) remove themselves.
/// </summary>
public abstract class SingletonPersistent<T> : Component where T : SingletonPersistent<T>
{
    /// <summary>The manager. Where it may be missing, ask <see cref="IsInstanced"/> first.</summary>
    public static T Instance { get; set; } = null!;

    public static bool IsInstanced => Instance.Exists();

    protected override void OnCreate()
    {
        if (!IsInstanced)
        {
            Instance = (T)this;
        }
        else if (Instance != this)
        {
            Object.Destroy();
        }
        Object.Keep();
    }
}
