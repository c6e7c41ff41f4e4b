namespace Lumaren.Game;

/// <summary>
/// The heart test: a patient lies in it, and the nurse brings the curve to the bed. It is taken until the curve has been served.
/// </summary>
public sealed class DevicesECG : Devices
{
    /// <summary>Where the patient lies.</summary>
    public required Spot _PointCus;

    /// <summary>The curve on paper, which hangs out of the machine until it is taken.</summary>
    public SceneObject? Paper { get; set; }

    public MachineFront Front { get; } = new();

    /// <summary>The curve that waits for the nurse: <see cref="OrderNumber.HeartCurve"/> and the patient's sickness.</summary>
    public int id_Medicine;

    /// <summary>Seconds until a patient has settled.</summary>
    public float timeDeLay;

    /// <summary>The nurse has the curve.</summary>
    private bool _isNurseTake;

    protected override float SuperWorkTime => timeDeLay + 0.1f;

    protected override bool Works => _isReady && !_isFinish && !_isNurseTake;

    public override bool Offers(int order) => _isFinish && id_Medicine == order;

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public void StartDevicesECG()
    {
        BeginWork();
        _isNurseTake = false;
        Front.Open(Look, isOpen: true);
        Look.Sparkle();
    }

    /// <summary>The nurse takes the curve.</summary>
    public void NurseTakeDevicesECG()
    {
        AudioManager.PlaySoundECGSlide();
        _isFinish = false;
        _isNurseTake = true;
        ShowPaper(false);
    }

    /// <summary>The curve has been served: the next patient can come.</summary>
    public void EndDevicesECG()
    {
        _isFinish = _isNurseTake = _isReady = false;
        id_Medicine = 0;
        _time = 0;
        _heartTime.Hide();
        Front.Open(Look, isOpen: false);
        ShowPaper(false);
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        CancelCall(nameof(SendBack));
        EndDevicesECG();
    }

    protected override void FinishWork()
    {
        EndWork();
        _isFinish = true;
        ShowPaper(true);
        id_Medicine = OrderNumber.HeartCurve + _cus!.id_Sick;
        CallLater(nameof(SendBack), 0.5f, SendBack);
    }

    private void SendBack()
    {
        Front.Open(Look, isOpen: false);
        Look.Sparkle();
        _cus!.DevicesECGFinish();
    }

    private void ShowPaper(bool isShown)
    {
        if (Paper is not null)
        {
            Paper.Active = isShown;
        }
    }
}
