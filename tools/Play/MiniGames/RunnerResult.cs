namespace Lumaren.Play.MiniGames;

/// <summary>How a run ended.</summary>
/// <param name="Arrived">The sledge has fetched its patient.</param>
/// <param name="IsLonger">Its rank made this run longer instead of fuller.</param>
/// <param name="Seconds">From the first snow to the last screen.</param>
/// <param name="Coins">What was found.</param>
/// <param name="Gems">The same.</param>
/// <param name="Boosts">The same.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record RunnerResult(bool Arrived, bool IsLonger, float Seconds, int Coins, int Gems, int Boosts, string? Fault);
