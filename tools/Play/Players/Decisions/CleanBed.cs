namespace Lumaren.Play.Players.Decisions;

/// <summary>Cleans a bed: at once if somebody waits for it, otherwise when there is nothing else to do.</summary>
/// <param name="isUrgent">Only when somebody waits and no bed is free.</param>
internal sealed class CleanBed(bool isUrgent) : IDecision
{
    public Tap? Decide(WardView ward)
    {
        if (isUrgent && (WardView.HasBed || !WardView.Patients.Exists(static patient => patient is { isInBar: true, isNotSick: false })))
        {
            return null;
        }
        var planned = ward.Visits.Any(static visit => visit.Purpose == Purpose.Clean);
        if (isUrgent && planned)
        {
            return null;
        }
        var dirty = Array.Find(WardView.Stations._Devices_Bed, bed =>
            bed is { isUnlock: true, isBedClean: true, iscleaning: false } && !ward.IsPlanned(bed.Id_Devices));
        return dirty is null ? null : Tap.For(new Visit(dirty.Id_Devices, Purpose.Clean));
    }
}
