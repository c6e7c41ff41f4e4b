namespace Lumaren.Server.Teams;

/// <summary>Players who help each other.</summary>
/// <param name="Id">0 until it is stored.</param>
internal sealed record Team(int Id, string Name, long Leader)
{
    /// <summary>Nobody can be in a team with more.</summary>
    public const int Seats = 50;

    /// <summary>Number of its sign, from 1 on.</summary>
    public int Logo { get; init; } = 1;

    /// <summary>Whether the leader is asked before somebody comes in.</summary>
    public bool AsksLeader { get; init; }

    public string Description { get; init; } = "";

    /// <summary>The level that newcomers must have reached.</summary>
    public int Level { get; init; }

    /// <summary>The part of the world that the leader has chosen.</summary>
    public int Area { get; init; }

    /// <summary>Where it was founded, "CH"; empty if nobody knows.</summary>
    public string Country { get; init; } = "";

    /// <summary>Which of the village's teams it is; 0 if people have founded it. Such a team has a name in each language, one a line.</summary>
    public int Village { get; init; }
}
