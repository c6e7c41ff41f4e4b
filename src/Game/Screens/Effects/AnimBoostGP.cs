namespace Lumaren.Game;

/// <summary>Lets a boost's icon breathe as long as it is shown.</summary>
public sealed class AnimBoostGP : Component
{
    private Tween? _breath;

    protected override void OnEnable()
    {
        Object.LocalScale = Vector2.One;
        _breath = Object.ScaleTo(1.075f, 1).With(Ease.Linear).Swing().OnRealTime();
    }

    protected override void OnDisable()
    {
        _breath?.Stop();
        Object.LocalScale = Vector2.One;
    }
}
