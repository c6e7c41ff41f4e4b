namespace Lumaren.Game;

// The coloured tail of a flying icon, with sparks falling out of it.
public sealed partial class MoveControl
{
    private const string TrailName = "trail";
    private const float FadingTime = 0.8f;

    private static void AddTrail(Box item, Colour[] colours)
    {
        var trail = new Box(TrailName, size: (0, 0))
        {
            new Trail { Colour = colours[0], Width = 34, Life = 0.3f },
            new Particles("ui/spark")
            {
                Loops = true,
                Rate = 26,
                Life = new(0.35f, 0.7f),
                Speed = new(20, 90),
                Gravity = 160,
                Spin = new(-180, 180),
                Size = new(0.3f, 0.6f),
                Sizes = [1, 0],
                Tints = [colours[^1], colours[0]],
                StaysBehind = true,
            },
        };
        item.Add(trail);
        // The tail lies behind its icon.
        trail.Place = 0;
    }

    /// <summary>The tail stays where the icon landed and dies away there.</summary>
    private void ReleaseTrail(Box item)
    {
        if (item.Find(TrailName) is { } trail)
        {
            trail.MoveTo(parent);
            trail.Get<Particles>()!.Stop();
            new Sequence(trail).Wait(FadingTime).Call(trail.Destroy);
        }
    }
}
