namespace Lumaren.Play.Sharing;

/// <summary>How a player leaves a server.</summary>
internal enum Farewell
{
    /// <summary>He only closes the game.</summary>
    None,

    /// <summary>He signs out, if he has signed in. Whoever signs in again finds everything.</summary>
    SignsOut,

    /// <summary>He deletes his account there.</summary>
    Deletes,
}
