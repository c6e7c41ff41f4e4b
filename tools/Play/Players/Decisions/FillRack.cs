namespace Lumaren.Play.Players.Decisions;

/// <summary>Fills the rack with water once it is empty and several wait who would drink.</summary>
internal sealed class FillRack : IDecision
{
    private const int Thirsty = 2;

    public Tap? Decide(WardView ward) =>
        WardView.Stations.Get<DevicesWaterVending>(StationNumber.WaterRack) is { IsTappable: true, _isFinish: true, _Min: 0 }
        && !ward.IsPlanned(StationNumber.WaterRack)
        && WardView.Patients.Count(static patient => patient is { isInBar: true, isLeave: false }) >= Thirsty
            ? Tap.For(new Visit(StationNumber.WaterRack, Purpose.Bring))
            : null;
}
