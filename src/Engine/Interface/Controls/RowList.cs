namespace Lumaren.Engine;

/// <summary>
/// A list of any length with as many rows as can be seen: those that leave at one end come back at the other. It stands on
/// the content of a <see cref="ScrollView"/>.
/// </summary>
/// <param name="pitch">Way from row to row.</param>
/// <param name="make">Makes a row.</param>
/// <param name="show">Fills a row with the item of this place.</param>
public sealed class RowList<TRow>(float pitch, Func<TRow> make, Action<TRow, int> show) : Component
    where TRow : Box
{
    private readonly List<(int Place, TRow Row)> _shown = [];
    private readonly Stack<TRow> _spare = [];
    private int _count;

    /// <summary>Kept free at both ends, for what reaches beyond the rows.</summary>
    public float Air { get; init; }

    /// <summary>Kept free behind the last row as well, from the next <see cref="Refresh"/> on.</summary>
    public float Room { get; set; }

    /// <summary>How many items there are.</summary>
    public int Count
    {
        get => _count;
        set
        {
            _count = value;
            Refresh();
        }
    }

    private Box Content => (Box)Object;

    /// <summary>The items have changed: fills all rows again.</summary>
    public void Refresh()
    {
        Content.Size = new(Content.Size.X, _count * pitch + 2 * Air + Room);
        PutAside(0, 0);
        Follow();
    }

    protected internal override void OnCreate() => Refresh();

    protected internal override void OnLateFrame() => Follow();

    private void Follow()
    {
        if (Object.Parent?.Get<ScrollView>() is not { } view)
        {
            return;
        }
        // One more at each end, so that none is missing while the list moves.
        var first = Math.Clamp((int)((view.Offset.Y - Air) / pitch) - 1, 0, _count);
        var next = Math.Clamp((int)((view.Offset.Y - Air + view.Box.Size.Y) / pitch) + 2, first, _count);
        PutAside(first, next);
        for (var place = first; place < next; place++)
        {
            if (!IsShown(place))
            {
                var row = Take();
                row.Anchor = new(row.Anchor.Min with { Y = 1 }, row.Anchor.Max with { Y = 1 });
                row.At = new(row.At.X, -Air - place * pitch);
                _shown.Add((place, row));
                show(row, place);
            }
        }
    }

    private bool IsShown(int place)
    {
        foreach (var shown in _shown)
        {
            if (shown.Place == place)
            {
                return true;
            }
        }
        return false;
    }

    private TRow Take()
    {
        if (_spare.TryPop(out var row))
        {
            row.Active = true;
            return row;
        }
        row = make();
        Object.Add(row);
        return row;
    }

    private void PutAside(int first, int next)
    {
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            var (place, row) = _shown[i];
            if (place < first || place >= next)
            {
                row.Active = false;
                _spare.Push(row);
                _shown.RemoveAt(i);
            }
        }
    }
}
