using Lumaren.Server.Calendar;

namespace Lumaren.Play.Events;

/// <summary>Two weeks with two missions: a race on the first weekend, a rush on the second one.</summary>
/// <param name="Begin">The Wednesday on which the first mission begins.</param>
internal sealed record EventWeeks(DateTime Begin)
{
    public const int Days = 14;

    public DateTimeOffset End => At(Begin.AddDays(Days));

    public Weekend Race => VillageCalendar.LastRace(Begin.AddDays(3));

    public Weekend Rush => VillageCalendar.LastRush(Begin.AddDays(10));

    public Period[] Missions => [VillageCalendar.Mission(Begin), VillageCalendar.Mission(Begin.AddDays(7))];

    /// <summary>The first ones of a year.</summary>
    /// <param name="race">What counts in their race, 1 or 2.</param>
    public static EventWeeks Find(int year, int race)
    {
        var begin = VillageCalendar.Mission(new(year, 1, 10, 0, 0, 0, DateTimeKind.Utc)).Begin;
        while (!(new EventWeeks(begin) is var weeks && weeks.Race.Begin == begin.AddDays(2) && weeks.Race.Race == race && weeks.Rush.Begin == begin.AddDays(9)))
        {
            begin = begin.AddDays(7);
        }
        return new(begin);
    }

    public static DateTimeOffset At(DateTime moment) => new(moment, TimeSpan.Zero);
}
