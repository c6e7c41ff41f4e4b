using System.Diagnostics;

namespace Lumaren.Benchmarks;

/// <summary>From the start of the process to the first picture: the room of the game against an empty window, in turn.</summary>
internal sealed class StartingTime : IBenchmark
{
    /// <summary>Both programs say this when their first picture is shown.</summary>
    public const string Sign = "The first picture is shown.";

    private const int Starts = 9;

    public string Name => "start";

    public IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var game = new List<double>();
        var empty = new List<double>();
        // The first start of each reads its files from the disk and does not count.
        for (var i = 0; i <= Starts; i++)
        {
            game.Add(Start("Lumaren", "--level", "1", "--save", folder));
            empty.Add(Start("Lumaren.Benchmarks", EmptyWindow.Word));
        }
        Directory.Delete(folder, recursive: true);
        var (gameTime, emptyTime) = (game.Skip(1).Median(), empty.Skip(1).Median());
        yield return new("Start to the first room, milliseconds", gameTime * 1000);
        yield return new("Start of an empty window, milliseconds", emptyTime * 1000);
        yield return new("Start to the first room / start of an empty window", gameTime / emptyTime, Limit: 2);
    }

    private static double Start(string program, params string[] words)
    {
        var path = Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? program + ".exe" : program);
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(new ProcessStartInfo(path, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        process.ErrorDataReceived += static (_, _) => { };
        process.BeginErrorReadLine();
        try
        {
            while (process.StandardOutput.ReadLine() is { } line)
            {
                if (line.EndsWith(Sign, StringComparison.Ordinal))
                {
                    return watch.Elapsed.TotalSeconds;
                }
            }
            return double.NaN;
        }
        finally
        {
            process.Kill();
            process.WaitForExit();
        }
    }
}
