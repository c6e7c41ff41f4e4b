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
        var steriliser = WardView.Stations._Devices_All[WardView.Steriliser]!;
        return ward.Tray.Contains(WardView.Tools) && !steriliser._isReady && !ward.IsPlanned(WardView.Steriliser)
            && ward.Wishes.Exists(static wish => wish.Item == WardView.Steriliser)
            ? Tap.For(new Visit(WardView.Steriliser, Purpose.Bring, WardView.Tools))
            : null;
    }
}
