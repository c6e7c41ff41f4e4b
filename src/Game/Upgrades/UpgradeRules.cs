namespace Lumaren.Game;

/// <summary>What an upgrade costs, and what the next rank makes of a value. Ranks outside a table count as its nearest one.</summary>
public static class UpgradeRules
{
    /// <summary>The price of the step from a rank to the next.</summary>
    public static int Price(UpgradeItemData item, int rank)
    {
        var listed = item.Price.Count;
        return listed == 0 ? 0
            : rank <= listed ? item.Price[Math.Max(rank, 1) - 1]
            : item.Price[listed - 1] + item.PlusPrice * (rank - listed);
    }

    /// <summary>Slots and work time of a station that has just reached a rank.</summary>
    public static (float Slots, float Seconds) Station(UpgradeItemData item, int rank, float slots, float seconds)
    {
        var (first, second) = (item.Property1, item.Property2);
        if (first.Count < 2 && second.Count > 1)
        {
            return (slots, Faster(seconds, At(second, rank - 1)));
        }
        if (first.Count >= 2 && second.Count <= 1 || rank <= first.Count)
        {
            return (At(first, rank - 1), seconds);
        }
        return (slots, Faster(seconds, At(second, rank - first.Count)));
    }

    /// <summary>Coins per service after a revenue item has reached a rank; halves go to the even neighbour.</summary>
    public static float Revenue(UpgradeItemData item, int rank, float coins) =>
        MathF.Round(coins * (1 + At(item.Property1, rank - 1) / 100f), MidpointRounding.ToEven);

    /// <summary>Seconds that a patient of this speciality stays in bed, by the doctor's rank and the level's difficulty.</summary>
    public static float BedTime(UpgradeItemData item, int rank, int difficulty)
    {
        var full = item.Property1[0];
        return rank < difficulty ? (difficulty - rank + 1) * full
            : rank == difficulty ? full
            : Math.Max(full + difficulty - rank, item.Property2[0]);
    }

    /// <summary>What the next rank changes.</summary>
    public static UpgradeEffect Effect(UpgradeItemData item, int rank)
    {
        var (first, second) = (item.Property1, item.Property2);
        return item.Group switch
        {
            "Nurse" when item.ID == 1 => new(item.EffectKey1, item.EffectProperty1, At(first, rank - 1), At(first, rank)),
            "Nurse" or "Revenue" => new(item.EffectKey1, item.EffectProperty1, At(first, rank), At(first, rank)),
            "Doctor" => new("Works_faster", "", 0, 0),
            "AutoDevice" => new(item.EffectKey1, "", 0, 0),
            _ when first.Count <= 1 => new(item.EffectKey1, item.EffectProperty1, At(second, rank), At(second, rank)),
            _ when second.Count <= 1 || rank < first.Count => new(item.EffectKey1, item.EffectProperty1, At(first, rank - 1), At(first, rank)),
            _ => new(item.EffectKey2, item.EffectProperty2, At(second, rank - first.Count + 1), At(second, rank - first.Count + 1)),
        };
    }

    /// <summary>What a comfort brings at a rank: the first one chairs, all others seconds of patience.</summary>
    public static int Patience(UpgradeItemData item, int rank) =>
        At(item.ID == 1 || item.Property2.Count == 0 ? item.Property1 : item.Property2, rank - 1);

    private static float Faster(float seconds, int percent) => seconds * (1 - percent / 100f);

    private static int At(List<int> values, int index) => values.Count == 0 ? 0 : values[Math.Clamp(index, 0, values.Count - 1)];
}
