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

    /// <summary>The week whose mission runs, from Wednesday to Wednesday.</summary>
    public static Period Mission(DateTime now)
    {
        var day = DayOf(now);
        var first = day.AddDays(-(((int)day.DayOfWeek - (int)DayOfWeek.Wednesday + 7) % 7));
        return new(IdOf(first), first.AddHours(Hour), first.AddDays(7).AddHours(Hour));
    }

    /// <summary>The race that was announced last: on Thursday, for Friday to Monday.</summary>
    public static Weekend LastRace(DateTime now) => Last(now, isRace: true);

    /// <summary>The rush that has begun last, on a Friday.</summary>
    public static Weekend LastRush(DateTime now) => Last(now, isRace: false);

    private static Weekend Last(DateTime now, bool isRace)
    {
        // A race is spoken of a day before.
        var early = isRace ? 1 : 0;
        var day = DayOf(now).AddDays(early);
        var friday = day.AddDays(-(((int)day.DayOfWeek - (int)DayOfWeek.Friday + 7) % 7));
        while (!Fits(friday))
        {
            friday = friday.AddDays(-7);
        }
        var next = friday.AddDays(7);
        while (!Fits(next))
        {
            next = next.AddDays(7);
        }
        return new(
            IdOf(friday), isRace ? 1 + Turn(friday) / 2 % 2 : 0, friday.AddDays(-early).AddHours(Hour),
            friday.AddHours(Hour), friday.AddDays(3).AddHours(Hour), next.AddDays(-early).AddHours(Hour));

        bool Fits(DateTime first) => !IsInFashionWeek(first) && Turn(first) % 2 == 0 == isRace;
    }

    /// <summary>One Friday of each month belongs to fashion.</summary>
    private static bool IsInFashionWeek(DateTime friday) => friday.Day >= FirstDayOfFashion && friday.Day < FirstDayOfFashion + DaysOfFashion;

    /// <summary>Counts the weekends on which the village plays: race and rush take turns.</summary>
    private static int Turn(DateTime friday)
    {
        var passed = friday.Year * 12 + friday.Month - 1 + (friday.Day >= FirstDayOfFashion ? 1 : 0);
        return (int)(friday - DateTime.MinValue).TotalDays / 7 - passed;
    }

    /// <summary>The day of the calendar, which begins at the hour of all events.</summary>
    private static DateTime DayOf(DateTime now) => now.AddHours(-Hour).Date;

    private static DateTime FirstOfMonth(DateTime day) => day.AddDays(1 - day.Day);

    private static int IdOf(DateTime day) => MonthOf(day) * 100 + day.Day;

    private static int MonthOf(DateTime day) => day.Year * 100 + day.Month;
}
