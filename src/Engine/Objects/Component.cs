namespace Lumaren.Engine;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. The engine calls its steps in this order: create and enable
/// (both before the making call returns), start (before the first frame), frame and late frame again and again,
/// disable, destroy.
/// </summary>
public abstract class Component
{
    private SceneObject? _object;
    private bool _enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} is on no object yet.");

    /// <summary>Switched off, a component gets no frames and its routines end.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
            {
                return;
            }
            _enabled = value;
            if (_object is { IsLive: true, ActiveInScene: true })
            {
                Life.Apply(this);
            }
        }
    }

    /// <summary>On, on an object that is on, in the running scene.</summary>
    public bool IsOn => State == LifeState.On;

    internal SceneObject? Carrier => _object;

    internal LifeState State { get; set; }

    internal bool Started { get; set; }

    internal void CarryBy(SceneObject carrier)
    {
        if (_object is not null)
        {
            throw new InvalidOperationException($"{GetType().Name} is already on {_object.Name}.");
        }
        _object = carrier;
    }

    /// <summary>Starts a routine: its first step runs now, the next ones at most once a frame.</summary>
    public Routine Run(IEnumerator<Wait> steps) => World.Current.Routines.Start(this, steps, null);

    /// <summary>Calls <paramref name="action"/> once, after some game time. It can be called off by its name.</summary>
    public Routine CallLater(string name, float seconds, Action action) =>
        World.Current.Routines.Start(this, Later(seconds, action), name);

    /// <summary>Calls off every delayed call of this name.</summary>
    public void CancelCall(string name) => World.Current.Routines.StopNamed(this, name);

    /// <summary>Ends all routines of this component for good.</summary>
    public void StopRoutines() => World.Current.Routines.StopAll(this);

    private static IEnumerator<Wait> Later(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    /// <summary>Runs once, when the object is first switched on in a scene.</summary>
    protected internal virtual void OnCreate() { }

    /// <summary>Runs each time the component is switched on.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Runs once, before the first frame.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Runs every frame.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>Runs every frame, after all routines and motions had their turn.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Runs each time the component is switched off.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>Runs once, at the end of the frame in which the object was destroyed.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>The player left the window (true) or came back to it (false).</summary>
    protected internal virtual void OnPause(bool paused) { }

    /// <summary>The player closes the game.</summary>
    protected internal virtual void OnQuit() { }
}
