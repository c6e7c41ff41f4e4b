/*
 * Builds and runs the finish of the runner's road: the gate, cheering guests, the waiting patient
 * and the nurse who fetches him. Make assembles it out of sight, and the game controller calls
 * Appear shortly before the run's time is up. From then on OnFrame moves it left at the speed of
 * the items until its zone meets the sledge. CusMinigameRun.Arrive then halts the road, calls
 * Celebrate and runs Fetch. Hide returns it to its start, so the same object serves the next run.
 */
namespace Lumaren.Game;

/// <summary>The gate at the end of the road, in which somebody waits for the ambulance.</summary>
public sealed class ItemEndGame : Component
{
    /// <summary>The sledge brakes before it gets there.</summary>
    private const float Before = 4.2f;

    /// <summary>The gate stands beyond the road.</summary>
    private const float Bank = 2.05f;

    /// <summary>All of it is seen when the camera has come near.</summary>
    private const float GateSize = 0.66f;

    private static readonly Vector2 s_start = new(RunnerRoad.Beginning, -2.77f);
    private static readonly string[] s_patients = ["grandpa", "child", "lady", "teen", "granny", "postwoman", "woodcutter", "schoolgirl"];

    /// <summary>Where others stand and cheer, from the middle of the gate.</summary>
    private static readonly Vector2[] s_places = [new(-1.35f, 0), new(1.2f, 0), new(1.85f, 0.06f)];

    /// <summary>The top of the posts on which balloons hang, in art pixels.</summary>
    private static readonly Vector2 s_balloons = new(330, 222);
    private static readonly Vector2 s_confetti = new(0, Bank + 2.2f);

    /// <summary>
    /// The zone is a thin strip 4.2 units left of the gate, so the run ends while the gate is still
    /// that far off. Gravity is 0, which leaves the movement to the speed set in OnFrame.
    /// </summary>
    private readonly Body _body = new(Outline.Box(0.4f, 6, new(-Before, 0))) { IsZone = true, Falls = true, Gravity = 0, StaysUpright = true };
    private readonly Figure cus = new("people", s_patients[0]) { Order = RunnerRoad.Order, Stands = true };
    private readonly Figure _nurse = new("people", "nurse") { Order = RunnerRoad.Order, Stands = true };
    private readonly Figure[] _guests = [.. s_places.Select(static _ => new Figure("people", s_patients[0]) { Order = RunnerRoad.Order, Stands = true })];
    private readonly SceneObject _walker;
    /// <summary>
    /// Chosen in Appear and kept, so that Fetch seats the same person in the sledge who stood at
    /// the gate.
    /// </summary>
    private string _skin = s_patients[0];

    private ItemEndGame() => _walker = new SceneObject("Nurse") { _nurse };

    private static MiniGameRunController Game => MiniGameRunController.Instance!;

    public static SceneObject Make()
    {
        var finish = new ItemEndGame();
        var gate = new SceneObject("Gate")
        {
            Piece("runner/gate-back", RunnerRoad.Order - 2),
            Side(1),
            Side(-1),
            new SceneObject("Patient") { finish.cus },
            Piece("runner/gate", RunnerRoad.Order - 1),
        };
        foreach (var (guest, place) in finish._guests.Zip(s_places))
        {
            gate.Add(new SceneObject("Guest") { guest }.At(place));
        }
        // Places inside are relative to s_start, which is why its Y is subtracted to get the line
        // to the middle of the road.
        return new SceneObject("Finish")
        {
            finish,
            finish._body,
            new SceneObject("Line") { new Sprite(Pictures.Get("runner/finish-line")) { Order = RunnerRoad.Order - 2 } }.At(0, RunnerRoad.Middle - s_start.Y),
            gate.At(0, Bank),
            finish._walker.Later(),
        }.At(s_start).Later();
    }

    /// <summary>It comes into sight.</summary>
    public void Appear()
    {
        var first = Chance.Range(0, s_patients.Length);
        _skin = s_patients[first];
        cus.Wear(_skin);
        cus.Play(0, "Happy");
        // Guests take the skins that follow the patient's, wrapping at the end. If first is 6,
        // they wear 7, 0 and 1, so with eight skins and three guests nobody appears twice. Their
        // speeds are 0.85, 0.97 and 1.09.
        for (var i = 0; i < _guests.Length; i++)
        {
            _guests[i].Wear(s_patients[(first + 1 + i) % s_patients.Length]);
            // Nobody jumps in step.
            _guests[i].Play(0, "Happy", speed: 0.85f + 0.12f * i);
        }
        // Fetch hid the patient at the end of the last run.
        cus.Object.Active = true;
        Object.Active = true;
    }

    public void Hide()
    {
        Object.Active = false;
        Object.LocalPosition = s_start;
    }

    public void Celebrate() => EffectController.Instance.InsEffect(RunnerEffects.Confetti(), Object.Position + s_confetti, timeDestroy: 4);

    /// <summary>The nurse gets out and brings the patient to the sledge.</summary>
    public IEnumerator<Wait> Fetch(CusMinigameRun sledge)
    {
        const float Walk = 0.8f;
        // Both points are read once, so sledge and gate must stand still by now. Arrive sees to
        // that by setting speedItem to 0 and waiting for the sledge to stop.
        var (door, gate) = (sledge.Object.Position + new Vector2(0.2f, 0.1f), cus.Object.Position - new Vector2(0.7f, 0.2f));
        AudioManager.Car_open_door();
        sledge.ShowDriver(false);
        NurseFashions.LoadIndexSkin(_nurse);
        _walker.Active = true;
        _walker.Position = door;
        _nurse.Play(0, "WalkRight");
        yield return Wait.Until(_walker.MoveToWorld(gate, Walk).With(Ease.Linear));
        _nurse.Play(0, "hi");
        yield return Wait.Seconds(0.5f);
        _nurse.Play(0, "WalkLeft");
        cus.Play(0, "WalkLeft");
        // This walk isn't awaited: the patient's starts right after it and takes the same 0.8
        // seconds, so waiting for his covers both.
        _walker.MoveToWorld(door, Walk).With(Ease.Linear);
        yield return Wait.Until(cus.Object.MoveToWorld(door, Walk).With(Ease.Linear));
        AudioManager.Sound_BlingSound();
        cus.Object.Active = _walker.Active = false;
        // He goes back to his place in the gate only after he is hidden, so the jump isn't seen.
        cus.Object.LocalPosition = default;
        sledge.Seat(_skin);
    }

    /// <summary>
    /// Set anew in each frame, so that a pause, an open popup or a changed speedItem takes effect
    /// at once.
    /// </summary>
    protected override void OnFrame() => _body.Speed = new(Game.IsStill ? 0 : -Game.speedItem, 0);

    /// <summary>A garland from the gate to its post, with balloons.</summary>
    private static SceneObject Side(int way)
    {
        // Piece scales only the picture, not its place, so the balloons' offset is turned from art
        // pixels into units and shrunk by GateSize here.
        var side = new SceneObject("Side") { Piece("runner/garland", RunnerRoad.Order - 2), Piece("runner/balloons", RunnerRoad.Order - 1).At(s_balloons * Picture.UnitsPerPixel * GateSize) };
        // A way of -1 mirrors the whole side, so one set of offsets serves left and right.
        side.LocalScale = new(way, 1);
        return side;
    }

    private static SceneObject Piece(string picture, int order)
    {
        var piece = new SceneObject(picture) { new Sprite(Pictures.Get(picture)) { Order = order } };
        piece.LocalScale = new(GateSize);
        return piece;
    }
}
