namespace Lumaren.Play.Balancing;

/// <summary>Something that was done in a ward.</summary>
/// <param name="Name">What the game calls it.</param>
/// <param name="What">What was brought or treated, if that counts.</param>
/// <param name="Times">How often.</param>
internal sealed record DoneDeed(string Name, int What, int Times);
