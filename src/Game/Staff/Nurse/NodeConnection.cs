namespace Lumaren.Game;

/// <summary>A stretch that the nurse can walk, between two points of the room.</summary>
public readonly record struct NodeConnection(int fromIndex, int toIndex);
