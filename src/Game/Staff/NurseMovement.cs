namespace Lumaren.Game;

/// <summary>The nurse: she walks to the stations that the player has tapped, one after the other.</summary>
public sealed class NurseMovement : Component
{
    /// <summary>Walks are drawn for half the speed at which she walks.</summary>
    private const float WalkPace = 2;

    private string _setnameAin = "";

    /// <summary>Her figure.</summary>
    public Figure anmin = null!;

    /// <summary>Where the present walk ends, to the point.</summary>
    public Vector2 pointEnd;

    /// <summary>A walk is under way; taking this away calls it off.</summary>
    public bool isMoving;

    /// <summary>Units a second.</summary>
    public float _speedNurse = 3;

    private static NurseController Controller => NurseController.Instance;

    protected override void OnCreate() => anmin = Object.Get<Figure>()!;

    protected override void OnStart() => SetAnim("idle", 1);

    protected override void OnFrame()
    {
        if (GameSetting.IsRunning && !isMoving && Controller._l_End.Count > 0)
        {
            NurseMove();
        }
    }

    /// <summary>Turns her the way she walks: from behind when she goes up, from the front when she comes down.</summary>
    public void SetRotation(Vector2 vector3, Vector2 pos)
    {
        var wanted = (vector3.X.CompareTo(pos.X), vector3.Y.CompareTo(pos.Y)) switch
        {
            ( > 0, < 0) => "WalkOut",
            ( > 0, > 0) => "WalkLeft",
            ( < 0, < 0) => "WalkUp",
            ( < 0, > 0) => "WalkRight",
            _ => _setnameAin,
        };
        if (wanted != _setnameAin)
        {
            SetAnim(wanted, WalkPace);
        }
    }

    /// <summary>The walk has ended where it should.</summary>
    public void FinishMove()
    {
        isMoving = false;
        Controller.RemoveListPoint();
        if (Controller._l_End.Count == 0)
        {
            SetAnim("idle", 1);
        }
        Log.Info($"The nurse is at station {Controller.intStart}.");
    }

    /// <summary>What she carries is drawn just in front of her.</summary>
    public void SetLayerItemTray() { }

    private void NurseMove()
    {
        Controller.StartMoveNurse();
        if (Controller.pointEnd is not { } end)
        {
            Controller.RemoveListPoint();
            return;
        }
        isMoving = true;
        pointEnd = end.Position;
        Object.Get<PathfinderController>()!.MoveToTarget(Math.Max(0, Array.LastIndexOf(Controller._List_Point, end)));
    }

    private void SetAnim(string nameAni, float timescale)
    {
        _setnameAin = nameAni;
        anmin.Play(0, nameAni, loop: true, timescale);
    }
}
