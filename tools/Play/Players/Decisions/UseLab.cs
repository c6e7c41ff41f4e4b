namespace Lumaren.Play.Players.Decisions;

/// <summary>Brings samples to the lab as soon as it can take them.</summary>
internal sealed class UseLab : IDecision
{
    public Tap? Decide(WardView ward) =>
        ward.Tray.Contains(OrderNumber.BloodSample) && WardView.Lab is { _isWork: false } && !ward.IsPlanned(StationNumber.Lab)
            ? Tap.For(new Visit(StationNumber.Lab, Purpose.Bring, OrderNumber.BloodSample))
            : null;
}
