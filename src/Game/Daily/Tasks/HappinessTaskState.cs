namespace Lumaren.Game;

/// <summary>How far a task of the day is.</summary>
public enum HappinessTaskState
{
    /// <summary>It hangs on the board, and nothing counts for it yet.</summary>
    DoIt,
    Doing,

    /// <summary>The goal is reached, and its gem waits.</summary>
    Claim,
    Completed,
}
