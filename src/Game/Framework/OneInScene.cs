namespace Lumaren.Game;

/// <summary>Base of what a scene has only one of, and others look for.</summary>
public abstract class OneInScene<T> : Component where T : OneInScene<T>
{
    /// <summary>The one of the scene that was opened last, until it is gone.</summary>
    public static T? Instance { get; private set; }

    protected override void OnCreate() => Instance = (T)this;

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;
}
