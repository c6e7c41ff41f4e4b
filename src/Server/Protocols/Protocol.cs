namespace Lumaren.Server.Protocols;

/// <summary>One thing that a game can ask of the server.</summary>
/// <param name="Name">The last word of its address.</param>
/// <param name="Form">The fields that must come with it.</param>
/// <param name="Answer">What it does.</param>
internal sealed record Protocol(string Name, string[] Form, Func<Call, Answer> Answer)
{
    /// <summary>False for whoever is still on the way in.</summary>
    public bool NeedsLogin { get; init; } = true;

    /// <summary>What takes a core its time is answered to a few at once, and to the others in turn. The other cores are for those who play.</summary>
    public SemaphoreSlim? Turns { get; init; }
}
