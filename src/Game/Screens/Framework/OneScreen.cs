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

    /// <summary>For screens that pay or count when they open: where one is open already, this one goes before it does either.</summary>
    protected bool GivesWay()
    {
        if (!Instance.Exists())
        {
            return false;
        }
        Object.Destroy();
        return true;
    }

    protected override void OnDestroy()
    {
        Instance = Instance == this ? null : Instance;
        base.OnDestroy();
    }
}
