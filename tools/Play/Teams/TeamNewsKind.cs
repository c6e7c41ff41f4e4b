namespace Lumaren.Play.Teams;

internal enum TeamNewsKind
{
    /// <summary>The player begins something.</summary>
    Begun,

    /// <summary>It has happened: the game has shown so.</summary>
    Done,

    /// <summary>The game has said why not.</summary>
    Refused,

    /// <summary>Nobody has answered.</summary>
    CutOff,

    // How far the evening has come. At each of these the player waits for the others.
    Arrived,
    HasPlayed,
    HasTalked,

    /// <summary>All are quiet, and this is what the game shows.</summary>
    End,
}
