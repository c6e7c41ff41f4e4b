namespace Lumaren.Play.Whims;

/// <summary>How a game went in which somebody did whatever came to his mind.</summary>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Ways">How often he has found back to the map and into a level.</param>
/// <param name="Fault">What went wrong in the end; nothing if nothing did.</param>
/// <param name="Deeds">What he has done last.</param>
internal sealed record WhimResult(int Seed, int Ways, string? Fault, IReadOnlyList<string> Deeds);
