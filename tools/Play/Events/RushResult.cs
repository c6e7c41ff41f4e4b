using Lumaren.Play.Balancing;

namespace Lumaren.Play.Events;

/// <summary>How a run of the rush went.</summary>
/// <param name="Seconds">How long it lasted.</param>
/// <param name="Coins">What it has brought.</param>
/// <param name="Stage">Which of its stages was reached.</param>
/// <param name="Deeds">All that was done in it.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record RushResult(int Seconds, int Coins, int Stage, IReadOnlyList<DoneDeed> Deeds, string? Fault);
