namespace Lumaren.Game;

/// <summary>Makes the nurse and keeps the list of stations that the player has sent her to, in the order of the taps.</summary>
public sealed class NurseController : Component
{
    /// <summary>The nurse's order in front of the room before her first step, by hospital.</summary>
    private static readonly Dictionary<int, int> s_firstOrder = new() { [2] = 29, [3] = 4 };

    private const int FirstOrderElsewhere = 6;
    private const float NextNumber = 0.4f;

    private Routine? _countMovingTime;

    public static NurseController Instance { get; private set; } = null!;

    /// <summary>Where the nurse stands when the level begins.</summary>
    public required SceneObject _PstartNurse;

    /// <summary>The points that the nurse can walk to.</summary>
    public required SceneObject[] _List_Point;

    /// <summary>The stretches between them.</summary>
    public required NodeConnection[] _ListConnection;

    public required NurseSetLayer _NurseSetLayer;

    /// <summary>The nurse; none while the level is being restarted.</summary>
    public NurseMovement nurseMovement = null!;

    /// <summary>The station reached last.</summary>
    public int intStart;

    /// <summary>The station that the nurse walks to or stands at.</summary>
    public int intEnd;

    /// <summary>Where she will stand there.</summary>
    public SceneObject? pointEnd;

    /// <summary>Stations still to visit, in the order of the taps.</summary>
    public List<int> _l_End = [];

    /// <summary>The numbers on those stations.</summary>
    public List<TapNumber> _L_ObjShowClick = [];

    /// <summary>All visits were called off; the next tap or arrival takes this back.</summary>
    public bool isRemoveAll;

    /// <summary>Seconds for which the nurse has had somewhere to go without a break.</summary>
    public int movingTime;

    protected override void OnCreate()
    {
        Instance = this;
        InsNurse();
    }

    /// <summary>Nobody has sent the nurse anywhere yet.</summary>
    public void LoadInfo()
    {
        intStart = 0;
        Forget();
    }

    public void RestartNurse()
    {
        nurseMovement = null!;
        Forget();
    }

    /// <summary>Sends the nurse to a station, after those she has been sent to before, and puts its number there.</summary>
    public TapNumber AddStation(Devices station)
    {
        // Whoever is to come twice finds both numbers side by side.
        var before = 0;
        foreach (var id in _l_End)
        {
            before += id == station.Id_Devices ? 1 : 0;
        }
        var number = new TapNumber(station.Look.Corner + new Vector2(before * NextNumber, 0));
        World.Place(number, station.Object);
        _l_End.Add(station.Id_Devices);
        _L_ObjShowClick.Add(number);
        LoadTxtClick();
        isRemoveAll = false;
        return number;
    }

    /// <summary>Numbers the stations anew and counts how long the nurse has been busy without a break.</summary>
    public void LoadTxtClick()
    {
        if (_L_ObjShowClick.Count == 0)
        {
            if (_countMovingTime is not null)
            {
                movingTime = 0;
                _countMovingTime.Stop();
                _countMovingTime = null;
            }
            return;
        }
        for (var i = 0; i < _L_ObjShowClick.Count; i++)
        {
            _L_ObjShowClick[i].Show(i + 1);
        }
        _countMovingTime ??= Run(CountMovingTime());
    }

    /// <summary>The nurse has arrived: the first station leaves the list.</summary>
    public void RemoveListPoint()
    {
        if (isRemoveAll || _l_End.Count == 0)
        {
            return;
        }
        intStart = _l_End[0];
        _l_End.RemoveAt(0);
        _L_ObjShowClick[0].Destroy();
        _L_ObjShowClick.RemoveAt(0);
        LoadTxtClick();
    }

    /// <summary>Calls off all visits. A nurse on her way stops where she is; one at work finishes it first.</summary>
    public void RemoveAllListPoint()
    {
        isRemoveAll = true;
        Forget();
        if (!nurseMovement.isNurseBusy)
        {
            nurseMovement.isMoving = false;
            nurseMovement.isNurseReady = false;
            nurseMovement.ResetAnimWhenCancle();
            nurseMovement.isNurseMoveFinish = true;
        }
    }

    /// <summary>The player's stop button.</summary>
    public void LoadAniRemoveAll()
    {
        if (_L_ObjShowClick.Count > 0)
        {
            RemoveAllListPoint();
            Run(nurseMovement.IEDelayAniStopNurse());
        }
    }

    /// <summary>With somewhere to go, the nurse sets off again.</summary>
    public void SetPoint()
    {
        if (_l_End.Count > 0)
        {
            nurseMovement.isNurseMoveFinish = false;
        }
    }

    /// <summary>Begins the way to the first station of the list.</summary>
    public void StartMoveNurse()
    {
        nurseMovement.isNurseReady = true;
        intEnd = _l_End[0];
        if (DevicesController.Instance._Devices_All[intEnd] is { } station)
        {
            pointEnd = station._PointDevices;
        }
        LoadTxtClick();
        if (!nurseMovement.isNurseBusy)
        {
            SetPoint();
        }
    }

    public void NursePause() => nurseMovement.AniPause();

    public void LoadNursePause() => nurseMovement.AniMoveTo();

    /// <summary>Whether the nurse carries what was ordered.</summary>
    public bool GetHaveOrder(int idOrder) => nurseMovement._lstIDMedicine_Tray.AsSpan().Contains(idOrder);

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

    private void Forget()
    {
        foreach (var marker in _L_ObjShowClick)
        {
            marker.Destroy();
        }
        _L_ObjShowClick.Clear();
        _l_End.Clear();
        LoadTxtClick();
    }

    /// <summary>Counts by the player's clock: a pause does not stop it.</summary>
    private IEnumerator<Wait> CountMovingTime()
    {
        while (true)
        {
            movingTime++;
            yield return Wait.RealSeconds(1);
        }
    }
}
