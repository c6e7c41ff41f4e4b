namespace Lumaren.Game;

/// <summary>Lets its object drift over the whole sky, and come back on the other side.</summary>
public sealed class DriftingCloud : Component
{
    private const float Speed = 0.06f;
    private const float Edge = 26;

    protected override void OnFrame()
    {
        var x = Object.LocalPosition.X + Speed * Clock.Delta;
        Object.LocalPosition = Object.LocalPosition with { X = x > Edge ? x - 2 * Edge : x };
    }
}
