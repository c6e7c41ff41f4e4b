using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play;

/// <summary>Measures how much faster than real time the game runs when the ward is full and everything works.</summary>
internal static class SpeedTest
{
    private const int Wanted = 300;
    private const int Seconds = 1200;

    public static void Run(PlayOptions options, Report report)
    {
        // The last level, with everything bought, and more patients than can ever be healed.
        var (first, last) = Balance.FindLevels(options.Hospital);
        using var level = new LevelGame(
            new LevelRun(options.Hospital, last, Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, last - first)]));
        (GameSetting.Cus, GameSetting.TimeInit, CusController.TimeWait_Cus) = (int.MaxValue, 1, 1000);
        // Neither the clock nor a mistake ends it.
        (GameSetting.Mode, GameSetting.Condition1, GameSetting.Condition2) = (LevelMode.Patients, 0, 0);
        // A long time, until the runtime has found its best code.
        Pass(level, Seconds);
        var healed = GameSetting._CusFinishOrder;
        // The processor's time, on all threads: what else runs on this machine does not count.
        var begin = Environment.CpuUsage.TotalTime;
        Pass(level, Seconds);
        report.Add(
        [
            new("patients healed", GameSetting._CusFinishOrder - healed),
            new("in", Seconds / 60, " min"),
            new("faster than real time", Seconds / (Environment.CpuUsage.TotalTime - begin).TotalSeconds, " times", Wanted),
        ]);
    }

    private static void Pass(LevelGame level, int seconds)
    {
        for (var frames = seconds * 60; frames > 0; frames--)
        {
            level.Step();
        }
    }
}
