namespace Lumaren.Play.MiniGames;

/// <summary>How an attempt at a pin level ended.</summary>
/// <param name="Won">The patient got what he needs.</param>
/// <param name="Seconds">From the first thing that drops to the last screen.</param>
/// <param name="Pins">How many pins the level has.</param>
/// <param name="Fault">What went wrong with the game itself, if anything.</param>
internal sealed record PinResult(bool Won, float Seconds, int Pins, string? Fault);
