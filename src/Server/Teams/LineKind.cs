namespace Lumaren.Server.Teams;

/// <summary>What a line of a chat is, by the numbers that games know.</summary>
internal enum LineKind
{
    /// <summary>A text, or a sticker.</summary>
    Said = -1,

    /// <summary>Somebody asks for lives.</summary>
    Lives = 0,

    /// <summary>Somebody asks for coins.</summary>
    Coins = 1,

    /// <summary>Somebody leads the team from now on. Older games show only the text of such a line.</summary>
    Leads = 2,

    /// <summary>Somebody asks the leader to let him in.</summary>
    Knock = 5,

    Came = 6,

    Left = 7,
}
