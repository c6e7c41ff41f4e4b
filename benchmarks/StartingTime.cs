using System.Diagnostics;
using System.Globalization;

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
        var empty = new List<double>();
        var map = new List<double>();
        var rooms = Levels.Hospitals.ToDictionary(static hospital => hospital, static _ => new List<double>());
        var maps = Levels.Hospitals.ToDictionary(static hospital => hospital, static _ => new List<double>());
        var returns = new List<double>();
        var friend = PlayMuch(Levels.Hospitals.Last());
        var known = Levels.Hospitals.ToDictionary(static hospital => hospital, PlayMuch);
        // The first start of each reads its files from the disk and does not count.
        for (var i = 0; i <= Starts; i++)
        {
            empty.Add(Start(WatchedProgram.Self, Sign, EmptyWindow.Word));
            // As a new player, who downloads everything.
            map.Add(StartAnew(MapSign));
            SleepingVillage.Sleep(friend);
            returns.Add(Start(WatchedProgram.Game, MapSign, "--save", friend));
            foreach (var hospital in Levels.Hospitals)
            {
                var level = Levels.FirstOf(hospital).ToString(CultureInfo.InvariantCulture);
                rooms[hospital].Add(StartAnew(Sign, "--hospital", hospital.ToString(CultureInfo.InvariantCulture), "--level", level));
                maps[hospital].Add(Start(WatchedProgram.Game, MapSign, "--save", known[hospital]));
            }
        }
        foreach (var folder in known.Values.Append(friend))
        {
            Directory.Delete(folder, recursive: true);
        }
        var (mapTime, emptyTime) = (map.Skip(1).Median(), empty.Skip(1).Median());
        yield return new("Start of an empty window, milliseconds", emptyTime * 1000);
        yield return new("Start to a map that takes clicks, milliseconds", mapTime * 1000, Limit: 3000);
        yield return new("The same without meant waits / start of an empty window", (mapTime - Meant) / emptyTime, Limit: 3);
        yield return new("Start to the map of a team that has slept for a year", returns.Skip(1).Median() * 1000, Limit: 3000);
        foreach (var hospital in Levels.Hospitals)
        {
            var roomTime = rooms[hospital].Skip(1).Median();
            yield return new($"Hospital {hospital}: start to the first room, milliseconds", roomTime * 1000);
            yield return new("The same / start of an empty window", roomTime / emptyTime, Limit: 2);
            yield return new("Start to its map with all outfits, milliseconds", maps[hospital].Skip(1).Median() * 1000, Limit: 3000);
        }
    }

    /// <summary>Fills the folder of somebody who has come to the end of a hospital and whom the server knows.</summary>
    private static string PlayMuch(int hospital)
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        using var progress = new PreferenceFile(folder);
        using var game = HeadlessGame.Start(progress: progress);
        GameSetting.IDHospital = hospital;
        DataManager.Instance.GetDataWorldmap(1).Level = Levels.LastOf(hospital);
        FullWardrobe.Open();
        return folder;
    }

    private static double StartAnew(string sign, params string[] words)
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var seconds = Start(WatchedProgram.Game, sign, [.. words, "--save", folder]);
        Directory.Delete(folder, recursive: true);
        return seconds;
    }

    private static double Start(string path, string sign, params string[] words)
    {
        var watch = Stopwatch.StartNew();
        using var program = new WatchedProgram(path, words);
        return program.WaitFor(sign) ? watch.Elapsed.TotalSeconds : double.NaN;
    }
}
