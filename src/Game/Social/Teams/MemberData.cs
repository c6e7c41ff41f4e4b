namespace Lumaren.Game;

/// <summary>Another player, as the server describes him.</summary>
public sealed class MemberData
{
    public int id;
    public int star;
    public string name = "";

    /// <summary>999 is a picture of his own, which lies at <see cref="avatar_url"/>.</summary>
    public int avatar_id = 1;

    public int avatar_frame = 1;
    public string avatar_url = "";
    public int leader;
    public int boost_point;
    public int heart_point;
    public int team_id;

    /// <summary>Levels won, endless ones as well.</summary>
    public int TotalPoint;

    public int TotalLevelNormal;
    public int TotalLevelEndLess;
    public string lastTimeSync = "";
    public string username = "";
    public int rank;
}
