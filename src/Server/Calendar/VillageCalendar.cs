namespace Lumaren.Server.Calendar;

/// <summary>
/// What runs in the village, and when. All of it follows from the date, so that nobody ever has to enter anything: also after a
/// year's sleep the server knows what day it is.
/// </summary>
internal static class VillageCalendar
{
    /// <summary>Everything begins and ends at this hour of world time, when most of the world is awake.</summary>
    private const int Hour = 13;

    private const int FirstDayOfFashion = 10;
    private const int DaysOfFashion = 7;

    /// <summary>The season that runs: one a month.</summary>
    public static Period Season(DateTime now)
    {
        var first = FirstOfMonth(DayOf(now));
        return new(MonthOf(first), first.AddHours(Hour), first.AddMonths(1).AddHours(Hour));
    }

    /// <summary>The fashion week that has begun last. It may be over.</summary>
    public static Period LastFashionWeek(DateTime now)
    {
        var first = FirstOfMonth(DayOf(now).AddDays(1 - FirstDayOfFashion)).AddDays(FirstDayOfFashion - 1);
        return new(MonthOf(first), first.AddHours(Hour), first.AddDays(DaysOfFashion).AddHours(Hour));
    }

    /// <summary>The day of the calendar, which begins at the hour of all events.</summary>
    private static DateTime DayOf(DateTime now) => now.AddHours(-Hour).Date;

    private static DateTime FirstOfMonth(DateTime day) => day.AddDays(1 - day.Day);

    private static int MonthOf(DateTime day) => day.Year * 100 + day.Month;
}
