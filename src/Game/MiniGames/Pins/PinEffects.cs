/*
 * Builds small particle bursts, one fresh object per call, which the caller places where the thing
 * happened. A burst emits for 0.1 and its sizes end at 0, so pictures shrink away instead of
 * vanishing at full size. Nothing is shared but the draw order.
 */
namespace Lumaren.Game;

/// <summary>What is seen for a moment where something happens to a thing.</summary>
internal static class PinEffects
{
    /// <summary>
    /// Above the walls (20) and the foremost piece of the hut (42), so that neither hides a burst.
    /// Lost and the flash of Bang go one higher, to 46.
    /// </summary>
    private const int Order = 45;

    public static SceneObject Landed() => new("Landed")
    {
        new Particles("pins/gone") { Order = Order, Duration = 0.1f, Burst = 2, Life = (0.2f, 0.35f), Speed = (60, 140), Sizes = [0.25f, 0.5f, 0] },
    };

    /// <summary>The patient will get it.</summary>
    public static SceneObject Saved() => new("Saved")
    {
        new Particles("pins/landed") { Order = Order, Duration = 0.1f, Burst = 1, Life = 0.45f, Angle = (-20, 20), Spin = 60, Sizes = [0.3f, 1, 0] },
        new Particles("ui/spark") { Order = Order, Duration = 0.1f, Burst = 3, Life = (0.3f, 0.5f), Speed = (120, 260), Gravity = 300, Sizes = [0.9f, 0] },
    };

    /// <summary>It should have landed somewhere else.</summary>
    public static SceneObject Lost() => new("Lost")
    {
        new Particles("pins/lost") { Order = Order + 1, Duration = 0.1f, Burst = 1, Life = 0.9f, Sizes = [0.2f, 1.1f, 1, 1, 0.8f, 0] },
    };

    public static SceneObject Gone() => new("Gone")
    {
        new Particles("pins/gone") { Order = Order, Duration = 0.1f, Burst = 3, Life = (0.3f, 0.5f), Speed = (30, 90), Spin = (-40, 40), Sizes = [0.5f, 1, 0] },
    };

    /// <summary>
    /// The flash lies over the nine puffs and lives 0.4, while they last 0.5 to 0.9 and so remain
    /// once it has gone.
    /// </summary>
    public static SceneObject Bang() => new("Bang")
    {
        new Particles("pins/bang") { Order = Order + 1, Duration = 0.1f, Burst = 1, Life = 0.4f, Angle = (-20, 20), Sizes = [0.4f, 1.7f, 1.5f, 0] },
        new Particles("pins/gone") { Order = Order, Duration = 0.1f, Burst = 9, Life = (0.5f, 0.9f), Speed = (160, 380), Speeds = [1, 0.2f], Sizes = [0.7f, 1.2f, 0] },
    };
}
