namespace Lumaren.Play.Sharing;

internal enum SightingKind
{
    /// <summary>The player has done something, and it is saved.</summary>
    Deed,

    // What the server has said to a login, by the three cases that there are.
    LoginKept,
    LoginPulled,
    LoginChose,

    // And to a push.
    PushTaken,
    PushPulled,
    PushAsked,

    /// <summary>The game ends by itself.</summary>
    End,
}
