using System.Collections;

namespace Lumaren.Game;

/// <summary>A list in ascending order. Where a newcomer stands among its equals follows from how its place is searched.</summary>
public sealed class PriorityList<T> : IEnumerable<T> where T : IComparable<T>
{
    private readonly List<T> data = [];

    public int Count => data.Count;

    public T this[int index] => data[index];

    /// <summary>Before its equals, except when the last item is one: then behind it.</summary>
    public void Add(T item) => data.Insert(PlaceOf(item), item);

    public int RemoveAll(Predicate<T> match) => data.RemoveAll(match);

    public bool Exists(Predicate<T> match) => data.Exists(match);

    public PriorityList<T> Copy()
    {
        var copy = new PriorityList<T>();
        copy.data.AddRange(data);
        return copy;
    }

    public IEnumerator<T> GetEnumerator() => data.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private int PlaceOf(T item)
    {
        if (data.Count == 0 || item.CompareTo(data[0]) <= 0)
        {
            return 0;
        }
        if (item.CompareTo(data[^1]) >= 0)
        {
            return data.Count;
        }
        var (low, high) = (0, data.Count - 1);
        while (low < high - 1)
        {
            var middle = (low + high) / 2;
            if (item.CompareTo(data[middle]) <= 0)
            {
                high = middle;
            }
            else
            {
                low = middle;
            }
        }
        return low + 1;
    }
}
