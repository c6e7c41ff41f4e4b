namespace Lumaren.Engine;

/// <summary>A key went down; a key that is held comes again and again.</summary>
public sealed record KeyEvent(Key Key) : InputEvent;
