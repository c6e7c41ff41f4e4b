/*
 * Plays a hundred seeded races for three kinds of player and checks the middle place of each kind,
 * then checks milestones and the course of one race. Places takes a player's points from the
 * measured tries of the levels won and counts the rivals who have more, while Earn works with
 * averages and needs no rivals. The race is fixed by its date and the draws by their seeds, so a
 * run can be repeated.
 */
using Lumaren.Server.Calendar;
using Lumaren.Server.Events;
using Lumaren.Server.Village;
using Xunit.Abstractions;

namespace Lumaren.Server.Tests.Events;

/// <summary>How people fare against the village, in the levels that they play.</summary>
public sealed class RivalTests(ITestOutputHelper output)
{
    // Levels won on a weekend: as many as each of them plans, and some more for a gift that is near. A strong player's bring more.
    private const int Guest = 6;
    private const int Regular = 24;
    private const int Strong = 52;

    private static readonly Weekend s_race = VillageCalendar.LastRace(new(2030, 3, 1, 14, 0, 0, DateTimeKind.Utc));
    private static readonly MeasuredLevels s_levels = new(ContentStore.BuiltIn);
    private static readonly Wards s_wards = new(ContentStore.BuiltIn);

    [Theory]
    [InlineData(26)]
    [InlineData(60)]
    [InlineData(120)]
    [InlineData(180)]
    [InlineData(214)]
    public void Guests_regulars_and_strong_players_find_their_places(int level)
    {
        var (guest, regular, strong) = (Places(level, Guest), Places(level, Regular), Places(level, Strong, endless: 1.9));
        output.WriteLine($"{level}: {Middle(guest)} {Middle(regular)} {Middle(strong)}, wins {regular.Count(static place => place == 1)} and {strong.Count(static place => place == 1)} of 100");
        Assert.InRange(Middle(guest), 17, 27);
        Assert.InRange(Middle(regular), 5, 10);
        Assert.InRange(Middle(strong), 1, 3);
        Assert.DoesNotContain(1, guest);
        Assert.InRange(regular.Count(static place => place == 1), 0, 5);
        Assert.InRange(strong.Count(static place => place == 1), 40, 70);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Regulars_reach_all_milestones_in_every_ward_but_hardly_on_the_first_day_and_guests_some(int race)
    {
        var goal = ContentStore.BuiltIn.Rows<Goal>("Event_Racing_Goal")[race];
        var starts = Enumerable.Range(25, 196).ToArray();
        Assert.All(starts, level => Assert.True(Earn(level, Regular) >= goal.Milestones_3));
        Assert.All(starts, level => Assert.InRange(Earn(level, Guest), goal.Milestones_1, goal.Milestones_3));
        // Nine tenths of the 196 starts are 176.4, so with 7 wins at least 177 of them must stay
        // below the last milestone.
        Assert.True(starts.Count(level => Earn(level, 7) < goal.Milestones_3) > 0.9 * starts.Length);

        // Sums what each level brings on average over its tries with more than one value. A level
        // without such a try counts 0, where Average alone would throw on an empty list.
        double Earn(int level, int wins) =>
            Enumerable.Range(level, wins).Sum(each => s_levels[each].Tries.Where(static attempt => attempt.Length > 1).Select(attempt => attempt[race]).DefaultIfEmpty().Average());
    }

    [Fact]
    public void Only_time_decides_and_nights_bring_nothing()
    {
        var board = new Board(1, s_race.Id, 1, 30, Seed: 7, Offset: 60);
        // Two separate villages must agree, so nothing may hang on what one of them has kept from
        // earlier calls.
        var (one, other) = (Rivals(), Rivals());
        var end = new DateTimeOffset(s_race.End, TimeSpan.Zero);
        Assert.Equal(one.Play(board, s_race, end), other.Play(board, s_race, end.AddDays(9)));
        var last = one.Play(board, s_race, new(s_race.Begin, TimeSpan.Zero));
        Assert.All(last, static each => Assert.Equal((0, true), (each.Total, each.Id < 0)));
        for (var now = new DateTimeOffset(s_race.Begin, TimeSpan.Zero); now < end; now = now.AddHours(1))
        {
            var present = one.Play(board, s_race, now);
            Assert.All(present.Zip(last), static pair => Assert.True(pair.First.Total >= pair.Second.Total));
            // With an offset of 60 minutes these are the looks at UTC hours 2 to 5. Each is held
            // against the look an hour before, so the stillness reaches back into the hour before
            // 3 as well.
            if (now.AddMinutes(board.Offset).Hour is >= 3 and < 7)
            {
                Assert.Equal(last, present);
            }
            last = present;
        }
        Assert.Equal(30, last.Select(static each => each.Id).Distinct().Count());
    }

    private static IRivals Rivals() => VillageRace.Make(new Villagers(ContentStore.BuiltIn), s_levels);

    /// <summary>
    /// Takes index 50 of 100, the upper of the two middle places.
    /// </summary>
    private static int Middle(int[] places) => places.Order().ElementAt(places.Length / 2);

    /// <summary>Where somebody is in the end who wins so many levels, in a hundred races; endless ones bring him so much more than most people.</summary>
    private static int[] Places(int level, int wins, double endless = 1) => [.. Enumerable.Range(1, 100).Select(seed =>
    {
        var chance = new Random(seed);
        // Shuffles the tries of a level and takes the first, so one random try counts per level,
        // or 0 if there is none. Beyond LastLevel the points are multiplied and cut to a whole
        // number: 15 with 1.9 becomes 28.
        var points = Enumerable.Range(level, wins).Sum(each => s_levels[each].Tries.Where(static attempt => attempt.Length > 1).OrderBy(_ => chance.Next()).Select(attempt => (int)(attempt[s_race.Race] * (each > s_levels.LastLevel ? endless : 1))).FirstOrDefault());
        var board = new Board(seed, s_race.Id, s_wards.Of(level), level, seed, 0);
        // A tie goes to the player: 500 points against 700, 500 and 300 give place 2.
        return 1 + Rivals().Play(board, s_race, new(s_race.End, TimeSpan.Zero)).Count(each => each.Total > points);
    })];

    private sealed class Goal
    {
        public int Milestones_1 { get; init; }
        public int Milestones_3 { get; init; }
    }
}
