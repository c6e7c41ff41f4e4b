namespace Lumaren.Play.Teams;

/// <summary>Something that was seen in a game.</summary>
internal sealed record TeamNews(TeamNewsKind Kind, TeamDeed Deed = default)
{
    /// <summary>The first word of a line that was said. No other line has it.</summary>
    public string Word { get; init; } = "";

    /// <summary>The number of the line that has come of it.</summary>
    public int Line { get; init; }

    /// <summary>Who has seen it.</summary>
    public int Player { get; init; }

    /// <summary>The lines that have come by themselves since the last news.</summary>
    public int[] Heard { get; init; } = [];

    /// <summary>What the game shows at the end.</summary>
    public TeamView? View { get; init; }
}
