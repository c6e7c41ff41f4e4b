namespace Lumaren.Play.Players.Decisions;

/// <summary>Empties a tray that is full of things that nobody wants, when something else is wanted.</summary>
internal sealed class ThrowAway : IDecision
{
    public Tap? Decide(WardView ward) =>
        !ward.HasRoom && ward.Visits.Count == 0 && (WardView.BedWithBottle is not null || ward.Wishes.Exists(wish => CouldServe(ward, wish.Item)))
            ? Tap.For(new Visit(StationNumber.Bin, Purpose.ThrowAway))
            : null;

    /// <summary>Only the full tray is in the way.</summary>
    private static bool CouldServe(WardView ward, int item) =>
        item == OrderNumber.BloodTest || ward.Stock(item) > 0 || (Orders.MadeFrom(item) > 0 && ward.UseMachine(item) is not null);
}
