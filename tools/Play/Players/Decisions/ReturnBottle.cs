namespace Lumaren.Play.Players.Decisions;

/// <summary>Takes an empty bottle of oxygen from its bed, and brings it back to be filled.</summary>
internal sealed class ReturnBottle : IDecision
{
    public Tap? Decide(WardView ward)
    {
        if (ward.Tray.Contains(OrderNumber.UsedBottle))
        {
            return Tap.For(new Visit(StationNumber.Oxygen, Purpose.Bring, OrderNumber.UsedBottle));
        }
        var bed = WardView.BedWithBottle;
        return bed is null || !ward.HasRoom || ward.IsPlanned(bed.Id_Devices) ? null : Tap.For(new Visit(bed.Id_Devices, Purpose.Clean));
    }
}
