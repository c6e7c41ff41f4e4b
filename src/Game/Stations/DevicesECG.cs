namespace Lumaren.Game;

/// <summary>The heart test: a patient lies in it, and the nurse brings the curve to the bed.</summary>
public sealed class DevicesECG : Devices
{
    /// <summary>Where the patient lies.</summary>
    public required Spot _PointCus;

    /// <summary>The curve that waits for the nurse: 110 and the patient's sickness.</summary>
    public int id_Medicine;

    /// <summary>Seconds until a patient has settled.</summary>
    public float timeDeLay;

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public void StartDevicesECG() { }

    /// <summary>The nurse takes the curve.</summary>
    public void NurseTakeDevicesECG() { }

    /// <summary>The curve has been brought: the next patient can come.</summary>
    public void EndDevicesECG() { }
}
