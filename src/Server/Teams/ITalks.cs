namespace Lumaren.Server.Teams;

/// <summary>What is said in teams, and how their members help each other.</summary>
internal interface ITalks
{
    Line? Find(int id);

    /// <summary>The newest lines and all open requests, the newest one last.</summary>
    IReadOnlyList<Line> Newest(int team);

    /// <returns>The line with its number and its time.</returns>
    Line Add(Line line);

    void Delete(int line);

    /// <summary>Nobody can help any more.</summary>
    void End(int line);

    /// <summary>The last request of this kind that a player has made in a team.</summary>
    Line? LastRequest(int team, long player, LineKind kind);

    /// <summary>Where this player has asked to be let in.</summary>
    IReadOnlyList<Line> Knocks(long player);

    /// <returns>The number of this help. It is never given again.</returns>
    int Help(Line line, long helper);

    /// <summary>The requests with which a player has helped lately, also in teams that he has left.</summary>
    IReadOnlyList<(int Line, LineKind Kind)> HelpedBy(long helper);

    /// <summary>When a player may ask again.</summary>
    DateTimeOffset WaitEnds(long player, LineKind kind);

    void SetWait(long player, LineKind kind, DateTimeOffset ends);

    /// <summary>Forgets all that this player has said.</summary>
    void Forget(long player);
}
