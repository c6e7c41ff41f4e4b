using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>How villagers play in the rush: like the person who was measured, some days better and some worse.</summary>
internal static class VillageRush
{
    private const int Count = 100;

    /// <summary>Runs on the weekend of the first of them, of the eleventh, and so on to the last.</summary>
    private static readonly double[] s_runs = [30, 21, 17, 14, 11, 8.5, 6, 4, 2.5, 1.5, 1];

    public static IRivals Make(Villagers villagers, MeasuredRuns runs) => new VillageRivals(villagers, Count, s_runs, (board, _, _, chance) =>
    {
        var measured = runs.Of(board.Ward, board.Level);
        var run = measured[chance.Next(measured.Count)];
        var form = 0.7 + 0.4 * chance.NextDouble();
        return new((int)(run[0] * form), Math.Max(1, (int)(run[1] * form)), IsWon: true);
    });
}
