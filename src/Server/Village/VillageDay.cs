namespace Lumaren.Server.Village;

/// <summary>When somebody of a village team says something by himself, and about what.</summary>
internal static class VillageDay
{
    public const string Asks = "lives";

    /// <summary>Occasions of a day, and between which hours they come.</summary>
    private static readonly (string Occasion, double From, double To)[] s_usual =
    [
        ("morning", 7, 8.5), ("morning", 8.5, 10), ("weather", 9, 12), (Asks, 9, 12), ("news", 11, 14), (Asks, 14, 17),
        ("news", 15, 18), ("evening", 18, 20), (Asks, 18.5, 21), ("hard", 19, 21.5), ("ward", 20.5, 21.5), ("night", 21.5, 23.5),
    ];

    /// <summary>What happens on this day, by the time of the village.</summary>
    public static IEnumerable<(DateTime At, string Occasion)> Plan(int team, DateTime day)
    {
        var chance = new Random(unchecked(DateOnly.FromDateTime(day).DayNumber * 31 + team * 7919));
        return [.. s_usual.Select(each => (day.Date.AddHours(each.From + (each.To - each.From) * chance.NextDouble()), each.Occasion))];
    }
}
