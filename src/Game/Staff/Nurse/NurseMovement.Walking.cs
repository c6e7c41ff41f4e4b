namespace Lumaren.Game;

// Her ways from station to station.
public sealed partial class NurseMovement
{
    /// <summary>Units a second for which walks are drawn.</summary>
    private const float DrawnSpeed = 1.5f;

    /// <summary>In hospitals after this one the nurse knows only the ways of the room itself.</summary>
    private const int LastPlannedRoom = 7;

    private string _setnameAin = "";

    /// <summary>Stands on moving stairs.</summary>
    private bool _isCarried;

    private readonly OngoingSound _steps = new(AudioManager.PlaySoundStepsNurse, AudioManager.StopSoundStepsNurse);

    /// <summary>Turns her the way she walks.</summary>
    public void SetRotation(Vector2 vector3, Vector2 pos)
    {
        var wanted = Walks.OfPeople.Towards(vector3, pos, straight: _setnameAin);
        if (wanted != _setnameAin && !isNurseBusy)
        {
            // Her feet do not slide.
            SetAnim(wanted, speed: _speedNurse / DrawnSpeed);
        }
    }

    /// <summary>Steps on moving stairs, or off them.</summary>
    public void CheckPlayAnimThang(int from, int to)
    {
        if (Controller.animThang is { } stairs)
        {
            _isCarried = stairs.Carry(from, to);
            UsingBoostRocket();
        }
    }

    /// <summary>The walk has ended where it should: she does what is to be done here.</summary>
    public void FinishMove()
    {
        isMoving = false;
        CheckPlayAnimThang(-1, -1);
        Controller.RemoveListPoint();
        Log.Info($"The nurse is at station {Controller.intStart}.");
        isNurseReady = false;
        LoadNurseTake();
    }

    private void NurseMove()
    {
        isMoving = true;
        var end = Controller.NextPoint;
        pointEnd = end.LocalPosition;
        var (target, routes, pathfinder) = (
            Math.Max(0, Array.LastIndexOf(Controller._List_Point, end)), Controller._NursePointHos, Object.Get<PathfinderController>()!);
        routes.IntStart(Controller.intStart, Controller._l_End[0], target);
        if (GameSetting.IDHospital > LastPlannedRoom)
        {
            pathfinder.Follow([.. routes.Points, target]);
        }
        else
        {
            pathfinder.MoveToTarget(target);
        }
    }
}
