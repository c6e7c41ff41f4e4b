namespace Lumaren.Game;

/// <summary>How the game talks to its server.</summary>
public static class APIConstants
{
    /// <summary>Seconds between two savings on the server.</summary>
    public static int DEFAULT_TIME_SCHEDULE = 5;

    /// <summary>Seconds between two savings while the player does nothing.</summary>
    public const int TIME_IDLE = 60;

    /// <summary>Seconds until the next try when the server does not answer; the last one stays.</summary>
    public static readonly float[] DEFAULT_TIME_RETRY = [5, 7, 10, 14];
}
