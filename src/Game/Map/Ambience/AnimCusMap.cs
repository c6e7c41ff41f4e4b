namespace Lumaren.Game;

/// <summary>Somebody who walks through the village: a villager, the nurse, a doctor.</summary>
public sealed class AnimCusMap(Figure _animation, IReadOnlyList<WayStep> lstPosMove) : WayMover(lstPosMove)
{
    private string _walk = "";

    /// <summary>How he walks up and down, to the left and to the right.</summary>
    public Walks Walks { get; init; } = Walks.OfPeople;

    /// <summary>The speed at which his feet do not slide: doctors take longer steps.</summary>
    private float UsualSpeed => Walks == Walks.OfDoctors ? 0.72f : 0.55f;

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
            (false, false) => Walks.DownLeft,
            (true, false) => Walks.DownRight,
            (false, true) => Walks.UpLeft,
            (true, true) => Walks.UpRight,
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
