namespace Lumaren.Game;

/// <summary>Somebody who walks through the village: a villager, the nurse, a doctor.</summary>
public sealed class AnimCusMap(Figure _animation, IReadOnlyList<WayStep> lstPosMove) : WayMover(lstPosMove)
{
    /// <summary>The speed at which the feet of somebody on the map do not slide.</summary>
    private const float UsualSpeed = 0.55f;

    private string _walk = "";

    /// <summary>No two walk equally fast.</summary>
    public bool ranDomSpeed { get; init; } = true;

    protected override void OnEnable()
    {
        if (ranDomSpeed)
        {
            _speedCus = Chance.Range(0.4f, 0.8f);
        }
        base.OnEnable();
    }

    protected override void Turn(Vector2 way)
    {
        var walk = (way.X > 0, way.Y > Math.Abs(way.X) * 0.4f) switch
        {
            (false, false) => "WalkLeft",
            (true, false) => "WalkRight",
            (false, true) => "WalkOut",
            (true, true) => "WalkUp",
        };
        if (walk != _walk)
        {
            _animation.Play(0, _walk = walk, speed: _speedCus / UsualSpeed);
        }
    }

    protected override void Stop(WayStep step)
    {
        if (step.Act is { } act)
        {
            _animation.Play(0, _walk = act);
        }
    }
}
