namespace Lumaren.Server.Village;

/// <summary>
/// How far villagers have come. It follows from the date alone: whatever players do, and whether the server sleeps or not. Each
/// begins again after some months, all on different days, so that there is always somebody to overtake.
/// </summary>
internal static class VillagerProgress
{
    /// <summary>They begin when players can join teams.</summary>
    private const int First = 25;

    /// <summary>Nobody wins more on one day.</summary>
    private const int MostWins = 15;

    /// <summary>The fewest days until somebody begins again, and how many more these can be.</summary>
    private const int ShortestRound = 120;
    private const int MoreDays = 61;

    private const double HoursOfPlay = 4;

    /// <summary>Levels that a villager has won by then.</summary>
    /// <param name="id">His row in the table.</param>
    /// <param name="who">How he plays.</param>
    /// <param name="now">The time where he lives.</param>
    public static int Wins(int id, Villager who, DateTime now)
    {
        var length = ShortestRound + id * 7 % MoreDays;
        var (round, days) = Math.DivRem(DateOnly.FromDateTime(now).DayNumber + id * 37, length);
        var chance = new Random(HashOf(id, round));
        var won = First;
        for (var ago = days; ago > 0; ago--)
        {
            won += WinsOf(who, now.DayOfWeek, ago, chance);
        }
        var played = Math.Clamp((now.TimeOfDay.TotalHours - who.FirstHour()) / HoursOfPlay, 0, 1);
        return won + (int)(WinsOf(who, now.DayOfWeek, 0, chance) * played);
    }

    /// <summary>Good days and bad days, and for some only weekends.</summary>
    private static int WinsOf(Villager who, DayOfWeek today, int ago, Random chance)
    {
        var (mood, luck) = (2 * chance.NextDouble() - 1, chance.NextDouble());
        var day = (DayOfWeek)(((int)today - ago % 7 + 7) % 7);
        if (who.Pace == 0 || !who.PlaysOn(day))
        {
            return 0;
        }
        var usual = who.Hours == "weekend" ? who.Pace * 3.5 : who.Pace;
        return (int)(usual * (1 + mood * Math.Min(0.7, (MostWins - 1) / usual - 1)) + luck);
    }

    private static int HashOf(int id, int round) => unchecked(id * 7919 + round * 104_729);
}
