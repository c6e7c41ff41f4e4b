namespace Lumaren.Play.Players.Decisions;

/// <summary>Brings what lies on the tray to the first who wants it.</summary>
internal sealed class BringThings : IDecision
{
    public Tap? Decide(WardView ward)
    {
        foreach (var wish in ward.Wishes)
        {
            if (wish.Item == WardView.Test ? ward.HasRoom : ward.Tray.Contains(wish.Item))
            {
                return Tap.For(new Visit(wish.Place, Purpose.Bring, wish.Item));
            }
        }
        // A full tray must not keep a tool from the steriliser.
        return ward.Wishes.Select(wish => Cleaner.ToolFor(wish.Item) is var tool && ward.Tray.Contains(tool) && tool > 0 ? ward.UseCleaner(wish.Item) : null)
            .FirstOrDefault(static visit => visit is not null) is { } found ? Tap.For(found) : null;
    }
}
