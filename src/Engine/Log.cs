namespace Lumaren.Engine;

/// <summary>What the game says about itself. Players never see it; failures are told here once and the game goes on.</summary>
public static class Log
{
    /// <summary>Hears every line with its level: "info", "warning" or "error".</summary>
    public static event Action<string, string>? Written;

    public static void Info(string text) => Written?.Invoke("info", text);

    public static void Warning(string text) => Written?.Invoke("warning", text);

    public static void Error(string text) => Written?.Invoke("error", text);

    /// <summary>A failure with all that is known of its cause; the first line says the most.</summary>
    public static void Error(string text, Exception cause) => Error($"{text}: {cause}");
}
