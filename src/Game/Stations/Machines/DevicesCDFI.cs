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
        Play(audioStart);
        Play(audioWorking);
        _time = 0;
        _isReady = true;
        Front.Open(Look, isOpen: true);
    }

    /// <summary>Stars around the patient who comes or goes.</summary>
    public void Playeff() => Look.Sparkle();

    /// <summary>Ends the visit and sends the patient back to bed.</summary>
    public void Reset_DevicesCDFI()
    {
        Play(audioEnd);
        _cus!.DevicesCDFIFinish(Id_Devices);
        Playeff();
        _time = 0;
        _isReady = false;
        _heartTime.Hide();
        Rest();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        Rest();
    }

    protected override void FinishWork() => Reset_DevicesCDFI();

    private void Rest()
    {
        AudioManager.Instance.StopMusic(audioWorking);
        Front.Open(Look, isOpen: false);
    }
}
