namespace Lumaren.Game;

/// <summary>A machine that a patient visits from the bed: ultrasound, x-ray, heart scanner.</summary>
public sealed class DevicesCDFI : Devices
{
    /// <summary>Where the patient stands meanwhile.</summary>
    public required Spot _PointCus;

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public void StartDevicesCDFI() { }

    /// <summary>Stars around the patient who comes or goes.</summary>
    public void Playeff() => Look.Sparkle();

    /// <summary>Ends the visit and sends the patient back to bed.</summary>
    public void Reset_DevicesCDFI() { }
}
