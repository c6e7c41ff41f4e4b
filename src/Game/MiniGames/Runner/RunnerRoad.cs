namespace Lumaren.Game;

/// <summary>Where things are on the road. Lanes count from the far one to the near one.</summary>
public static class RunnerRoad
{
    public const int Lanes = 3;

    /// <summary>From the middle of one lane to that of the next.</summary>
    public const float Pitch = 1.24f;

    /// <summary>Everything comes from there, beyond the edge of every window.</summary>
    public const float Beginning = 12.6f;

    /// <summary>Nothing is seen any more that has come so far.</summary>
    public const float End = -14;

    public const float Middle = -2.6f;

    /// <summary>The far edge of the road, where the country behind it begins.</summary>
    public const float Horizon = Middle + 2.2f;

    /// <summary>The order of all that stands on the road.</summary>
    public const int Order = 10;

    public static float Lane(int line) => Middle + (2 - line) * Pitch;
}
