namespace Lumaren.Game;

// Her ways from station to station.
public sealed partial class NurseMovement
{
    /// <summary>Units a second for which walks are drawn.</summary>
    private const float DrawnSpeed = 1.5f;

    private string _setnameAin = "";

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

    /// <summary>The walk has ended where it should: she does what is to be done here.</summary>
    public void FinishMove()
    {
        isMoving = false;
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
        Object.Get<PathfinderController>()!.MoveToTarget(Math.Max(0, Array.LastIndexOf(Controller._List_Point, end)));
    }
}
