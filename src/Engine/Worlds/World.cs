namespace Lumaren.Engine;

/// <summary>
/// The running game: all objects, and the order in which a frame happens. There is one at a time; a new one takes the
/// place of the last.
/// </summary>
public sealed partial class World : IDisposable
{
    private const int FramesInSecond = 60;

    /// <summary>So many frames can belong to one picture.</summary>
    private const int MostFrames = (int)(Clock.LongestPicture * FramesInSecond);

    /// <summary>Nobody notices when a picture takes so long.</summary>
    private const double QuickPicture = 1 / 30.0;

    private static World? s_current;

    private readonly List<Component> _toStart = [];
    private readonly CallList _frames = new(nameof(Component.OnFrame), static component => component.OnFrame());
    private readonly CallList _lateFrames = new(nameof(Component.OnLateFrame), static component => component.OnLateFrame());
    private double _usualPicture = QuickPicture;

    public World(WorldOptions? options = null)
    {
        Options = options ?? new WorldOptions();
        Clock = new Clock(Options.Date);
        Chance = new Chance(Options.Seed);
        s_current = this;
        Words.Begin(Options);
        Input.Arrived += Hear;
    }

    /// <summary>The running game.</summary>
    public static World Current => s_current ?? throw new InvalidOperationException("No game is running.");

    public static bool IsRunning => s_current is not null;

    /// <summary>The scenes of this game.</summary>
    public SceneBook Scenes { get; } = new();

    public WorldOptions Options { get; }

    internal Clock Clock { get; }

    internal Chance Chance { get; }

    internal RoutineRunner Routines { get; } = new();

    /// <summary>
    /// Lets the time between two pictures pass. Where they come slowly, several short frames belong to one: people act once a frame,
    /// and would be slower on a slow computer.
    /// </summary>
    public void Follow(double seconds)
    {
        // After a hiccup the game goes on where it was: most come with a new scene or screen, and nobody would see that open. Whoever
        // draws something along opens nothing, and his hand has not stood still.
        var seen = Math.Min(seconds > 2 * _usualPicture && !Input.PointerIsDown ? _usualPicture : seconds, Clock.LongestPicture);
        Clock.Miss(seconds - seen);
        _usualPicture = Math.Max(QuickPicture, Math.Max(seconds, _usualPicture / 2));
        var frames = Math.Max(1, (int)Math.Round(seen * FramesInSecond));
        for (var left = frames; left > 0; left--)
        {
            Step(seen / frames, left);
        }
    }

    /// <summary>Lets one frame pass. What it changes in the preferences is kept as a whole.</summary>
    /// <param name="seconds">How long it is.</param>
    /// <param name="left">Frames that share what the player has done, this one included.</param>
    public void Step(double seconds, int left = 1)
    {
        Options.Preferences.Collect();
        Clock.Advance(seconds);
        Sounds.Step(Clock.UnscaledDelta);
        Input.Deliver(left);
        Taps.Step();
        Scenes.OpenReady();
        StartNew();
        Physics.Step(Clock.GameDelta, Routines);
        _frames.Run();
        Tweens.Step();
        Routines.Step(Wait.Kind.Frame);
        StartNew();
        _lateFrames.Run();
        Routines.Step(Wait.Kind.EndOfFrame);
        RemoveLeaving();
        Options.Preferences.SaveCollected();
    }

    /// <summary>Ends the game: everything is disabled and destroyed.</summary>
    public void Dispose()
    {
        foreach (var root in _roots.ToArray())
        {
            root.Destroy();
        }
        RemoveLeaving();
        if (s_current == this)
        {
            s_current = null;
        }
    }

    internal void Enter(Component component)
    {
        if (!component.Started)
        {
            _toStart.Add(component);
        }
        Taps.Enter(component);
        Arrangements += component is Arranger ? 1 : 0;
        _frames.Add(component);
        _lateFrames.Add(component);
        if (component is Drawable drawable)
        {
            _drawables.Add(drawable);
        }
    }

    internal void Exit(Component component)
    {
        Taps.Exit(component);
        _frames.Remove(component);
        _lateFrames.Remove(component);
        if (component is Drawable drawable)
        {
            _drawables.Remove(drawable);
        }
    }

    private void StartNew()
    {
        for (var i = 0; i < _toStart.Count; i++)
        {
            var component = _toStart[i];
            if (component is { IsOn: true, Started: false })
            {
                component.Started = true;
                Guard.Call(component, nameof(Component.OnStart), static c => c.OnStart());
            }
        }
        _toStart.Clear();
    }
}
