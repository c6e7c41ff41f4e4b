namespace Lumaren.Game;

/// <summary>Base of the screens that others look for: one is open at a time.</summary>
public abstract class OneScreen<T> : PopWindowsBase where T : OneScreen<T>
{
    /// <summary>The one that opened last, until it is gone. The next may be open before that.</summary>
    public static T? Instance { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = (T)this;
    }

    protected override void OnDestroy()
    {
        Instance = Instance == this ? null : Instance;
        base.OnDestroy();
    }
}
