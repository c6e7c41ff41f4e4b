namespace Lumaren.Game;

/// <summary>The counters that an open screen asked for.</summary>
/// <param name="blockClick">They are only read: nothing on them opens another screen.</param>
public sealed record TopbarState(bool blockClick)
{
    public bool showCoin { get; init; }

    public bool showGem { get; init; }

    public bool showHeart { get; init; }

    public bool showUsd { get; init; }

    public bool showCard { get; init; }

    /// <summary>Where everything lands that has no counter of its own.</summary>
    public bool showBoost { get; init; }

    /// <summary>Rewards that are stored already fly to the counters, which follow when they land.</summary>
    public bool awaitsRewards { get; init; }

    /// <summary>Everything that gifts can hold.</summary>
    public static TopbarState ForRewards() => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true, awaitsRewards = true };
}
