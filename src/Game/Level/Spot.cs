namespace Lumaren.Game;

/// <summary>A place of the ward where somebody stands, sits or lies, and the draw order that fits there.</summary>
public sealed class Spot(string name, int order) : SceneObject(name)
{
    public int Order { get; } = order;
}
