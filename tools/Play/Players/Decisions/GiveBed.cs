namespace Lumaren.Play.Players.Decisions;

/// <summary>Sends whoever will leave first to a free bed.</summary>
internal sealed class GiveBed : IDecision
{
    public Tap? Decide(WardView ward)
    {
        if (!WardView.HasBed)
        {
            return null;
        }
        var waiting = WardView.Patients.FindAll(static patient =>
            patient is { isInBar: true, isSleep: false, isCheckup: false, isLeave: false, isNotSick: false, isStartCusTimeWait: true });
        return waiting.MinBy(static patient => patient.timeCus) is { } urgent ? Tap.On(urgent) : null;
    }
}
