namespace Lumaren.Play.MiniGames;

/// <summary>How long somebody has held a ward.</summary>
/// <param name="Marks">How many of the three marks were passed.</param>
/// <param name="Seconds">Until somebody left, or until the last mark.</param>
/// <param name="Coins">What it paid.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record SurvivalResult(int Marks, float Seconds, int Coins, string? Fault = null);
