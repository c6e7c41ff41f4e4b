/*
 * Builds the short particle bursts of a run. Each method returns a new scene object on every call,
 * and the caller places it. All of them emit for a limited Duration and share one drawing order.
 * The small bursts shrink to size 0 at the end of their life, while the confetti keeps its size
 * and fades through its colours.
 */
namespace Lumaren.Game;

/// <summary>What is seen for a moment where the sledge meets something.</summary>
internal static class RunnerEffects
{
    /// <summary>
    /// Comes to 15: above the road's things at 10 and the sledge's snow at 11, below the snowfall
    /// at 20.
    /// </summary>
    private const int Order = RunnerRoad.Order + 5;

    /// <summary>
    /// The lightest of the bursts: eight sparks that are gone after 0.6 seconds at the latest.
    /// </summary>
    public static SceneObject Picked() => new("Picked")
    {
        new Particles("ui/spark") { Order = Order, Duration = 0.1f, Burst = 8, Life = (0.3f, 0.6f), Speed = (160, 380), Gravity = 300, Sizes = [1, 0] },
    };

    /// <summary>Snow flies, and the driver sees stars.</summary>
    public static SceneObject Crash() => new("Crash")
    {
        new Particles("effects/cloud") { Order = Order, Duration = 0.1f, Burst = 8, Life = (0.5f, 0.9f), Speed = (120, 320), Speeds = [1, 0.2f], Sizes = [0.4f, 0.8f, 0], Colours = [Colour.White] },
        new Particles("ui/star") { Order = Order, Duration = 0.1f, Burst = 5, Life = (0.6f, 0.9f), Speed = (160, 300), Gravity = 500, Spin = (-200, 200), Size = 0.5f, Sizes = [1, 1, 0] },
    };

    /// <summary>An obstacle breaks at the shield.</summary>
    public static SceneObject Broken() => new("Broken")
    {
        new Particles("effects/cloud") { Order = Order, Duration = 0.1f, Burst = 6, Life = (0.3f, 0.6f), Speed = (160, 360), Speeds = [1, 0.2f], Sizes = [0.5f, 0.7f, 0] },
    };

    /// <summary>Rains down on everybody.</summary>
    public static SceneObject Confetti() => new("Confetti")
    {
        new Particles("gift/confetti-rose", "gift/confetti-sky", "gift/confetti-butter", "gift/confetti-mint", "gift/confetti-lilac")
        {
            // A burst of 60 opens it and the rate adds more for 1.2 seconds; the last pieces live
            // up to 2.8 seconds, so the object is needed for about 4.
            Order = Order, Duration = 1.2f, Burst = 60, Rate = 50, Life = (1.6f, 2.8f), Shape = ParticleShape.Line(500), Direction = (50, 130), Speed = (120, 420),
            Gravity = 420, Spin = (-300, 300), Size = (0.9f, 1.4f), Colours = [Colour.White, Colour.White, Colour.White, Colour.White.WithOpacity(0)],
        },
    };
}
