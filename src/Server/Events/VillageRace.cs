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
        [44.5, 34, 28, 25, 22, 20, 18, 16, 14.5, 13, 12, 11, 10, 9, 8.2, 7.5, 6.8, 6.2, 5.6, 5, 4.5, 4, 3.6, 3.2, 2.8, 2.4, 2, 1.6, 1.3, 1];

    public static IRivals Make(Villagers villagers, MeasuredLevels levels) => new VillageRivals(villagers, Count, s_wins, (board, weekend, won, chance) =>
    {
        var attempts = levels[board.Level + won + chance.Next(-Around, Around + 1)].Tries;
        var attempt = attempts[chance.Next(attempts.Count)];
        return new(attempt[0], attempt.ElementAtOrDefault(weekend.Race), attempt.Length > 1);
    });
}
