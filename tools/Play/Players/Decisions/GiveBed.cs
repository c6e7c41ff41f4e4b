namespace Lumaren.Play.Players.Decisions;

/// <summary>Sends whoever will leave first to a free bed.</summary>
/// <param name="plans">
/// Prefers those whose doctor is free, as long as nobody is about to leave, and knows that the checkup counter is taken until its
/// patient has a bed.
/// </param>
internal sealed class GiveBed(bool plans) : IDecision
{
    private const float AboutToLeave = 10;
    private const float CanWait = 1000;

    public Tap? Decide(WardView ward)
    {
        if (!WardView.HasBed)
        {
            return null;
        }
        var waiting = WardView.Patients.FindAll(static patient =>
            patient is { isInBar: true, isSleep: false, isCheckup: false, isLeave: false, isStartCusTimeWait: true });
        var next = waiting.FindAll(static patient => !patient.isNotSick)
            .MinBy(patient => plans ? Urgency(patient, waiting) : patient.timeCus);
        return next is null ? null : Tap.On(next);
    }

    private static float Urgency(CusObject patient, List<CusObject> waiting)
    {
        var seconds = patient.timeCus;
        if (patient.isCusCheckup)
        {
            waiting.FindAll(static other => other.isNotSick).ForEach(other => seconds = Math.Min(seconds, other.timeCus - AboutToLeave));
        }
        if (GameSetting.Type == GoalType.Smiles && patient._SmileBedvCheck > 0)
        {
            // Whoever has waited for half as long as he can doesn't smile any more.
            return seconds - patient.TimeWait_Cus / 2;
        }
        return seconds < AboutToLeave || HasDoctor(patient) ? seconds : seconds + CanWait;
    }

    /// <summary>A doctor is free who is not needed at another bed.</summary>
    private static bool HasDoctor(CusObject patient)
    {
        var team = DoctorController.Instance.Team(patient.id_Sick);
        return team.Hired - team.InUse > WardView.Patients.Count(other =>
            other.id_Sick == patient.id_Sick && other is { isSleep: true, isDoctor: false, isCallingDoctor: false, isOutBed: false });
    }
}
