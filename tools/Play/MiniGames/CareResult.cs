namespace Lumaren.Play.MiniGames;

/// <param name="Won">The patient is well.</param>
/// <param name="Seconds">How long it took.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record CareResult(bool Won, float Seconds, string? Fault);
