using Lumaren.Play.Players.Decisions;

namespace Lumaren.Play.Players;

/// <summary>Plays a level by taps: looks at the ward, waits for as long as a hand needs, and taps what matters most.</summary>
internal sealed class Player
{
    private const float AlmostThere = 0.4f;

    private readonly HeadlessGame _game;
    private readonly Habits _habits;
    private readonly Random _chance;
    private readonly WardView _ward = new();
    private readonly IDecision[] _forPatients;
    private readonly IDecision[] _forNurse;
    private double _hand;

    public Player(HeadlessGame game, Habits habits, int seed)
    {
        (_game, _habits, _chance) = (game, habits, new Random(seed));
        _forPatients = [new GiveBed(habits.Plans), new CallDoctor(), new SendToMachine(), new SendToCheckup()];
        _forNurse = habits.Plans ? [new UseLab(), new ReturnBottle(), new PlanRound(), new FillRack(), new ThrowAway()] :
        [
            new LightHeater(),
            new CleanBed(isUrgent: true),
            new UseLab(),
            new ReturnBottle(),
            new FillRack(),
            new FetchThings(habits.Mistakes, _chance),
            new BringThings(),
            new CleanBed(isUrgent: false),
            new ThrowAway(),
        ];
        Rest();
    }

    /// <summary>How often something was tapped.</summary>
    public int Taps { get; private set; }

    /// <summary>Keeps back taps on things that this player does not know.</summary>
    public Predicate<Tap> MayTap { get; init; } = static _ => true;

    /// <summary>She hurries on at once if she knows where to before she arrives. A planner tells her at the last moment.</summary>
    private bool NurseNeedsMore
    {
        get
        {
            var nurse = NurseController.Instance;
            return nurse._l_End.Count < _habits.Ahead
                || (_habits.Plans && nurse._l_End.Count == 1 && nurse.nurseMovement.isMoving
                    && Vector2.Distance(nurse.nurseMovement.Object.LocalPosition, nurse.nurseMovement.pointEnd) < AlmostThere);
        }
    }

    /// <summary>Lets a frame pass, and taps when it is time to.</summary>
    public void Step()
    {
        _game.Run(1 / 60.0);
        _hand -= 1 / 60.0;
        if (_hand > 0 || !GameSetting.IsRunning)
        {
            return;
        }
        _ward.Look();
        var tap = First(_forPatients);
        if (tap is null && NurseNeedsMore)
        {
            tap = First(_forNurse);
        }
        if (tap is not null)
        {
            Do(tap);
        }
    }

    /// <summary>Taps it, and rests his hand.</summary>
    public void Do(Tap tap)
    {
        var ahead = NurseController.Instance._l_End.Count;
        Taps++;
        _game.TapAt(_game.World.Camera.ToWindow(Vector2.Transform(new Vector2(0, tap.Height), tap.Thing.Matrix)));
        // A number at the station tells whether the tap has counted.
        if (tap.Visit is { } visit && NurseController.Instance._l_End.Count > ahead)
        {
            _ward.Remember(visit);
        }
        Rest();
    }

    /// <summary>What the player sees, to find out what a level waits for.</summary>
    public string Describe()
    {
        _ward.Look();
        return $"{WardView.Patients.Count} patients, on the tray {string.Join(' ', _ward.Tray)}, wanted {string.Join(' ', _ward.Wishes)}, "
            + $"the nurse is sent to {string.Join(' ', NurseController.Instance._l_End)}";
    }

    private Tap? First(IDecision[] decisions)
    {
        foreach (var decision in decisions)
        {
            if (decision.Decide(_ward) is { } tap && MayTap(tap))
            {
                return tap;
            }
        }
        return null;
    }

    private void Rest() => _hand = _habits.ShortestPause + _chance.NextDouble() * (_habits.LongestPause - _habits.ShortestPause);
}
