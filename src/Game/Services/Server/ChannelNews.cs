namespace Lumaren.Game;

/// <summary>Something that the game hears from its team, or of the line itself.</summary>
/// <param name="Name">"team_edit_result", or one of those below.</param>
/// <param name="What">The first thing that came with it, as JSON; empty if nothing did.</param>
public readonly record struct ChannelNews(string Name, string What = "")
{
    public const string Connect = "connect";
    public const string Disconnect = "disconnect";
    public const string Reconnect = "reconnect";
    public const string ReconnectAttempt = "reconnect_attempt";
    public const string ReconnectFailed = "reconnect_failed";

    /// <summary>Somebody is there at the other end.</summary>
    public const string Ping = "ping";
}
