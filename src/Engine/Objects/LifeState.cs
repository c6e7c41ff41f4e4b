namespace Lumaren.Engine;

/// <summary>How far a component has come in its life.</summary>
internal enum LifeState
{
    New,
    Created,
    On,
    Gone,
}
