using System.Collections.Concurrent;

namespace Lumaren.Engine;

/// <summary>All textures by their number. Number 0 is plain white, for everything drawn without a picture.</summary>
public static class Pages
{
    private static readonly List<Page> s_all = [];
    private static readonly Lock s_lock = new();

    /// <summary>The numbers of pages that were prepared: a window copies them before they are first drawn.</summary>
    public static ConcurrentQueue<int> Ready { get; } = [];

    static Pages() => new Page(1, 1).Pixels.AsSpan().Fill(255);

    public static Page Get(int number)
    {
        lock (s_lock)
        {
            return s_all[number];
        }
    }

    internal static int Add(Page page)
    {
        lock (s_lock)
        {
            s_all.Add(page);
            return s_all.Count - 1;
        }
    }
}
