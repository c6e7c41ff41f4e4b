using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Balancing;

/// <summary>One attempt at a level.</summary>
/// <param name="Hospital">The hospital.</param>
/// <param name="Level">The player's level.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Habits">How the player plays.</param>
/// <param name="Earned">What each of the hospital's levels before this one has paid.</param>
/// <param name="HasHarderGoals">The player keeps winning, or has bought something.</param>
/// <param name="Endless">Which of the endless levels, if the hospital's others are won.</param>
internal sealed record LevelRun(int Hospital, int Level, int Seed, Habits Habits, IReadOnlyList<int> Earned, bool HasHarderGoals = false, int Endless = 0) : IJob<LevelResult>
{
    public IEnumerable<LevelResult> Do() => [Play()];

    private LevelResult Play()
    {
        try
        {
            using var level = new LevelGame(this);
            while (!level.IsOver)
            {
                level.Step();
            }
            return level.Result();
        }
        catch (Exception failure)
        {
            return new LevelResult(null, 0, 0, 0, 0, failure.ToString());
        }
    }
}
