using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Balancing;

/// <summary>One attempt at a level.</summary>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Habits">How the player plays.</param>
/// <param name="Earned">What each of the hospital's levels before this one has paid.</param>
/// <param name="HasHarderGoals">The player keeps winning, or has bought something.</param>
/// <param name="Endless">Which of the endless levels, if the hospital's others are won.</param>
/// <param name="MostAttempts">So often he tries it at most until it is won. What is told of it is his first attempt, but for the coins.</param>
internal sealed record LevelRun(int Hospital, int Level, int Seed, Habits Habits, IReadOnlyList<int> Earned, bool HasHarderGoals = false, int Endless = 0, int MostAttempts = 1) : IJob<LevelResult>
{
    public IEnumerable<LevelResult> Do() => [Play()];

    private LevelResult Play()
    {
        try
        {
            var progress = new PreferenceStore();
            var first = Begin(progress);
            if (first.IsWon || MostAttempts == 1)
            {
                return first with { WonAt = first.IsWon ? 1 : null };
            }
            var others = Retries.Play(progress, Habits, Buyer.Advised, new Random(Seed)).Take(MostAttempts - 1).ToList();
            return others[^1] is { IsWon: true, Coins: var coins } ? first with { WonAt = 1 + others.Count, Coins = coins } : first;
        }
        catch (Exception failure)
        {
            return new LevelResult(null, 0, 0, 0, 0, 0, 0, Fault: failure.ToString());
        }
    }

    private LevelResult Begin(PreferenceStore progress)
    {
        using var level = new LevelGame(this, progress);
        return level.Finish();
    }
}
