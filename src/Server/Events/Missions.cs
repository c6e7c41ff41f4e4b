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

    /// <summary>Whoever plays regularly wins 49 levels a week.</summary>
    private const int Fewest = 29;
    private const int Most = 45;
    private const int Best = 38;

    private readonly Lazy<int[]> _points = new(() => [.. Enumerable.Range(1, Count).Select(mission => content.Rows<Step>("Event_Weekly_" + mission).Values.Sum(static step => step.Goal))]);
    private readonly Lazy<int> _firstLevel = new(() => content.Read("tables/LevelUnlock_Feature.json", static file => Json.Read<Unlocks>(System.Text.Encoding.UTF8.GetString(file)))?.Level_unlock_EventWeekly ?? 1);

    /// <summary>What counts for this player in this week. It stays when he goes on to other levels.</summary>
    public int Of(long player, Period week) => choices.Choose(week.Id, player, () => Draw(LevelOf(player), week));

    /// <summary>Those that fit take turns.</summary>
    internal int Draw(int level, Period week)
    {
        var takes = Enumerable.Range(1, Count).ToDictionary(static mission => mission, mission => levels.LevelsUntil(_points.Value[mission - 1], mission, level));
        var fitting = takes.Where(static each => each.Value is >= Fewest and <= Most).Select(static each => each.Key).ToArray();
        return fitting.Length > 0
            ? fitting[(week.Begin - DateTime.MinValue).Days / 7 % fitting.Length]
            : takes.MinBy(static each => Math.Abs(each.Value - Best)).Key;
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
