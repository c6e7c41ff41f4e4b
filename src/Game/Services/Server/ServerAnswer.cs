namespace Lumaren.Game;

/// <summary>What came back for a form.</summary>
/// <param name="Code">The code of the web's protocol, 0 when nothing came.</param>
/// <param name="Text">The answer.</param>
/// <param name="Error">What went wrong on the way; empty if nothing did.</param>
public sealed record ServerAnswer(long Code, string Text, string Error = "")
{
    /// <summary>What the server says, be it yes or no; null if nothing of it has come, but perhaps the login page of a hotel.</summary>
    public TResult? Read<TResult>() where TResult : APIResultBase, new() =>
        this is { Code: 200, Error: "" } && (TResult)new TResult().Parse(Text) is var reply && (reply.status.Length > 0 || reply.IsSucessRequest()) ? reply : null;
}
