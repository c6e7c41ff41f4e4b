namespace Lumaren.Game;

/// <summary>Moving stairs in the nurse's way. They run while she stands on them, and carry her at their own pace.</summary>
/// <param name="foot">The point of the room at their lower end.</param>
/// <param name="top">The point at their upper end.</param>
public sealed class StairAnimation(int foot, int top) : Component
{
    /// <summary>Units a second at which somebody is carried.</summary>
    public const float Speed = 2;

    /// <summary>The height of a step: after it, the stairs look as before.</summary>
    private const float Step = 0.12f;

    private Vector2 _home;
    private float _rise;

    /// <summary>1 up, -1 down, 0 while nobody is on them.</summary>
    public int Direction { get; private set; }

    public void ActionAniUP() => Direction = 1;

    public void ActionAniDown() => Direction = -1;

    /// <summary>The nurse enters a stretch of the room, or stands still (-1). True if the stairs carry her along it.</summary>
    public bool Carry(int from, int to)
    {
        if ((from, to) == (foot, top))
        {
            ActionAniUP();
        }
        else if ((from, to) == (top, foot))
        {
            ActionAniDown();
        }
        else
        {
            Direction = 0;
        }
        return Direction != 0;
    }

    protected override void OnCreate() => _home = Object.LocalPosition;

    protected override void OnFrame()
    {
        if (Direction != 0 && GameSetting.IsRunning)
        {
            _rise = (_rise + Direction * Speed * Clock.Delta) % Step;
            Object.LocalPosition = _home + new Vector2(0, _rise);
        }
    }
}
