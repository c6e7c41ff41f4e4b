using Lumaren.Server.Calendar;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>
/// The villagers in a contest. All that they will do is written down when somebody first looks at their board; after that only the
/// clock decides how they stand.
/// </summary>
/// <param name="villagers">All who live there.</param>
/// <param name="count">How many take part.</param>
/// <param name="wins">How much the first of them plays, the second, and so on; between these, in between.</param>
/// <param name="play">Lets one of them play once: by his strength, 0 for the first and 1 for the last of them, and the levels or runs that he has won before.</param>
internal sealed class VillageRivals(Villagers villagers, int count, double[] wins, Func<Board, Weekend, double, int, Random, Attempt> play) : IRivals
{
    private const int MostBoards = 200;
    private const double Luck = 0.8;

    private readonly Lock _turn = new();
    private readonly Dictionary<int, RivalDiary[]> _diaries = [];

    public IReadOnlyList<Standing> Play(Board board, Weekend weekend, DateTimeOffset now)
    {
        RivalDiary[]? diaries;
        lock (_turn)
        {
            if (!_diaries.TryGetValue(board.Id, out diaries))
            {
                if (_diaries.Count >= MostBoards)
                {
                    _diaries.Clear();
                }
                _diaries.Add(board.Id, diaries = Write(board, weekend));
            }
        }
        return [.. diaries.Select(diary => diary.At(now))];
    }

    private RivalDiary[] Write(Board board, Weekend weekend)
    {
        var chance = new Random(board.Seed);
        var chosen = villagers.All.Select(each => (each.Key, each.Value, Order: chance.Next())).OrderBy(static each => each.Order).Take(count)
            // Whoever plays much in daily life does so here as a rule, too.
            .Select(each => (each.Key, each.Value, Form: (each.Value.Pace + 1) * Math.Exp(Luck * (2 * chance.NextDouble() - 1))))
            .OrderByDescending(static each => each.Form).ToArray();
        return [.. chosen.Select((each, place) => new RivalDiary(
            -each.Key, each.Value, Between(wins, PlaceOf(place)) * (0.85 + 0.3 * chance.NextDouble()), weekend, board.Offset, new Random(chance.Next()),
            (won, own) => play(board, weekend, PlaceOf(place), won, own)))];

        double PlaceOf(int place) => place / Math.Max(1.0, count - 1);
    }

    /// <summary>What lies so far from the first value to the last one, from 0 to 1.</summary>
    internal static double Between(double[] values, double place)
    {
        var at = place * (values.Length - 1);
        var (before, share) = ((int)at, at - (int)at);
        return before + 1 < values.Length ? values[before] * (1 - share) + values[before + 1] * share : values[^1];
    }
}
