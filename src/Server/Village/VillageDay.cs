namespace Lumaren.Server.Village;

/// <summary>When somebody of a village team says something by himself, and about what.</summary>
internal static class VillageDay
{
    public const string AsksForLives = "lives";
    public const string AsksForCoins = "coins";
    public const string News = "news";
    public const string Race = "race";

    /// <summary>On one day of so many, somebody asks for coins.</summary>
    private const int DaysPerCoins = 3;

    private const string AsksForSomething = "something";

    /// <summary>Occasions of a day, and between which hours they come.</summary>
    private static readonly (string Occasion, double From, double To)[] s_usual =
    [
        ("morning", 7, 8.5), ("morning", 8.5, 10), ("weather", 9, 12), (AsksForLives, 9, 12), (News, 11, 14), (AsksForSomething, 14, 17),
        (News, 15, 18), (Race, 16, 18), ("evening", 18, 20), (AsksForLives, 18.5, 21), ("hard", 19, 21.5), ("ward", 20.5, 21.5), ("night", 21.5, 23.5),
    ];

    /// <summary>What people wish each other at this hour; nothing in the middle of the day.</summary>
    public static string? GreetingAt(int hour) => hour switch { >= 5 and < 11 => "morning", >= 17 and < 22 => "evening", _ => null };

    /// <summary>What happens on this day, by the time of the village.</summary>
    public static IEnumerable<(DateTime At, string Occasion)> Plan(int team, DateTime day)
    {
        var number = DateOnly.FromDateTime(day).DayNumber;
        var chance = Luck.Of(number, team);
        var something = (number + team) % DaysPerCoins == 0 ? AsksForCoins : AsksForLives;
        return [.. s_usual.Select(each => (day.Date.AddHours(each.From + (each.To - each.From) * chance.NextDouble()), each.Occasion == AsksForSomething ? something : each.Occasion))];
    }
}
