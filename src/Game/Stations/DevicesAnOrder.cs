namespace Lumaren.Game;

/// <summary>A machine that a patient visits from the bed, and that needs an item from the nurse before it works.</summary>
public sealed class DevicesAnOrder : Devices
{
    /// <summary>Where the patient comes in.</summary>
    public required Spot _PointCusStart;

    /// <summary>Where the patient sits meanwhile.</summary>
    public required Spot _PointCus;

    /// <summary>It waits for the nurse's item.</summary>
    public bool _isNurseTake;

    /// <summary>Seconds until a patient has settled.</summary>
    public float timeDelayMove;

    /// <summary>The patient has settled: asks for the item.</summary>
    public void StartDevicesOrder() { }

    /// <summary>The nurse has brought the item: works.</summary>
    public void FinishOrder() { }

    /// <summary>Ends the visit and sends the patient back to bed.</summary>
    public void Reset_Devices() { }
}
