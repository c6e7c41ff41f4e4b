namespace Lumaren.Engine;

/// <summary>What the player is still putting together, like the sounds of a Japanese word; empty once nothing is left of it.</summary>
public sealed record DraftEvent(string Text) : InputEvent;
