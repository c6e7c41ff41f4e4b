/*
 * Gives the benchmarks the median of their timings, or NaN when there are none.
 */
namespace Lumaren.Benchmarks;

internal static class Statistics
{
    public static double Median(this IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        // 1, 2, 4, 9 gives 3. For an odd count both indices meet in the middle.
        return sorted.Length == 0 ? double.NaN : (sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2;
    }
}
