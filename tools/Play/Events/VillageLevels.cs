using System.Text.Json;
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Events;

/// <summary>Writes down for the server what each level brings to missions and races.</summary>
internal static class VillageLevels
{
    private const string Table = "Village_Levels.json";

    /// <summary>Missions count nine kinds of work, and races two.</summary>
    private const int RaceKinds = 2;

    public static void Run(PlayOptions options, Report report)
    {
        using var workers = new Workers(options.Processes);
        using var notes = LevelNotes.Take(options, workers, report);
        var played = PlayedLevels.Read(notes.Path);
        using var game = HeadlessGame.Start();
        var rows = played.All.Concat(played.Endless.OrderBy(static each => each.Key).Select(static each => each.Value)).Select(Measure);
        // A row a line, so that changes can be read.
        File.WriteAllText(
            Path.Combine(options.Folder, Table),
            "{\n" + string.Join(",\n", rows.Select(static (row, index) => $"  \"{index + 1}\": {JsonSerializer.Serialize(row)}")) + "\n}\n");
    }

    private static Row Measure(PlayedLevel[] attempts)
    {
        var tries = attempts.Select(static attempt => (attempt.IsWon, attempt.Seconds, Ward: Live(attempt))).ToArray();
        var wards = tries.Where(static each => each.IsWon).DefaultIfEmpty(tries[0]).Select(static each => each.Ward).ToArray();
        return new(
            [.. Enumerable.Range(0, MissionKind.Count).Select(mission => Math.Round(wards.Average(ward => ward.MissionPoints[mission]), 1))],
            [.. tries.Select(static each => (int[])[(int)each.Seconds, .. each.IsWon ? each.Ward.RacePoints[1..(RaceKinds + 1)] : []])]);
    }

    /// <summary>Lets all happen again that was done in the ward.</summary>
    private static WardRun Live(PlayedLevel level)
    {
        (GameSetting.IDHospital, GameSetting.Ward) = (level.Hospital, new());
        foreach (var deed in level.Deeds)
        {
            for (var times = 0; times < deed.Times; times++)
            {
                Deeds.Repeat(deed.Name, deed.What);
            }
        }
        return GameSetting.Ward;
    }

    private sealed record Row(double[] Missions, int[][] Tries);
}
