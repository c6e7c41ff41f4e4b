namespace Lumaren.Play.Players.Decisions;

/// <summary>Empties a tray that is full of things that nobody wants, when something else is wanted.</summary>
internal sealed class ThrowAway : IDecision
{
    public Tap? Decide(WardView ward) =>
        !ward.HasRoom && ward.Visits.Count == 0 && ward.Wishes.Exists(wish => IsThere(wish.Item))
            ? Tap.For(new Visit(WardView.Bin, Purpose.ThrowAway))
            : null;

    private static bool IsThere(int item) => WardView.Stations._Devices_All[item] is { _Min: > 0 } or DevicesNeedlesPasteurize { _isReady: false };
}
