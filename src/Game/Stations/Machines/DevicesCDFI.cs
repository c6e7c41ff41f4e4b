namespace Lumaren.Game;

/// <summary>A machine that a patient visits from the bed: ultrasound, x-ray, heart scanner.</summary>
public sealed class DevicesCDFI : Devices
{
    /// <summary>Where the patient stands meanwhile.</summary>
    public required Spot _PointCus;

    /// <summary>Seconds until a patient has settled.</summary>
    public float timeDelayMove = 1;

    public MachineFront Front { get; } = new();

    protected override float SuperWorkTime => timeDelayMove + 0.2f;

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public void StartDevicesCDFI()
    {
        BeginWork();
        Front.Open(Look, isOpen: true);
    }

    /// <summary>Stars around the patient who comes or goes.</summary>
    public void Playeff() => Look.Sparkle();

    /// <summary>Ends the visit and sends the patient back to bed.</summary>
    public void Reset_DevicesCDFI()
    {
        EndWork();
        _cus!.DevicesCDFIFinish(Id_Devices);
        Playeff();
        _isReady = false;
        Front.Open(Look, isOpen: false);
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        Front.Open(Look, isOpen: false);
    }

    protected override void FinishWork() => Reset_DevicesCDFI();
}
