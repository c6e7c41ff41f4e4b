namespace Lumaren.Game;

/// <summary>
/// What patients ask for in this level: single things, and groups of two and of three. How many of each kind come is settled;
/// which ones is left to chance, but nothing comes again before everything else of its kind did.
/// </summary>
public sealed class OrderPool
{
    private const int Kinds = 3;

    private readonly List<int>[] _pools = [[], [], []];
    private readonly int[] _left = new int[Kinds];

    /// <summary>Adds every order of the level once more.</summary>
    public void Fill()
    {
        foreach (var id in GameSetting.List_ID_Order)
        {
            if (KindOf(id) is { } kind)
            {
                _pools[kind].Add(id);
            }
        }
    }

    /// <summary>Draws an order; 0 if the level has none.</summary>
    public int Draw()
    {
        var open = FindOpen();
        if (open.Length == 0)
        {
            GameSetting.NumOrder.CopyTo(_left);
            open = FindOpen();
        }
        if (open.Length == 0)
        {
            return 0;
        }
        var drawn = open[Chance.Range(0, open.Length)];
        var id = _pools[drawn][Chance.Range(0, _pools[drawn].Count)];
        Take(id);
        return id;
    }

    /// <summary>Takes an order out that a patient was given otherwise.</summary>
    public void Take(int id)
    {
        if (KindOf(id) is { } kind && _pools[kind].Remove(id))
        {
            _left[kind]--;
        }
    }

    private int[] FindOpen() => [.. Enumerable.Range(0, Kinds).Where(kind => _left[kind] > 0 && HasOrders(kind))];

    /// <summary>0 for a single thing, 1 and 2 for groups of two and of three.</summary>
    private static int? KindOf(int id) => id switch
    {
        < 200 => 0,
        > 200 and < 300 => 1,
        > 300 => 2,
        _ => null,
    };

    /// <summary>Whether the level has orders of this kind. An empty pool is filled again.</summary>
    private bool HasOrders(int kind)
    {
        if (_pools[kind].Count == 0)
        {
            _pools[kind].AddRange(GameSetting.List_ID_Order.Where(id => KindOf(id) == kind));
        }
        return _pools[kind].Count > 0;
    }
}
