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
        var coming = ward.Cleaners.FindAll(static machine => machine.Works).ConvertAll(static machine => machine.Item);
        foreach (var wish in ward.Wishes)
        {
            if (!carried.Remove(wish.Item) && Source(ward, wish.Item, carried, coming) is { } visit)
            {
                return Tap.For(chance.Next(100) < mistakes && Wrong(visit.Station) is { } wrong ? wrong : visit);
            }
        }
        return null;
    }

    /// <summary>Clean tools begin as dirty ones that go into a steriliser.</summary>
    private static Visit? Source(WardView ward, int item, List<int> carried, List<int> coming)
    {
        if (Orders.MadeFrom(item) is not (> 0 and var tool))
        {
            return ward.Stock(item) > 0 ? new Visit(WardView.StationOf(item), Purpose.Take, item) : null;
        }
        if (coming.Remove(item) || ward.UseMachine(item) is not { } visit)
        {
            return null;
        }
        return visit.Purpose == Purpose.Take || carried.Remove(tool) ? visit
            : ward.Stock(tool) > 0 ? new Visit(WardView.StationOf(tool), Purpose.Take, tool)
            : null;
    }

    private Visit? Wrong(int right)
    {
        var others = Array.FindAll(s_shelves, shelf =>
            shelf != right && WardView.Stations._Devices_All[shelf] is { isUnlock: true, _Min: > 0 });
        if (others.Length == 0)
        {
            return null;
        }
        var wrong = others[chance.Next(others.Length)];
        return new Visit(wrong, Purpose.Take, wrong);
    }
}
