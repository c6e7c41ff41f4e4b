namespace Lumaren.Server.Events;

/// <summary>Who plays against whom, and what they have brought.</summary>
internal interface IContests
{
    /// <summary>The board on which a player is.</summary>
    Board? Find(int weekend, long player);

    /// <summary>A board of this ward with a free seat.</summary>
    Board? FindSeat(int weekend, int ward);

    Board Add(Board board);

    void Enter(Board board, long player);

    /// <summary>All players of a board: the sums of their devices.</summary>
    IReadOnlyList<Standing> Players(Board board);

    /// <summary>What one device has brought so far, and when; nothing yet is 0.</summary>
    (Standing Brought, DateTimeOffset Since) Brought(int weekend, long player, string device);

    void Bring(int weekend, Standing brought, string device);

    /// <summary>A player's seats, and what his devices have brought, are those of another account from now on.</summary>
    void HandOver(long player, long to);
}
