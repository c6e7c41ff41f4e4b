namespace Lumaren.Game;

/// <summary>A team, as the server describes it.</summary>
public sealed class TeamData
{
    public int id;
    public string name = "";

    /// <summary>Number of its sign, from 1 to 50.</summary>
    public int avatar_id = 1;

    /// <summary>0 is open, 1 asks its leader.</summary>
    public int type;

    public string description = "";
    public int member;
    public int request;
    public int score;

    /// <summary>Who leads it.</summary>
    public int owner_id;

    public int total_help_boost;
    public int total_help_heart;

    /// <summary>0 if the player is in it.</summary>
    public int join_status = -1;

    /// <summary>The level that newcomers must have reached.</summary>
    public int require_star;

    public int idArea;
    public int rank;

    public bool IsMine => join_status == 0;
}
