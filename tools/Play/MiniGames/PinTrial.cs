using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One attempt at a pin level.</summary>
/// <param name="Level">Its number among the pins.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Taps">The pins in the order in which they are tapped.</param>
/// <param name="Habits">How the player taps; without, each tap waits until everything lies still.</param>
internal sealed record PinTrial(int Level, int Seed, IReadOnlyList<int> Taps, Habits? Habits = null) : IJob<PinResult>
{
    private const float LookAtPin = 2;

    public IEnumerable<PinResult> Do() => [Play()];

    private PinResult Play()
    {
        try
        {
            using var game = new PinGame(Level, Seed);
            var chance = new Random(Seed);
            game.WaitUntilStill();
            if (Habits is not null)
            {
                game.Wait(LookAtPin * game.Pins.Count);
            }
            foreach (var pin in Taps)
            {
                if (Habits is { } habits)
                {
                    game.Wait(habits.ShortestPause + (habits.LongestPause - habits.ShortestPause) * chance.NextSingle());
                }
                game.WaitUntilStill();
                if (game.IsDecided)
                {
                    break;
                }
                game.Tap(pin);
            }
            game.WaitForEnd();
            return new PinResult(game.IsWon, game.Seconds, game.Pins.Count, null);
        }
        catch (Exception failure)
        {
            return new PinResult(false, 0, 0, failure.ToString());
        }
    }
}
