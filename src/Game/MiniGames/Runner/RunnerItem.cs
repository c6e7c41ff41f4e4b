namespace Lumaren.Game;

/// <summary>Something that may lie on the road.</summary>
/// <param name="Picture">What it looks like.</param>
/// <param name="Share">The part of the road that it comes out of.</param>
/// <param name="Reward">What it is worth; nothing for what only counts in the run.</param>
/// <param name="Boost">The boost that the player must have met before, as its table numbers it.</param>
internal sealed record RunnerItem(string Picture, RunnerShare Share, REWARD_TYPE? Reward = null, int Boost = 0)
{
    /// <summary>In the order in which they are drawn by lot.</summary>
    public static readonly RunnerItem[] All =
    [
        new("runner/item-0", RunnerShare.Obstacle),
        new("runner/item-1", RunnerShare.Point),
        new("runner/item-3", RunnerShare.Gem, REWARD_TYPE.GEM),
        new("runner/item-2", RunnerShare.Coin, REWARD_TYPE.COIN),
        new("runner/item-4", RunnerShare.Shield),
        new("runner/item-5", RunnerShare.Boost, REWARD_TYPE.ROCKET, 6),
        new("runner/item-6", RunnerShare.Boost, REWARD_TYPE.FREEZE, 7),
        new("runner/item-7", RunnerShare.Boost, REWARD_TYPE.CLEANMACHINE, 12),
        new("runner/item-8", RunnerShare.Boost, REWARD_TYPE.ROBOTSERVICE, 8),
        new("runner/item-9", RunnerShare.Boost, REWARD_TYPE.DOCTORSKILL, 11),
        new("runner/item-10", RunnerShare.Boost, REWARD_TYPE.DOUBLEREVENUE, 9),
        new("runner/item-11", RunnerShare.Boost, REWARD_TYPE.SUPERMACHINE, 10),
        new("runner/item-12", RunnerShare.Boost, REWARD_TYPE.INFINITY_HEART, 5),
    ];

    /// <summary>What stands in the way, with its size by day and at night.</summary>
    public static readonly (string Picture, float Day, float Night)[] Obstacles =
    [
        ("runner/item-0", 1, 1.5f), ("runner/item-13", 0.65f, 1), ("runner/item-14", 1, 1), ("runner/item-15", 0.8f, 0.8f),
    ];

    /// <summary>It sways over the road; what glitters anyway lies still.</summary>
    public bool Floats => Share is RunnerShare.Point or RunnerShare.Shield or RunnerShare.Boost;

    public bool IsObstacle => Share == RunnerShare.Obstacle;

    /// <summary>The player's hospitals know it already.</summary>
    public bool IsKnown => Boost == 0 || (ConnectDB.dictBooster.TryGetValue(Boost, out var row) && GameUtils.CheckUnlockFeature(row.LevelUnlock));
}
