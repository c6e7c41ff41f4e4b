namespace Lumaren.Play.Sharing;

internal enum SightingKind
{
    /// <summary>The player has done something, and it is saved.</summary>
    Deed,

    // What the server has said to a login, by the four cases that there are.
    LoginKept,
    LoginPulled,
    LoginChose,

    /// <summary>Somebody else has played here, and nobody has come in yet.</summary>
    LoginWaits,

    // And to a push.
    PushTaken,
    PushPulled,
    PushAsked,

    /// <summary>The player says whose progress counts.</summary>
    Answered,

    /// <summary>The game ends by itself.</summary>
    End,
}
