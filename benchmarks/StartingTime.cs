using System.Diagnostics;

namespace Lumaren.Benchmarks;

/// <summary>
/// From the start of the process to the first picture of a room, and to a map that takes clicks, against the first picture of
/// an empty window, in turn.
/// </summary>
internal sealed class StartingTime : IBenchmark
{
    /// <summary>Both programs say this when their first picture is shown.</summary>
    public const string Sign = "The first picture is shown.";

    /// <summary>The game says this when the player can click.</summary>
    public const string MapSign = "The map is open.";

    /// <summary>The last piece of the loading bar and the first moment of the map take this long on purpose.</summary>
    private const double Meant = 1.1;

    private const int Starts = 9;

    public string Name => "start";

    public IEnumerable<Figure> Measure()
    {
        var game = new List<double>();
        var map = new List<double>();
        var again = new List<double>();
        var empty = new List<double>();
        var known = Directory.CreateTempSubdirectory("lumaren-").FullName;
        PlayMuch(known);
        // The first start of each reads its files from the disk and does not count.
        for (var i = 0; i <= Starts; i++)
        {
            // Each time as a new player, who downloads everything.
            var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
            map.Add(Start("Lumaren", MapSign, "--save", folder));
            game.Add(Start("Lumaren", Sign, "--level", "1", "--save", folder));
            again.Add(Start("Lumaren", MapSign, "--save", known));
            empty.Add(Start("Lumaren.Benchmarks", Sign, EmptyWindow.Word));
            Directory.Delete(folder, recursive: true);
        }
        Directory.Delete(known, recursive: true);
        var (gameTime, mapTime, emptyTime) = (game.Skip(1).Median(), map.Skip(1).Median(), empty.Skip(1).Median());
        yield return new("Start to the first room, milliseconds", gameTime * 1000);
        yield return new("Start of an empty window, milliseconds", emptyTime * 1000);
        yield return new("Start to the first room / start of an empty window", gameTime / emptyTime, Limit: 2);
        yield return new("Start to a map that takes clicks, milliseconds", mapTime * 1000, Limit: 3000);
        yield return new("The same for somebody with all outfits, whom the server knows", again.Skip(1).Median() * 1000, Limit: 3000);
        yield return new("The first of both without meant waits / start of an empty window", (mapTime - Meant) / emptyTime, Limit: 3);
    }

    /// <summary>Fills the folder of somebody who has come far.</summary>
    private static void PlayMuch(string folder)
    {
        using var progress = new PreferenceFile(folder);
        using var game = HeadlessGame.Start(progress: progress);
        DataManager.Instance.GetDataWorldmap(1).Level = 40;
        FullWardrobe.Open();
    }

    private static double Start(string name, string sign, params string[] words)
    {
        var watch = Stopwatch.StartNew();
        using var program = new WatchedProgram(name, words);
        return program.WaitFor(sign) ? watch.Elapsed.TotalSeconds : double.NaN;
    }
}
