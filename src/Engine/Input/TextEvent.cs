namespace Lumaren.Engine;

/// <summary>The player typed something, usually one letter.</summary>
public sealed record TextEvent(string Text) : InputEvent;
