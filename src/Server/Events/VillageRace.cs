using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>How villagers race: in the levels that their players have before them, as these were really played.</summary>
internal static class VillageRace
{
    private const int Count = 30;

    /// <summary>So far from the first player's level they begin.</summary>
    private const int Around = 5;

    /// <summary>Levels won on the weekend by the first of them, the second, and so on to the last.</summary>
    private static readonly double[] s_wins =
        [52, 42, 35.5, 31, 28, 25.5, 23.5, 21.7, 19.7, 18, 16.3, 15, 13.5, 12.2, 11, 10, 9.1, 8.3, 7.5, 6.7, 6, 5.2, 4.5, 3.9, 3.3, 2.8, 2.3, 1.8, 1.4, 1];

    /// <summary>After the last level come endless ones. There the first of them earn more than the person who was measured: they plan ahead.</summary>
    private static readonly double[] s_endless = [1.9, 1.2, 1, 1];

    public static IRivals Make(Villagers villagers, MeasuredLevels levels) => new VillageRivals(villagers, Count, s_wins, (board, weekend, place, won, chance) =>
    {
        var level = board.Level + won + chance.Next(-Around, Around + 1);
        var attempts = levels[level].Tries;
        var attempt = attempts[chance.Next(attempts.Count)];
        var form = level > levels.LastLevel ? VillageRivals.Between(s_endless, place) : 1;
        return new(attempt[0], (int)(form * attempt.ElementAtOrDefault(weekend.Race)), attempt.Length > 1);
    });
}
