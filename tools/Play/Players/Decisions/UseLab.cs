namespace Lumaren.Play.Players.Decisions;

/// <summary>Brings samples to the lab as soon as it can take them.</summary>
internal sealed class UseLab : IDecision
{
    public Tap? Decide(WardView ward) =>
        ward.Tray.Contains(WardView.Sample) && WardView.Lab is { _isWork: false } && !ward.IsPlanned(WardView.LabStation)
            ? Tap.For(new Visit(WardView.LabStation, Purpose.Bring, WardView.Sample))
            : null;
}
