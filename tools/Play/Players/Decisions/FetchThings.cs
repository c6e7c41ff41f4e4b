namespace Lumaren.Play.Players.Decisions;

/// <summary>Takes what is wanted, as long as the tray has room. Now and then from the wrong place.</summary>
/// <param name="mistakes">How many of a hundred things are the wrong ones.</param>
/// <param name="chance">Decides when that happens.</param>
internal sealed class FetchThings(int mistakes, Random chance) : IDecision
{
    private static readonly int[] s_shelves = [1, 3, 4, 5, 6];

    public Tap? Decide(WardView ward)
    {
        if (!ward.HasRoom)
        {
            return null;
        }
        // What is on the tray is for those who asked first.
        var carried = ward.Tray.FindAll(static item => item != 0);
        foreach (var wish in ward.Wishes)
        {
            if (!carried.Remove(wish.Item) && Source(ward, wish.Item, carried) is { } visit)
            {
                return Tap.For(chance.Next(100) < mistakes && Wrong(ward, visit.Station) is { } wrong ? wrong : visit);
            }
        }
        return null;
    }

    /// <summary>Clean needles begin as tools that go into the steriliser.</summary>
    private static Visit? Source(WardView ward, int item, List<int> carried)
    {
        if (ward.Stock(item) > 0)
        {
            return new Visit(WardView.StationOf(item), Purpose.Take, item);
        }
        if (item != WardView.Steriliser || ward.IsPlanned(item) || WardView.Stations._Devices_All[item]!._isReady)
        {
            return null;
        }
        return carried.Remove(WardView.Tools) ? new Visit(item, Purpose.Bring, WardView.Tools)
            : ward.Stock(WardView.Tools) > 0 ? new Visit(WardView.Tools, Purpose.Take, WardView.Tools)
            : null;
    }

    private Visit? Wrong(WardView ward, int right)
    {
        var others = Array.FindAll(s_shelves, shelf =>
            shelf != right && WardView.Stations._Devices_All[shelf] is { isUnlock: true } && ward.Stock(shelf) > 0);
        if (others.Length == 0)
        {
            return null;
        }
        var wrong = others[chance.Next(others.Length)];
        return new Visit(wrong, Purpose.Take, wrong);
    }
}
