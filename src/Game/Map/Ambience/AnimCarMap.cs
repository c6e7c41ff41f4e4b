namespace Lumaren.Game;

/// <summary>A vehicle on the map: the ambulance, a sledge, a cabin of the lift. It is drawn facing left.</summary>
public sealed class AnimCarMap(IReadOnlyList<WayStep> lstPosMove) : WayMover(lstPosMove)
{
    /// <summary>Shows its other side when it goes to the right; a cabin looks the same from both.</summary>
    public bool Turns { get; init; } = true;

    protected override void Turn(Vector2 way)
    {
        if (Turns && way.X != 0)
        {
            Object.LocalScale = Object.LocalScale with { X = -MathF.Sign(way.X) * MathF.Abs(Object.LocalScale.X) };
        }
    }
}
