namespace Lumaren.Game;

/// <summary>The short effects that the game places here and there.</summary>
public static class EffectInit
{
    /// <summary>An upgrade is done.</summary>
    public static SceneObject Upgraded() => Burst("Upgraded", count: 26, speed: 420);

    /// <summary>An upgrade has made something less difficult.</summary>
    public static SceneObject Eased() => Burst("Eased", count: 12, speed: 220);

    /// <summary>A ring that spreads around a station again and again: go there.</summary>
    public static SceneObject StationRing() => new("StationRing")
    {
        new Particles("ui/halo")
        {
            Layer = Layer.Gameplay,
            Loops = true,
            Rate = 1.6f,
            Life = 1,
            Sizes = [0.4f, 1.9f],
            Colours = [Colour.White, Colour.White.WithOpacity(0)],
        },
    };

    /// <summary>Stars around a patient whom the player has never met.</summary>
    public static SceneObject NewFace() => new("NewFace")
    {
        new Particles("ui/star", "ui/spark")
        {
            Layer = Layer.Gameplay,
            Loops = true,
            Rate = 3,
            Life = (0.7f, 1.2f),
            Shape = ParticleShape.Box(100, 150),
            Speed = (10, 40),
            Direction = 90,
            Size = (0.25f, 0.4f),
            Sizes = [0, 1, 0],
            Spin = (-60, 60),
        },
    };

    private static SceneObject Burst(string name, int count, float speed) => new(name)
    {
        new Particles("ui/spark", "ui/star")
        {
            Layer = Layer.Effects,
            Duration = 0.1f,
            Burst = count,
            Life = (0.4f, 0.8f),
            Speed = (speed / 2, speed),
            Gravity = speed,
            Spin = (-180, 180),
            Size = (0.3f, 0.8f),
            Sizes = [1, 0],
        },
    };
}
