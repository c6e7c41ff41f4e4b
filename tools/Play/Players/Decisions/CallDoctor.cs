namespace Lumaren.Play.Players.Decisions;

/// <summary>Calls a doctor to whoever lies in bed and waits for one who is free.</summary>
internal sealed class CallDoctor : IDecision
{
    public Tap? Decide(WardView ward)
    {
        var patient = WardView.Patients.Find(static patient =>
            patient is { isSleep: true, isDoctor: false, isCallingDoctor: false, _CusOrder.isOderDoctor: true }
            && DoctorController.Instance.Team(patient.id_Sick).HasFreeDoctor);
        return patient is null ? null : Tap.On(WardView.Stations._Devices_Bed[patient.id_Bed]!);
    }
}
