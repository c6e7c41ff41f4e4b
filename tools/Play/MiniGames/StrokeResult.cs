namespace Lumaren.Play.MiniGames;

/// <summary>How an attempt to draw a figure ended.</summary>
/// <param name="Won">Every line was drawn.</param>
/// <param name="Seconds">From the first look to the last screen.</param>
/// <param name="Fault">What went wrong with the game itself, if anything.</param>
internal sealed record StrokeResult(bool Won, float Seconds, string? Fault);
