namespace Lumaren.Game;

/// <summary>Swings its object now and then, and lets it come to rest.</summary>
public sealed class SwingingBell : Component
{
    private const float Pause = 14;
    private const float SwingTime = 6;
    private const float Widest = 9;

    protected override void OnFrame()
    {
        var time = (float)(Clock.GameTime % Pause);
        var rest = Math.Max(0, 1 - time / SwingTime);
        Object.LocalAngle = Widest * rest * MathF.Sin(time * 5);
    }
}
