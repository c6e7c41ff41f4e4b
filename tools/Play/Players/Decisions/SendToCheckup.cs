namespace Lumaren.Play.Players.Decisions;

/// <summary>Sends whoever does not know what it is to the checkup counter.</summary>
internal sealed class SendToCheckup : IDecision
{
    public Tap? Decide(WardView ward)
    {
        if (WardView.Stations._Devices_All[StationNumber.CheckupCounter] is not { _isReady: false })
        {
            return null;
        }
        return WardView.Patients.Find(static patient =>
            patient is { isInBar: true, isNotSick: true, isCheckup: false, isLeave: false, isStartCusTimeWait: true }) is { } unsure
            ? Tap.On(unsure)
            : null;
    }
}
