namespace Lumaren.Play.Players.Decisions;

/// <summary>Calls a doctor to whoever lies in bed and waits for one who is free.</summary>
internal sealed class CallDoctor : IDecision
{
    public Tap? Decide(WardView ward)
    {
        // Emergencies are the only ones who lose patience in bed.
        var patient = WardView.Patients.OrderByDescending(static patient => patient.isSoS).FirstOrDefault(static patient =>
            patient is { isDoctor: false, isCallingDoctor: false, isLeave: false, _CusOrder: { isOderDoctor: true, isClickOderDoctor: false } }
            && DoctorController.Instance.Team(patient.id_Sick).HasFreeDoctor);
        return patient is null ? null : Tap.On(WardView.Stations._Devices_Bed[patient.id_Bed]!);
    }
}
