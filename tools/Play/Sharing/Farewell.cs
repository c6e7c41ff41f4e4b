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

    /// <summary>He closes the game, and has heard no answer since his last deed.</summary>
    Unheard,

    /// <summary>He closes the game, and then keeps another hospital there on another device. This one follows.</summary>
    Replaced,
}
