namespace Lumaren.Game;

/// <summary>Its box breathes as long as it is on, even while the game's time stands still.</summary>
public sealed class TodayAnimation : Component
{
    private Vector2 _rest;
    private Tween? tween;

    protected override void OnCreate() => _rest = Object.LocalScale;

    protected override void OnEnable() => tween = Object.ScaleTo(_rest * 1.05f, 1).With(Ease.OutQuad).Swing().OnRealTime();

    protected override void OnDisable()
    {
        tween?.Stop();
        Object.LocalScale = _rest;
    }
}
