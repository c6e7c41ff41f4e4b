using System.Diagnostics;

namespace Lumaren.Benchmarks;

/// <summary>
/// How much memory the game takes beyond an empty window: on the map, in a ward, and when a player has seen everything that is
/// drawn.
/// </summary>
internal sealed class MemoryUse : IBenchmark
{
    private const double Limit = 350;

    /// <summary>By then all pictures have become sharp.</summary>
    private static readonly TimeSpan s_settled = TimeSpan.FromSeconds(5);

    public string Name => "memory";

    public IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var empty = MemoryOf(WatchedProgram.Self, StartingTime.Sign, EmptyWindow.Word);
        yield return new("An empty window, megabytes", empty);
        yield return new("The map, megabytes more", MemoryOf(WatchedProgram.Game, StartingTime.MapSign, "--save", folder) - empty, Limit);
        yield return new("A ward, megabytes more", MemoryOf(WatchedProgram.Game, StartingTime.Sign, "--level", "40", "--save", folder) - empty, Limit);
        Directory.Delete(folder, recursive: true);
        using var window = new RoundTrip();
        window.Run();
        yield return new("The map after all screens, wards and maps, megabytes more", Environment.WorkingSet / 1e6 - empty, Limit);
        yield return new("The most on the way there, one screen a second, megabytes more", Process.GetCurrentProcess().PeakWorkingSet64 / 1e6 - empty);
    }

    private static double MemoryOf(string path, string sign, params string[] words)
    {
        using var program = new WatchedProgram(path, words);
        if (!program.WaitFor(sign))
        {
            return double.NaN;
        }
        Thread.Sleep(s_settled);
        return program.Memory;
    }
}
