/*
 * Puts the sledge together from pictures and two figures and switches between its three states.
 * Drive, Stand and Crash go through Play, which sets the clip of the sledge and the pose of the
 * nurse together. Lean and the Show methods lay a curve, a shield or a person over whichever state
 * is on. Whole and Wake are separate objects, so the tilt of one is not built into the other. Wake
 * makes a new object around the same two particle fields on each read, so read it once and keep
 * the result.
 */
namespace Lumaren.Game;

/// <summary>How the ambulance sledge looks: it hums while it waits, flies over the snow, and stops short when it hits something.</summary>
internal sealed class RunnerSledge
{
    /// <summary>
    /// The three names are the keys by which Play finds the clips given to animCar.
    /// </summary>
    private const string Drives = "action";
    private const string Waits = "action-idle";
    private const string Crashed = "idle2";

    private readonly ClipPlayer animCar = new(Driving(), Waiting(), Crashing());
    private readonly Figure _nurse = new("people", "nurse");
    private readonly Figure _passenger = new("people", "grandpa");
    private readonly SceneObject _driver;
    private readonly SceneObject _seat;
    private readonly SceneObject _shield = Piece("runner/shield", "Shield");
    /// <summary>
    /// Loops until Play stops it, whereas the fan ends by itself after its Duration.
    /// </summary>
    private readonly Particles _snow = Snow(rate: 14, (0.35f, 0.7f), speed: (180, 380), direction: (150, 185), loops: true);

    /// <summary>In a curve the runners cut into the snow.</summary>
    private readonly Particles _fan = Snow(rate: 60, (0.3f, 0.55f), speed: (160, 420), direction: (100, 175), loops: false);

    public RunnerSledge()
    {
        NurseFashions.LoadIndexSkin(_nurse);
        _driver = new SceneObject("Driver") { _nurse }.At(-0.16f, 0.66f);
        // He looks over her shoulder.
        _seat = new SceneObject("Passenger") { _passenger }.At(-0.86f, 0.46f);
        // The negative x mirrors him, and 0.9 makes him a little smaller than the nurse.
        _seat.LocalScale = new(-0.9f, 0.9f);
        // The order of the children is the order of depth: back, passenger, driver, wheel, front,
        // shield. The clips find the pieces by name, so renaming "Front", "Back", "Driver",
        // "Light" or "Pennant" here means changing the tracks below as well.
        Whole = new SceneObject("Look")
        {
            animCar,
            new Canvas { Order = RunnerRoad.Order, Stands = true },
            Piece("runner/pennant", "Pennant").At(-1.14f, 1.42f),
            Piece("runner/sledge-back", "Back"),
            Piece("runner/lamp", "Lamp").At(-1.12f, 1.76f),
            Piece("runner/lamp-lit", "Light").At(-1.12f, 1.76f),
            _seat.Later(),
            _driver,
            Piece("runner/wheel", "Wheel").At(0.34f, 0.92f),
            Piece("runner/sledge", "Front"),
            _shield.Later(),
        };
    }

    /// <summary>All of it, standing on the snow at 0,0.</summary>
    public SceneObject Whole { get; }

    /// <summary>What it leaves behind: its track, and the snow that it throws up.</summary>
    public SceneObject Wake => new("Wake")
    {
        new RunnerTrack(), new SceneObject("Snow") { _snow }.At(-1.2f, 0.1f), new SceneObject("Fan") { _fan }.At(0.1f, 0.06f),
    };

    public void Drive()
    {
        // Has to come before the snow starts, because Play stops the snow for every state.
        Play(Drives, "drive");
        _snow.Play();
    }

    /// <summary>
    /// Keeps the nurse in her driving pose; only the calmer clip and the missing snow tell it from
    /// Drive.
    /// </summary>
    public void Stand() => Play(Waits, "drive");

    public void Crash()
    {
        // The clip loops, so the crashed look lasts until Drive or Stand is called.
        Play(Crashed, "crash");
        Whole.ShakePlace(0.12f, 0.4f);
    }

    /// <summary>It leans into the curve towards another lane.</summary>
    public void Lean(bool isUp, float time)
    {
        // A lean still under way is dropped first, or two sequences would turn the sledge at once.
        // The new one ends at angle 0 wherever it began: with a time of 0.3 it tilts to 7 or -7
        // degrees in 0.15 seconds and rights itself in another 0.15.
        Whole.StopTweens();
        new Sequence(Whole).Append(Whole.RotateTo(isUp ? 7 : -7, time / 2)).Append(Whole.RotateTo(0, time / 2));
        _fan.Play();
    }

