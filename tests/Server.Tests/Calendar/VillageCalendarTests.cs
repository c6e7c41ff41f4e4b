using System.Globalization;
using Lumaren.Server.Calendar;

namespace Lumaren.Server.Tests.Calendar;

public sealed class VillageCalendarTests
{
    [Theory]
    [InlineData("2030-02-28 12:59", 203002, "2030-02-01 13:00", "2030-03-01 13:00")]
    [InlineData("2030-03-01 12:59", 203002, "2030-02-01 13:00", "2030-03-01 13:00")]
    [InlineData("2030-03-01 13:00", 203003, "2030-03-01 13:00", "2030-04-01 13:00")]
    [InlineData("2031-01-01 00:00", 203012, "2030-12-01 13:00", "2031-01-01 13:00")]
    public void A_season_lasts_from_the_first_to_the_first(string now, int id, string begin, string end) =>
        Assert.Equal(new Period(id, At(begin), At(end)), VillageCalendar.Season(At(now)));

    [Theory]
    [InlineData("2030-02-10 12:59", 203001, "2030-01-10 13:00", "2030-01-17 13:00")]
    [InlineData("2030-02-10 13:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2030-02-28 23:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2030-03-01 14:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2031-01-05 14:00", 203012, "2030-12-10 13:00", "2030-12-17 13:00")]
    public void A_fashion_week_begins_on_the_tenth(string now, int id, string begin, string end) =>
        Assert.Equal(new Period(id, At(begin), At(end)), VillageCalendar.LastFashionWeek(At(now)));

    private static DateTime At(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
