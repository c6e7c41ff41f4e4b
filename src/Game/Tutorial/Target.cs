namespace Lumaren.Game;

/// <summary>A marker that a tutorial step puts on something.</summary>
public sealed class Target
{
    public int idTarget;
    public int numPos;
    public float[] Scale = [];
    public int Pos;
}
