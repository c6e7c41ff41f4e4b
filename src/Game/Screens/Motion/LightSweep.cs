namespace Lumaren.Game;

/// <summary>How light sweeps across something, again and again. Times are in seconds, drawn from a range.</summary>
public sealed record LightSweep
{
    /// <summary>How long one sweep takes.</summary>
    public float Duration { get; init; } = 1;

    /// <summary>The wait before the first one.</summary>
    public (float Least, float Most) Start { get; init; }

    /// <summary>The pause before each.</summary>
    public (float Least, float Most) Pause { get; init; }

    public LightChange Width { get; init; } = new(0.25f);

    public LightChange Softness { get; init; } = new(1);

    public LightChange Brightness { get; init; } = new(1);

    public LightChange Rotation { get; init; } = new(135);

    public LightChange Highlight { get; init; } = new(1);

    public static LightSweep Image { get; } = new()
    {
        Duration = 6,
        Start = (0, 5),
        Pause = (0, 5),
        Width = new(0.2f),
        Rotation = new(125, 135, From: 0.63f, To: 1),
    };

    public static LightSweep Button { get; } = new()
    {
        Duration = 4,
        Start = (3.5f, 5),
        Pause = (1, 3),
        Width = new(0.3f),
        Softness = new(0.9f),
        Brightness = new(0.1f),
    };

    public static LightSweep IconTopbar { get; } = new()
    {
        Duration = 0.75f,
        Pause = (4, 4),
        Width = new(0.8f),
        Brightness = new(0.5f, 0.6f, From: 0.4f, To: 0.71f),
        Rotation = new(100),
    };
}
