namespace Lumaren.Game;

/// <summary>The counter where patients who do not know what they have are examined.</summary>
public sealed class DevicesCounterCheckup : Devices
{
    /// <summary>Where the patient stands meanwhile, and where afterwards.</summary>
    public required Spot _point_CusCheckup;
    public required Spot _point_FinishCheckup;

    /// <summary>The patient waits for something from the nurse; the examination stands still.</summary>
    public bool _isCheckOrder;

    /// <summary>What the patient waits for; 0 is served. It is the patient's own list.</summary>
    public List<int> Lst_IdOrder = [];

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public void StartDoctorCheckup() { }

    /// <summary>The nurse has served an entry of the list.</summary>
    public void ServeFinishOrder() { }

    /// <summary>The helping robot serves all at once.</summary>
    public void ServeFinishOrderBoost() { }

    /// <summary>The patient has left.</summary>
    public void ResetDevices() { }
}
