namespace Lumaren.Game;

/// <summary>How far a question to the server has come.</summary>
public enum State_ConnectServer
{
    StartConnect,
    Connected,
    ConnectError,
}
