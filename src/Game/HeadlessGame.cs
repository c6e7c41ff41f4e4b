namespace Lumaren.Game;

/// <summary>
/// A whole game without a window: storage, clock and chance of its own, nothing left over from the one before. Tests and the
/// balancing tool tap what a player would tap and let time pass.
/// </summary>
public sealed class HeadlessGame : IDisposable
{
    private const double Frame = 1 / 60.0;

    private readonly string? _ownFolder;

    private HeadlessGame(World world, string? ownFolder) => (World, _ownFolder) = (world, ownFolder);

    public World World { get; }

    /// <summary>Starts a game; progress begins empty unless a store is handed in.</summary>
    /// <param name="seed">The same seed and the same taps give the same game.</param>
    /// <param name="progress">What the player has reached.</param>
    /// <param name="date">Date and time of day.</param>
    /// <param name="folder">The player's folder; without it, one that is gone with the game.</param>
    /// <param name="isNewcomer">The player has had no lessons yet.</param>
    /// <param name="locale">What the player's system speaks, and where it is: "de-CH".</param>
    public static HeadlessGame Start(
        int seed = 1, PreferenceStore? progress = null, Func<DateTimeOffset>? date = null, string? folder = null, bool isNewcomer = false, string locale = "")
    {
        StaticState.Reset();
        var ownFolder = folder is null ? Directory.CreateTempSubdirectory("lumaren-").FullName : null;
        var world = new World(new WorldOptions
        {
            Seed = seed,
            Locale = locale,
            Strict = true,
            Date = date,
            DataFolder = folder ?? ownFolder!,
            Preferences = progress ?? new PreferenceStore(),
        });
        GameStart.PlaceManagers();
        if (!isNewcomer)
        {
            TutorialManage.LearnAll();
        }
        return new HeadlessGame(world, ownFolder);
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

    /// <summary>Writes letter by letter, behind what is there.</summary>
    public void Write(string text)
    {
        foreach (var letter in text)
        {
            World.Input.Post(new TextEvent(letter.ToString()));
            World.Step(Frame);
        }
    }

    public void Press(Key key)
    {
        World.Input.Post(new KeyEvent(key));
        World.Step(Frame);
    }

    public void Dispose()
    {
        World.Dispose();
        if (_ownFolder is not null)
        {
            Directory.Delete(_ownFolder, recursive: true);
        }
    }
}
