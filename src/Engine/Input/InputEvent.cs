namespace Lumaren.Engine;

/// <summary>Something the player did with mouse, finger or keyboard.</summary>
public abstract record InputEvent;
