namespace Lumaren.Server.Protocols;

/// <summary>One thing that a game can ask of the server.</summary>
/// <param name="Name">The last word of its address.</param>
/// <param name="Form">The fields that must come with it.</param>
/// <param name="Answer">What it does.</param>
internal sealed record Protocol(string Name, string[] Form, Func<Call, Answer> Answer)
{
    /// <summary>False for whoever is still on the way in.</summary>
    public bool NeedsLogin { get; init; } = true;

    /// <summary>True for whole saves. Whatever else is so large would only keep others waiting while it is read.</summary>
    public bool IsLarge { get; init; }

    /// <summary>True if a whole save may be in the answer, or something as large.</summary>
    public bool TellsSaves { get; init; }

    /// <summary>For what takes a core its time. The other cores are for those who play.</summary>
    public Turns? Turns { get; init; }
}
