namespace Lumaren.Game;

/// <summary>Tells everybody who listens to a name, in the order of their priorities.</summary>
public class PriorityEventDispatcher<K, T> where K : struct, Enum
{
    private readonly Dictionary<K, PriorityList<Listener>> nameToEvent = [];

    public delegate void Handler(K key, T? data);

    /// <summary>While set, nothing is told, and nothing is made up for later.</summary>
    public bool Paused { get; set; }

    public void AddListener(K key, Handler handler, int priority = 0)
    {
        if (!nameToEvent.TryGetValue(key, out var listeners))
        {
            nameToEvent.Add(key, listeners = new PriorityList<Listener>());
        }
        if (listeners.Exists(each => each.Handler == handler))
        {
            Log.Warning($"PriorityEventDispatcher::AddListener : ({key}, {handler}) already added");
            return;
        }
        listeners.Add(new Listener(priority, handler));
    }

    public void RemoveListener(K key, Handler handler)
    {
        if (nameToEvent.TryGetValue(key, out var listeners))
        {
            listeners.RemoveAll(each => each.Handler == handler);
        }
    }

    public void RemoveAllListeners() => nameToEvent.Clear();

    /// <summary>Calls the listeners of this moment; whoever comes or goes meanwhile counts from the next time on.</summary>
    public void Dispatch(K key, T? data = default)
    {
        if (!Paused && nameToEvent.TryGetValue(key, out var listeners))
        {
            foreach (var listener in listeners.Copy())
            {
                listener.Handler(key, data);
            }
        }
    }

    private sealed record Listener(int Priority, Handler Handler) : IComparable<Listener>
    {
        public int CompareTo(Listener? other) => Priority.CompareTo(other?.Priority);
    }
}
