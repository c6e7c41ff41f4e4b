namespace Lumaren.Server.Teams;

/// <summary>What is said in teams, and how their members help each other.</summary>
internal interface ITalks
{
    Line? Find(int id);

    /// <summary>The newest lines and all open requests of members, the newest one last.</summary>
    IReadOnlyList<Line> Newest(int team);

    /// <param name="line">Without a time it is said now.</param>
    /// <returns>The line with its number and its time.</returns>
    Line Add(Line line);

    void Delete(int line);

    /// <summary>Nobody can help any more.</summary>
    void End(int line);

    /// <summary>The requests of this kind with which others can still help a player in a team, the oldest one first.</summary>
    IReadOnlyList<Line> OpenRequests(int team, long player, LineKind kind);

    /// <summary>Where this player has asked to be let in.</summary>
    IReadOnlyList<Line> Knocks(long player);

    /// <returns>The number of this help. It is never given again.</returns>
    int Help(Line line, long helper, DateTimeOffset when);

    /// <summary>The requests with which a player has helped lately, also in teams that he has left.</summary>
    IReadOnlyList<(int Line, LineKind Kind)> HelpedBy(long helper);

    /// <summary>How people have helped villagers of a team since then.</summary>
    IReadOnlyList<(long Helper, long Villager, DateTimeOffset Time)> HelpsForVillagers(int team, DateTimeOffset since);

    /// <summary>How often villagers have given coins to a player since then, unless he had paid for asking.</summary>
    int CoinsFromVillagers(long player, DateTimeOffset since);

    /// <summary>Until when is known what villagers have done in a team.</summary>
    DateTimeOffset LivedUntil(int team);

    void SetLivedUntil(int team, DateTimeOffset time);

    /// <summary>When a player may ask again.</summary>
    DateTimeOffset WaitEnds(long player, LineKind kind);

    /// <summary>Whether this player has spent gems to ask sooner, and has not asked since.</summary>
    bool HasPaid(long player, LineKind kind);

    void SetWait(long player, LineKind kind, DateTimeOffset ends, bool isPaid = false);

    /// <summary>What a player has said, asked for and given is that of another account from now on.</summary>
    void HandOver(long player, long to);

    /// <summary>Forgets all that this player has said, and what villagers have said to him.</summary>
    void Forget(long player);
}
