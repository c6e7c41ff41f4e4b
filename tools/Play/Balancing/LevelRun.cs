namespace Lumaren.Play.Balancing;

/// <summary>One attempt at a level.</summary>
/// <param name="Hospital">The hospital.</param>
/// <param name="Level">The player's level.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="IsPerfect">Who plays: the perfect player, or a person.</param>
/// <param name="Earned">What each of the hospital's levels before this one has paid.</param>
internal sealed record LevelRun(int Hospital, int Level, int Seed, bool IsPerfect, IReadOnlyList<int> Earned);
