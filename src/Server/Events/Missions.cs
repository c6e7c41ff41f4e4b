using Lumaren.Server.Calendar;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Events;

/// <summary>
/// The missions of the week. Levels bring more to some of them than to others, and in each hospital to others: so everybody gets
/// one that can be done in the levels of his week, and will be done in its last days.
/// </summary>
internal sealed class Missions(ContentStore content, IChoices choices, IPeople people, MeasuredLevels levels)
{
    private const int Count = 9;
    private const int FewestForEver = 3;

    /// <summary>A mission that counts nothing for days looks broken: so many levels bring its next point, wherever the week leads.</summary>
    private const int UntilNextPoint = 4;

    /// <summary>He was not there in that week.</summary>
    private const int None = 0;

    /// <summary>
    /// So many levels a mission shall take. Whoever plays regularly wins 49 a week; runs of a rush come on top of them and count, too.
    /// </summary>
    private static readonly (int Fewest, int Most) s_usual = (39, 48);
    private static readonly (int Fewest, int Most) s_withRush = (54, 68);

    private readonly Lazy<int[]> _points = new(() => [.. Enumerable.Range(1, Count).Select(mission => content.Rows<Step>("Event_Weekly_" + mission).Values.Sum(static step => step.Goal))]);
    private readonly Lazy<int> _firstLevel = new(() => content.Table<Unlocks>("LevelUnlock_Feature")?.Level_unlock_EventWeekly ?? 1);

    /// <summary>What counts for this player in this week, and did not in the last one. It stays when he goes on to other levels.</summary>
    public int Of(long player, Period week) => choices.Choose(week.Id, player, () =>
        Draw(LevelOf(player), week, last: choices.Choose(VillageCalendar.Mission(week.Begin.AddDays(-1)).Id, player, static () => None)));

    /// <summary>Those that fit take turns.</summary>
    internal int Draw(int level, Period week, int last)
    {
        var hasRush = VillageCalendar.LastRush(week.End.AddMinutes(-1)).Begin >= week.Begin;
        var (fewest, most) = hasRush ? s_withRush : s_usual;
        var takes = Enumerable.Range(1, Count).Where(mission => mission != last && Enumerable.Range(level, fewest).All(next => levels.LevelsUntil(1, mission, next) <= UntilNextPoint))
            .Select(mission => (Mission: mission, Levels: levels.LevelsUntil(_points.Value[mission - 1], mission, level))).ToArray();
        var fitting = Array.FindAll(takes, each => each.Levels >= fewest && each.Levels <= most);
        // Whoever has won all levels stays where he is, and wants to see something new all the same.
        var least = level > levels.LastLevel && !hasRush ? FewestForEver : 1;
        if (fitting.Length < least)
        {
            fitting = [.. takes.OrderBy(each => Math.Abs(each.Levels - (fewest + most) / 2.0)).Take(least)];
        }
        return fitting[(week.Begin - DateTime.MinValue).Days / 7 % fitting.Length].Mission;
    }

    private int LevelOf(long player) => Math.Max(_firstLevel.Value, people.Find([player]).GetValueOrDefault(player)?.Level ?? 1);

    private sealed class Step
    {
        public int Goal { get; init; }
    }

    private sealed class Unlocks
    {
        public int Level_unlock_EventWeekly { get; init; }
    }
}
