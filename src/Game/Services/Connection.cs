namespace Lumaren.Game;

/// <summary>Whether the game reaches the world outside. Its own server runs on this device, so as a rule it does.</summary>
public static class Connection
{
    public static bool IsThere { get; set; } = true;
}
