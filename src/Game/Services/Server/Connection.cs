namespace Lumaren.Game;

/// <summary>Whether the game reaches the world outside. Its own server runs on this device, so as a rule it does.</summary>
public static class Connection
{
    /// <summary>Where the game's files come from. Without it the game plays with what it has.</summary>
    public static IServer? Server { get; set; }

    /// <summary>The quick answer for every feature. It is yes until the server has failed to answer.</summary>
    public static bool IsThere { get; set; } = true;
}
