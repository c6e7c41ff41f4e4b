namespace Lumaren.Engine;

/// <summary>What a pointer can do.</summary>
public enum PointerAction
{
    Move,
    Press,
    Release,
    Wheel,
}
