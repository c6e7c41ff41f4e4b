using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Plays all levels of the mini-games, and tells which are not as they should be.</summary>
internal static class MiniGameRounds
{
    public static void Run(PlayOptions options, Report report)
    {
        using var workers = new Workers(options.Processes);
        new PinLevels(options, report, workers).Run();
        new StrokeLevels(options, report, workers).Run();
        new CareLevels(options, report, workers).Run();
    }
}
