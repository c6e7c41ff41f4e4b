namespace Lumaren.Game;

/// <summary>Lets the picture on its object glow like the light of a stove: never quite still, never quite out.</summary>
public sealed class WindowLight : Component
{
    private float _phase;
    private Sprite _light = null!;

    protected override void OnCreate() => (_phase, _light) = (Chance.ForLooks(0, 10), Object.Get<Sprite>()!);

    protected override void OnFrame()
    {
        var time = (float)Clock.GameTime + _phase;
        ((IColoured)_light).Opacity = 0.55f + 0.25f * MathF.Sin(time * 1.3f) + 0.12f * MathF.Sin(time * 3.7f);
    }
}
