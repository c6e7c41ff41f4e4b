namespace Lumaren.Game;

/// <summary>What came back for a form.</summary>
/// <param name="Code">The code of the web's protocol, 0 when nothing came.</param>
/// <param name="Text">The answer.</param>
/// <param name="Error">What went wrong on the way; empty if nothing did.</param>
public sealed record ServerAnswer(long Code, string Text, string Error = "");
