using System.Diagnostics;
using System.Globalization;
using Lumaren.Play.Balancing;

namespace Lumaren.Play;

/// <summary>Measures how much faster than real time the game runs when the ward is full and everything works.</summary>
internal static class SpeedTest
{
    private const int Wanted = 300;
    private const int Seconds = 1200;

    public static int Run(PlayOptions options)
    {
        // The last level, with everything bought, and more patients than can ever be healed.
        using var level = new LevelGame(new LevelRun(options.Hospital, 40, Seed: 1, IsPerfect: true, [.. Enumerable.Repeat(10_000, 39)]));
        (GameSetting.Cus, GameSetting.TimeInit, CusController.TimeWait_Cus) = (int.MaxValue, 1, 1000);
        // A long time, until the runtime has found its best code.
        Pass(level, Seconds);
        var healed = GameSetting._CusFinishOrder;
        var watch = Stopwatch.StartNew();
        Pass(level, Seconds);
        var times = Seconds / watch.Elapsed.TotalSeconds;
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{GameSetting._CusFinishOrder - healed} patients healed in {Seconds / 60} minutes, {times:0} times faster than real time; {Wanted} are wanted."));
        return times >= Wanted ? 0 : 1;
    }

    private static void Pass(LevelGame level, int seconds)
    {
        for (var frames = seconds * 60; frames > 0; frames--)
        {
            level.Step();
        }
    }
}
