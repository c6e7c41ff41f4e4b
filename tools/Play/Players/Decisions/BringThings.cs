namespace Lumaren.Play.Players.Decisions;

/// <summary>Brings what lies on the tray to the first who wants it.</summary>
internal sealed class BringThings : IDecision
{
    public Tap? Decide(WardView ward)
    {
        foreach (var wish in ward.Wishes)
        {
            if (wish.Item == OrderNumber.BloodTest ? ward.HasRoom : ward.Tray.Contains(wish.Item))
            {
                return Tap.For(new Visit(wish.Place, Purpose.Bring, wish.Item));
            }
        }
        // A full tray must not keep from a machine what it needs.
        return ward.Wishes.Select(wish => Orders.MadeFrom(wish.Item) is var raw && ward.Tray.Contains(raw) && raw > 0 ? ward.UseMachine(wish.Item) : null)
            .FirstOrDefault(visit => visit is not null && (ward.HasRoom || visit.Station != StationNumber.Mill || visit.Purpose == Purpose.Bring)) is { } found ? Tap.For(found) : null;
    }
}
