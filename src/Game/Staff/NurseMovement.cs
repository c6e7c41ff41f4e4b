namespace Lumaren.Game;

/// <summary>The nurse: she goes to the stations that the player has tapped, one after the other, and does there what is to be done.</summary>
public sealed partial class NurseMovement : Component
{
    private const int RocketRow = 6;

    /// <summary>Her figure.</summary>
    public Figure anmin = null!;

    /// <summary>Says what is missing when she can do nothing.</summary>
    public readonly NurseSuggest _NurseSuggest = new();

    /// <summary>Units a second.</summary>
    public float _speedNurse;

    /// <summary>She has finished what she did at the last station.</summary>
    public bool isNurseReady;

    /// <summary>She is at work, or held back by a lesson.</summary>
    public bool isNurseBusy;

    /// <summary>She has nowhere to go.</summary>
    public bool isNurseMoveFinish;

    /// <summary>A walk is under way; taking this away calls it off.</summary>
    public bool isMoving;

    /// <summary>Where the present walk ends, to the point.</summary>
    public Vector2 pointEnd;

    private static NurseController Controller => NurseController.Instance;

    protected override void OnCreate() => anmin = Object.Get<Figure>()!;

    protected override void OnEnable() => EventManager.onUsingBoostRocket += UsingBoostRocket;

    protected override void OnDisable() => EventManager.onUsingBoostRocket -= UsingBoostRocket;

    protected override void OnStart()
    {
        LoadInfo();
        SetAnim("idle");
    }

    protected override void OnFrame()
    {
        if (!GameSetting.IsRunning || !isNurseReady || isNurseBusy)
        {
            return;
        }
        if (Controller.isRemoveAll ? !isNurseMoveFinish : Controller._l_End.Count > 0)
        {
            NurseMove();
        }
    }

    /// <summary>Makes her ready for a level. What her upgrades have changed since the last one is shown with a sparkle.</summary>
    public void LoadLevelUp() => LoadInfo();

    /// <summary>The quick shoes were put on or have worn off.</summary>
    public void UsingBoostRocket()
    {
        _speedNurse = GameData.GetSpeedNurse();
        if (GameUtils.IsScreenIpad())
        {
            _speedNurse *= ManagerHospital.ScaleFor(World.Current.Camera.Aspect);
        }
        if (GameSetting.isUsingRocket)
        {
            _speedNurse *= RocketEffect;
        }
    }

    private static float RocketEffect => ConnectDB.dictBooster[RocketRow].Effect;

    private void LoadInfo()
    {
        UsingBoostRocket();
        _lstIDMedicine_Tray = new int[GameData.GetNumTray()];
        anmin.Wear("nurse", "tray-" + _lstIDMedicine_Tray.Length);
        isNurseReady = true;
        isNurseMoveFinish = true;
    }
}
