namespace Lumaren.Benchmarks;

/// <summary>The levels of the hospitals, counted through all of them.</summary>
internal static class Levels
{
    private static readonly int[] s_counts = [40, 60, 60, 60];

    /// <summary>The numbers of all hospitals.</summary>
    public static IEnumerable<int> Hospitals => Enumerable.Range(1, s_counts.Length);

    public static int CountOf(int hospital) => s_counts[hospital - 1];

    public static int FirstOf(int hospital) => LastOf(hospital - 1) + 1;

    public static int LastOf(int hospital) => s_counts.Take(hospital).Sum();
}
