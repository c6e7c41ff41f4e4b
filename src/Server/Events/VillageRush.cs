using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>How villagers play in the rush: like the person who was measured, some days better and some worse.</summary>
internal static class VillageRush
{
    private const int Count = 100;

    /// <summary>Runs on the weekend of the first of them, of the eleventh, and so on to the last.</summary>
    private static readonly double[] s_runs = [38, 25, 16, 12, 9.5, 7.5, 5.5, 4, 2.5, 1.5, 1];

    /// <summary>How well these play, next to the person who was measured: the best of them plan ahead.</summary>
    private static readonly double[] s_forms = [1.52, 1.13, 1.1, 0.95, 0.87, 0.81, 0.77, 0.73, 0.68, 0.62, 0.55];

    public static IRivals Make(Villagers villagers, MeasuredRuns runs) => new VillageRivals(villagers, Count, s_runs, (board, _, place, _, chance) =>
    {
        var measured = runs.Of(board.Ward, board.Level);
        var run = measured[chance.Next(measured.Count)];
        var form = VillageRivals.Between(s_forms, place) * (0.9 + 0.2 * chance.NextDouble());
        return new((int)(run[0] * form), Math.Max(1, (int)(run[1] * form)), IsWon: true);
    });
}
