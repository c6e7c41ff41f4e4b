namespace Lumaren.Game;

/// <summary>Keeps what is as wide as a usual window in sight when the player makes the window narrower.</summary>
/// <param name="narrow">Its size there.</param>
public sealed class WindowFit(float narrow) : Component
{
    protected override void OnCreate() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit() => Object.LocalScale = new(GameUtils.IsScreenIpad() ? narrow : 1);
}
