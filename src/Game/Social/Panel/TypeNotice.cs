namespace Lumaren.Game;

/// <summary>What a yes to a question about a team does.</summary>
public enum TypeNotice
{
    /// <summary>Nothing: it only tells something.</summary>
    None = 0,
    LeaveTeam = 1,
    KickMember = 2,
    HandOver = 3,
    KickedMember = 4,
}
