namespace Lumaren.Game;

/// <summary>The version of the running game.</summary>
public static class GameVersion
{
    public static string Text { get; } = typeof(GameVersion).Assembly.GetName().Version?.ToString(3) ?? "1.0.0";
}
