namespace Lumaren.Play.Balancing;

/// <summary>How many attempts each level of a career has taken.</summary>
internal sealed record CareerResult(int[] Attempts);