    public void ShowShield(bool isUp) => _shield.Active = isUp;

    /// <summary>The nurse sits at the wheel, or is out to fetch somebody.</summary>
    public void ShowDriver(bool isThere) => _driver.Active = isThere;

    /// <summary>Somebody sits behind her; nobody without a skin.</summary>
    public void ShowPassenger(string? skin)
    {
        // Null only hides the seat; skin, pose and mood are set again each time somebody sits
        // down.
        _seat.Active = skin is not null;
        if (skin is not null)
        {
            _passenger.Wear(skin);
            _passenger.Play(0, "Sit1");
            _passenger.Show("mood", "mood-cheer");
        }
    }

    /// <summary>
    /// Clip and pose change in one place so that sledge and nurse cannot get out of step.
    /// </summary>
    private void Play(string clip, string pose)
    {
        animCar.Play(clip);
        _nurse.Play(0, pose);
        _snow.Stop();
    }

    /// <summary>
    /// Auto is off, so nothing flies before Play is called. Looping snow leaves from a single
    /// point, the fan from a line of 160, and both are drawn one step above the sledge.
    /// </summary>
    private static Particles Snow(float rate, Between life, Between speed, Between direction, bool loops) => new("runner/puff")
    {
        Auto = false,
        Loops = loops,
        Duration = 0.25f,
        Rate = rate,
        Life = life,
        Shape = ParticleShape.Line(loops ? 0 : 160),
        Speed = speed,
        Direction = direction,
        Size = (0.4f, 0.8f),
        Sizes = [0.4f, 1, 0.8f],
        Colours = [Colour.White, Colour.White, Colour.White.WithOpacity(0)],
        Order = RunnerRoad.Order + 1,
    };

    private static SceneObject Piece(string picture, string name) => new(name) { new Sprite(Pictures.Get(picture)) };

    /// <summary>
    /// Each key gives the time, then x and y. The tracks end at 0.48 on the values they began with,
    /// so the loop closes without a jump; the driver peaks at 0.16, a little after the sledge at
    /// 0.12.
    /// </summary>
    private static Clip Driving() => Common(new Clip(Drives) { Loops = true }, lively: 1)
        .Move("Front", (0, 0, 0), (0.12f, 0, 0.025f), (0.24f, 0, 0), (0.36f, 0, 0.015f), (0.48f, 0, 0))
        .Move("Back", (0, 0, 0), (0.12f, 0, 0.025f), (0.24f, 0, 0), (0.36f, 0, 0.015f), (0.48f, 0, 0))
        .Move("Driver", (0, 0, 0), (0.16f, 0, 0.05f), (0.28f, 0, 0), (0.4f, 0, 0.03f), (0.48f, 0, 0));

    /// <summary>
    /// The same 0.48 second loop with far smaller moves: the driver rises 0.015 instead of 0.05,
    /// and the pennant starts at 4 * 0.4 = 1.6 degrees.
    /// </summary>
    private static Clip Waiting() => Common(new Clip(Waits) { Loops = true }, lively: 0.4f)
        .Move("Front", (0, 0, 0), (0.24f, 0, 0.008f), (0.48f, 0, 0))
        .Move("Back", (0, 0, 0), (0.24f, 0, 0.008f), (0.48f, 0, 0))
        .Move("Driver", (0, 0, 0), (0.24f, 0, 0.015f), (0.48f, 0, 0));

    /// <summary>The lamp flashes by turns, and the pennant flutters.</summary>
    private static Clip Common(Clip clip, float lively) => clip
        .Switch("Light", (0, true), (0.24f, false), (0.48f, false))
        .Turn("Pennant", (0, 4 * lively), (0.12f, -6 * lively), (0.24f, 5 * lively), (0.36f, -4 * lively), (0.48f, 4 * lively))
        .Turn("Driver", (0, 0), (0.48f, 0));

    /// <summary>
    /// Has its own tracks instead of those in Common: the lamp stays dark, and driver and pennant
    /// hang tilted, swaying slowly over one second. The level "Driver" track in Common sets her
    /// upright again when another clip follows.
    /// </summary>
    private static Clip Crashing() => new Clip(Crashed) { Loops = true }
        .Switch("Light", (0, false))
        .Turn("Driver", (0, -8), (0.5f, -4), (1, -8))
        .Turn("Pennant", (0, -30), (0.5f, -26), (1, -30));
}
