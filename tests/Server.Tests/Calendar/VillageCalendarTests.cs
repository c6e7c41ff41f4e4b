/*
 * Checks the dates that VillageCalendar computes for seasons, fashion weeks, races, rushes and
 * missions. Everything in it turns at 13:00, not at midnight, and an id is made of the date on
 * which the period began. The tables try the minutes around a change, while the weekends are
 * scanned hour by hour over three years, because their rules concern neighbours.
 */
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

    /// <summary>
    /// What counts is the last week that has begun, even if it is over: on 1 March it is still that
    /// of 10 February. The next takes its place on the tenth at 13:00.
    /// </summary>
    [Theory]
    [InlineData("2030-02-10 12:59", 203001, "2030-01-10 13:00", "2030-01-17 13:00")]
    [InlineData("2030-02-10 13:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2030-02-28 23:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2030-03-01 14:00", 203002, "2030-02-10 13:00", "2030-02-17 13:00")]
    [InlineData("2031-01-05 14:00", 203012, "2030-12-10 13:00", "2030-12-17 13:00")]
    public void A_fashion_week_begins_on_the_tenth(string now, int id, string begin, string end) =>
        Assert.Equal(new Period(id, At(begin), At(end)), VillageCalendar.LastFashionWeek(At(now)));

    [Fact]
    public void Races_and_rushes_take_turns_for_ever_and_leave_fashion_alone()
    {
        var weekends = new List<Weekend>();
        for (var now = At("2029-12-30"); now < At("2033-01-01"); now = now.AddHours(1))
        {
            var (race, rush) = (VillageCalendar.LastRace(now), VillageCalendar.LastRush(now));
            // At any hour there is a race already announced and a rush already begun, and neither
            // is over yet.
            Assert.True(race.Announced <= now && now < race.Over && rush.Begin <= now && now < rush.Over);
            weekends.AddRange(new[] { race, rush }.Where(each => weekends.TrueForAll(known => known.Id != each.Id)));
        }
        weekends.Sort(static (one, other) => one.Begin.CompareTo(other.Begin));
        // Friday 13:00 and 72 hours make Monday 13:00.
        Assert.All(weekends, static each => Assert.Equal((DayOfWeek.Friday, 13, 72), (each.Begin.DayOfWeek, each.Begin.Hour, (each.End - each.Begin).TotalHours)));
        Assert.All(weekends, static each => Assert.False(VillageCalendar.LastFashionWeek(each.Begin) is var week && each.Begin < week.End));
        // Race is 0 for a rush, so of two neighbours exactly one must have 0.
        Assert.All(weekends.Zip(weekends.Skip(1)), static pair => Assert.NotEqual(pair.First.Race == 0, pair.Second.Race == 0));
        // Races are taken two by two, and each full pair must hold two different ones. A single
        // one left at the end is passed over.
        Assert.All(weekends.Where(static each => each.Race > 0).Chunk(2).Where(static pair => pair.Length == 2), static pair => Assert.NotEqual(pair[0].Race, pair[1].Race));
        // Three or four of them a month.
        Assert.InRange(weekends.Count, 36 * 3, 36 * 4);
    }

    /// <summary>
    /// 2 January 2030 is a Wednesday: a minute before 13:00 the week of 26 December still runs.
    /// </summary>
    [Theory]
    [InlineData("2030-01-02 12:59", 20291226)]
    [InlineData("2030-01-02 13:00", 20300102)]
    [InlineData("2030-01-09 12:59", 20300102)]
    public void Missions_change_on_Wednesdays(string now, int id)
    {
        var week = VillageCalendar.Mission(At(now));
        Assert.Equal((id, 7.0), (week.Id, (week.End - week.Begin).TotalDays));
    }

    private static DateTime At(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
