namespace Lumaren.Play.Neighbours;

/// <summary>What somebody has lived through in his team.</summary>
internal sealed class TeamLifeResult
{
    /// <summary>All that he has read, in its order.</summary>
    public List<ChatNote> Notes { get; init; } = [];

    public List<OwnRequest> Requests { get; init; } = [];

    /// <summary>What the team has sent him who had asked, and then stayed away for two days.</summary>
    public int LettersWhileAway { get; set; }

    public List<TeamDay> Days { get; init; } = [];

    /// <summary>When he came into the team.</summary>
    public DateTime Joined { get; set; }

    /// <summary>What villagers had said on that day, and what he could help with at once.</summary>
    public int LinesAtFirst { get; set; }
    public int RequestsAtFirst { get; set; }

    /// <summary>Villagers who were there ten minutes later.</summary>
    public int FirstVillagers { get; set; }

    /// <summary>Coins in each ward: what levels have paid, what came from the team, and what he has given.</summary>
    public Dictionary<int, double> FromLevels { get; init; } = [];
    public Dictionary<int, double> FromTeam { get; init; } = [];
    public Dictionary<int, double> Given { get; init; } = [];

    /// <summary>He has won all levels of all wards.</summary>
    public bool HasWonAll { get; set; }

    public List<string> Faults { get; init; } = [];
}
