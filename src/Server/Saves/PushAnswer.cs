namespace Lumaren.Server.Saves;

/// <summary>What has become of a push, as it was in that moment: a copy that came right after it would be a stranger to the game.</summary>
/// <param name="Result">Whether it was taken.</param>
/// <param name="Newest">The copy that holds it now, if it was.</param>
/// <param name="Other">The copy that stands against it, if the player has to choose.</param>
internal sealed record PushAnswer(PushResult Result, Copy? Newest = null, FullCopy? Other = null);
