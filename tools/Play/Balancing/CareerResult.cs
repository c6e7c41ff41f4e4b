namespace Lumaren.Play.Balancing;

/// <summary>How a career went.</summary>
/// <param name="Attempts">How many attempts each level has taken.</param>
/// <param name="Gems">What the player owns at its end if he has spent none, with what waits in the album.</param>
internal sealed record CareerResult(int[] Attempts, int Gems);
