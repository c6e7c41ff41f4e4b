namespace Lumaren.Game;

/// <summary>
/// A plant that breathes into a bottle. There is only one: it stays at the bed of whoever needs it, and the next patient can have
/// it only when the nurse has brought the empty one back.
/// </summary>
public sealed class DevicesOxi : Devices
{
    private const string Bottle = "tank";

    private SceneObject _wanted = null!;

    /// <summary>Its patient has gone home, and the empty bottle is still out.</summary>
    public bool IsBottleMissed
    {
        set => _wanted.Active = value;
    }

    /// <summary>The nurse has taken the bottle.</summary>
    public void NurseTake()
    {
        _Min--;
        ShowBottle();
    }

    /// <summary>The nurse has brought a full bottle back.</summary>
    public void NurseReturn()
    {
        _Min = _Max;
        ShowBottle();
    }

    /// <summary>The nurse has brought the empty bottle: fills it.</summary>
    public void ResetDevices()
    {
        BeginWork();
        IsBottleMissed = false;
        ShowBottle();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Min = _Max = 1;
        IsBottleMissed = false;
        ShowBottle();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // It stands where the bottle belongs.
        Object.Add(_wanted = new StationSign(this, new("items4/220", size: 60), new(Look.Seen.Right + 0.3f, 0.3f)));
    }

    protected override void FinishWork()
    {
        EndWork();
        (_isReady, _isFinish) = (false, true);
        _Min = _Max;
        ShowBottle();
        Look.Sparkle();
    }

    private void ShowBottle()
    {
        if (Look.Part(Bottle) is { } bottle)
        {
            bottle.Active = _Min > 0 || _isReady;
            Look.Show(Bottle, _isReady ? "stations4/oxygen-tank-empty" : "stations4/oxygen-tank");
        }
    }
}
