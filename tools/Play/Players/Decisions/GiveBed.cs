namespace Lumaren.Play.Players.Decisions;

/// <summary>Sends whoever will leave first to a free bed.</summary>
/// <param name="minds">Prefers those whose doctor is free, as long as nobody is about to leave.</param>
internal sealed class GiveBed(bool minds) : IDecision
{
    private const float AboutToLeave = 8;

    public Tap? Decide(WardView ward)
    {
        if (!WardView.HasBed)
        {
            return null;
        }
        var waiting = WardView.Patients.FindAll(static patient =>
            patient is { isInBar: true, isSleep: false, isCheckup: false, isLeave: false, isNotSick: false, isStartCusTimeWait: true });
        return waiting.MinBy(patient => patient.timeCus + (minds && patient.timeCus > AboutToLeave && !HasDoctor(patient) ? 1000 : 0)) is { } next
            ? Tap.On(next)
            : null;
    }

    /// <summary>A doctor is free who is not needed at another bed.</summary>
    private static bool HasDoctor(CusObject patient)
    {
        var team = DoctorController.Instance.Team(patient.id_Sick);
        return team.Hired - team.InUse > WardView.Patients.Count(other =>
            other.id_Sick == patient.id_Sick && other is { isSleep: true, isDoctor: false, isCallingDoctor: false, isOutBed: false });
    }
}
