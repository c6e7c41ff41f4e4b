using Lumaren.Play.Balancing;

namespace Lumaren.Play.Lives;

/// <summary>A level as somebody has really played it: how it ended, and all that was done in it.</summary>
/// <param name="IsWon">Whether the first goal was reached.</param>
/// <param name="Seconds">How long it took.</param>
/// <param name="Coins">What was earned.</param>
/// <param name="Left">How many patients left without having been healed.</param>
/// <param name="Stars">How many of the goals were reached.</param>
/// <param name="Deeds">What was done in the ward, and how often.</param>
internal sealed record PlayedLevel(int Hospital, bool IsWon, float Seconds, int Coins, int Left, int Stars, IReadOnlyList<DoneDeed> Deeds)
{
    public static PlayedLevel Of(LevelRun run, LevelResult result) =>
        new(run.Hospital, result.IsWon, result.Seconds, result.Coins, result.Left, result.Stars, result.Deeds);
}
