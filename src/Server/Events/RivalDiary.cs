using Lumaren.Server.Calendar;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>
/// When a villager plays on a weekend, and what that brings: some sittings a day at his hours, good and bad days, and nights
/// without a point.
/// </summary>
internal sealed class RivalDiary
{
    /// <summary>Seconds between two levels.</summary>
    private const int Pause = 35;

    private const int WinsOfSitting = 7;

    /// <summary>Nobody plays longer than that at one time, or begins so late. Hours are counted on from midnight to midnight.</summary>
    private const int LongestSitting = 40 * 60;
    private const int Bedtime = 25;

    private readonly List<DateTime> _times = [];
    private readonly List<Standing> _standings = [];
    private readonly Standing _first;

    public RivalDiary(long id, Villager who, double wins, Weekend weekend, int offset, Random chance, Func<int, Random, Attempt> play)
    {
        _first = new(id, 0, 0);
        var (begin, end) = (weekend.Begin.AddMinutes(offset), weekend.End.AddMinutes(offset));
        var days = Enumerable.Range(0, (end.Date - begin.Date).Days + 1).Select(day => begin.Date.AddDays(day)).ToArray();
        var moods = Moods(who, days.Length, chance).Select((mood, day) => PlaysOn(who, days[day], begin, end) ? mood : 0).ToArray();
        if (moods.Sum() <= 0)
        {
            moods[1] = 1;
        }
        var (planned, wanted, won, standing) = (0.0, 0, 0, _first);
        for (var day = 0; day < days.Length; day++)
        {
            // What was too much for one evening comes on top of the next day.
            wanted += (int)(planned + wins * moods[day] / moods.Sum()) - (int)planned;
            planned += wins * moods[day] / moods.Sum();
            var from = days[day].AddHours(who.FirstHour()).AddMinutes(chance.Next(100));
            while (moods[day] > 0 && wanted > 0 && from < days[day].AddHours(Bedtime))
            {
                var at = from;
                for (var left = Math.Min(wanted, WinsOfSitting + chance.Next(-2, 3)); left > 0 && (at - from).TotalSeconds < LongestSitting;)
                {
                    var attempt = play(won, chance);
                    at = at.AddSeconds(attempt.Seconds + Pause);
                    if (attempt.IsWon)
                    {
                        (left, wanted, won) = (left - 1, wanted - 1, won + 1);
                        standing = standing with { Total = standing.Total + attempt.Points, Best = Math.Max(standing.Best, attempt.Points) };
                        if (at >= begin && at < end)
                        {
                            _times.Add(at.AddMinutes(-offset));
                            _standings.Add(standing);
                        }
                    }
                }
                from = at.AddMinutes(chance.Next(25, 90));
            }
        }
    }

    /// <summary>What he has reached by then.</summary>
    public Standing At(DateTimeOffset now)
    {
        var place = _times.BinarySearch(now.UtcDateTime);
        var last = place >= 0 ? place : ~place - 1;
        return last < 0 ? _first : _standings[last];
    }

    /// <summary>On the first and the last day only some hours belong to the contest.</summary>
    private static bool PlaysOn(Villager who, DateTime day, DateTime begin, DateTime end)
    {
        var from = day.AddHours(who.FirstHour());
        return from >= begin.AddHours(-1) && from.AddHours(2) < end && who.PlaysOn(day.DayOfWeek);
    }

    /// <summary>How much of it he does on each day.</summary>
    private static double[] Moods(Villager who, int days, Random chance)
    {
        var special = chance.Next(days);
        return [.. Enumerable.Range(0, days).Select(day => (0.6 + 0.8 * chance.NextDouble()) * (who.Habit switch
        {
            "late start" => day == 0 ? 0 : 1,
            "gives up early" => day == 0 ? 1 : day == 1 ? 0.5 : 0,
            "strong finish" => 0.4 + day,
            "bursts" => day == special ? 3 : 0.6,
            "pauses" => day == special ? 0 : 1,
            _ => 1,
        }))];
    }
}
