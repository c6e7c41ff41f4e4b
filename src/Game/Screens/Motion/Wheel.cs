namespace Lumaren.Game;

/// <summary>Turns slowly for as long as it is shown: rays behind something bright.</summary>
public sealed class Wheel : Component
{
    private Tween? _turn;

    protected override void OnEnable() => _turn = Object.RotateBy(360, 30).With(Ease.Linear).Repeat();

    protected override void OnDisable() => _turn?.Stop();
}
