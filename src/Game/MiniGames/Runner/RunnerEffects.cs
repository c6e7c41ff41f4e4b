namespace Lumaren.Game;

/// <summary>What is seen for a moment where the sledge meets something.</summary>
internal static class RunnerEffects
{
    private const int Order = RunnerRoad.Order + 5;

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
}
