namespace Lumaren.Server.Teams;

/// <summary>
/// Boards as they were counted last. In a club that takes no time, and every look counts anew. Where thousands play, everybody else
/// waits meanwhile: what took long is shown to all for a while.
/// </summary>
internal sealed class KeptBoards<T>(TimeProvider time)
{
    private const int TimesAsLong = 20;

    private static readonly TimeSpan s_long = TimeSpan.FromMilliseconds(50);

    private readonly Dictionary<string, (T Board, DateTimeOffset Counted, TimeSpan Took)> _last = [];

    /// <param name="country">Whose board it is; the world's if it is empty.</param>
    /// <param name="count">Counts it anew.</param>
    public T Get(string country, Func<string, T> count)
    {
        // Whoever comes while it is counted waits for that, and begins no count of his own.
        lock (_last)
        {
            var now = time.GetUtcNow();
            if (_last.TryGetValue(country, out var last) && now >= last.Counted && now < last.Counted + TimesAsLong * last.Took)
            {
                return last.Board;
            }
            var board = count(country);
            var counted = time.GetUtcNow();
            if (counted - now > s_long)
            {
                _last[country] = (board, counted, counted - now);
            }
            return board;
        }
    }
}
