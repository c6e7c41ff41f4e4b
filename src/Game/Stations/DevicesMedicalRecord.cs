namespace Lumaren.Game;

/// <summary>The desk where patients' records are written while the nurse waits.</summary>
public sealed class DevicesMedicalRecord : Devices
{
    /// <summary>The record that is asked for: 70 and the patient's sickness.</summary>
    public int Id_Medicine;

    /// <summary>The nurse is here: writes the record, and lets her go with <see cref="NurseMovement.FinishMedicalRecords"/>.</summary>
    public void StartMedicalRecord() => _isReady = true;

    protected override void FinishWork()
    {
        _isReady = _isWork = false;
        _time = 0;
        NurseController.Instance.nurseMovement.FinishMedicalRecords();
    }
}
