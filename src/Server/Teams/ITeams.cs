namespace Lumaren.Server.Teams;

/// <summary>The teams, and who is in them.</summary>
internal interface ITeams
{
    Team? Find(int id);

    /// <summary>The team that this player is in.</summary>
    Team? Of(long player);

    /// <summary>Those whose names hold this text, in any spelling.</summary>
    IReadOnlyList<Team> Search(string name, int count);

    /// <summary>All of them.</summary>
    IReadOnlyList<Team> All();

    /// <returns>The team with its number; nothing if another one looks the same.</returns>
    Team? Add(Team team);

    /// <returns>False if another team looks the same by its new name.</returns>
    bool Set(Team team);

    /// <summary>With all that was said in it.</summary>
    void Delete(int team);

    /// <summary>Who is in it, whoever came first at the head.</summary>
    IReadOnlyList<Membership> Members(int team);

    /// <summary>All memberships, for the boards.</summary>
    IReadOnlyList<Membership> Members();

    void Enter(int team, long player);

    void Leave(int team, long player);

    /// <summary>A player's place goes to another account, which has none.</summary>
    void HandOver(long player, long to);

    /// <summary>From now on the leader is asked before this player comes in again.</summary>
    void Remember(int team, long removed);

    bool WasRemoved(int team, long player);

    /// <summary>How many villagers the leader has sent away.</summary>
    int VillagersRemoved(int team);
}
