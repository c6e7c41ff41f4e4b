namespace Lumaren.Server.Teams;

/// <summary>Somebody as others see him on boards, in teams and in chats.</summary>
/// <param name="Id">His account.</param>
internal sealed record Person(long Id, string Name)
{
    public int Avatar { get; init; } = 1;

    public int Frame { get; init; } = 1;

    /// <summary>Where his own picture is, if he has one.</summary>
    public string AvatarUrl { get; init; } = "";

    /// <summary>Whoever plays here stands on the boards of every country.</summary>
    public const string Everywhere = "*";

    /// <summary>Where he plays, "CH"; empty if nobody knows.</summary>
    public string Country { get; init; } = "";

    /// <summary>The level that he has reached.</summary>
    public int Level { get; init; } = 1;

    /// <summary>Levels that he has won, endless ones as well.</summary>
    public int Points { get; init; }

    public int NormalLevels { get; init; }

    public int EndlessLevels { get; init; }
}
