namespace Lumaren.Game;

/// <summary>Knows the points of the room and the stations that the player has sent the nurse to, in their order.</summary>
public sealed class NurseController : Component
{
    /// <summary>The nurse's order in front of the room before her first step, by hospital.</summary>
    private static readonly Dictionary<int, int> s_firstOrder = new() { [2] = 29, [3] = 4 };

    private const int FirstOrderElsewhere = 6;

    public static NurseController Instance { get; private set; } = null!;

    /// <summary>Where the nurse stands when the level begins.</summary>
    public required SceneObject _PstartNurse;

    /// <summary>The points that the nurse can walk to.</summary>
    public required SceneObject[] _List_Point;

    /// <summary>The stretches between them.</summary>
    public required NodeConnection[] _ListConnection;

    public required NurseSetLayer _NurseSetLayer;

    public NurseMovement nurseMovement = null!;

    /// <summary>The station reached last.</summary>
    public int intStart;

    /// <summary>The station that the nurse walks to.</summary>
    public int intEnd;

    /// <summary>Where she will stand there.</summary>
    public SceneObject? pointEnd;

    /// <summary>Stations still to visit, in the order of the taps.</summary>
    public List<int> _l_End = [];

    protected override void OnCreate()
    {
        Instance = this;
        InsNurse();
    }

    private void InsNurse()
    {
        var order = s_firstOrder.GetValueOrDefault(GameSetting.IDHospital, FirstOrderElsewhere);
        nurseMovement = new NurseMovement();
        Object.Add(new SceneObject("nurse")
        {
            new Figure("people", "nurse") { Order = order, Stands = true },
            nurseMovement,
            new PathfinderController(),
        }.At(_PstartNurse.Position));
    }

    /// <summary>Sends the nurse to a station, after those she has been sent to before.</summary>
    public void AddStation(int id) => _l_End.Add(id);

    /// <summary>The nurse has arrived: the first station leaves the queue.</summary>
    public void RemoveListPoint()
    {
        if (_l_End.Count > 0)
        {
            intStart = _l_End[0];
            _l_End.RemoveAt(0);
        }
    }

    /// <summary>Begins the way to the first station of the queue.</summary>
    public void StartMoveNurse()
    {
        intEnd = _l_End[0];
        pointEnd = DevicesController.Instance._ListPointDevices[intEnd];
    }
}
