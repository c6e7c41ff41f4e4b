namespace Lumaren.Game;

/// <summary>How the game talks to its server.</summary>
public static class APIConstants
{
    /// <summary>Seconds between two savings on the server.</summary>
    public static int DEFAULT_TIME_SCHEDULE = 5;
}
