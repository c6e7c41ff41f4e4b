namespace Lumaren.Game;

/// <summary>
/// A whole game without a window: storage, clock and chance of its own, nothing left over from the one before. Tests and the
/// balancing tool tap what a player would tap and let time pass.
/// </summary>
public sealed class HeadlessGame : IDisposable
{
    private const double Frame = 1 / 60.0;

    private HeadlessGame(World world) => World = world;

    public World World { get; }

    /// <summary>Starts a game; progress begins empty unless a store is handed in.</summary>
    public static HeadlessGame Start(int seed = 1, PreferenceStore? progress = null, Func<DateTimeOffset>? date = null)
    {
        StaticState.Reset();
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var world = new World(new WorldOptions
        {
            Seed = seed,
            Strict = true,
            Date = date,
            DataFolder = folder,
            Preferences = progress ?? new PreferenceStore(),
        });
        GameStart.PlaceManagers();
        return new HeadlessGame(world);
    }

    /// <summary>Lets time pass, a sixtieth of a second a frame.</summary>
    public void Run(double seconds)
    {
        for (var frames = Math.Max(1, (int)Math.Round(seconds / Frame)); frames > 0; frames--)
        {
            World.Step(Frame);
        }
    }

    /// <summary>
    /// Taps the middle of the button, or whatever can be tapped, that has this name; the latest one if there are several. As in
    /// life, something that lies above it gets the tap.
    /// </summary>
    public void Tap(string name) => TapAt(PlaceOf(name));

    /// <summary>The middle of a button in pixels of the window.</summary>
    public Vector2 PlaceOf(string name)
    {
        var target = World.Roots.SelectMany(static root => root.FindAll<TapTarget>()).LastOrDefault(each => each.IsOn && each.Object.Name == name)
            ?? throw new InvalidOperationException($"There is nothing named \"{name}\" to tap.");
        return World.Camera.ToWindow(target.Object.Position);
    }

    /// <summary>Taps a point of the window.</summary>
    public void TapAt(Vector2 pixel)
    {
        World.Input.Post(new PointerEvent(PointerAction.Press, pixel));
        World.Input.Post(new PointerEvent(PointerAction.Release, pixel));
        World.Step(Frame);
    }

    public void Press(Key key)
    {
        World.Input.Post(new KeyEvent(key));
        World.Step(Frame);
    }

    public void Dispose()
    {
        var folder = World.Options.DataFolder;
        World.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
