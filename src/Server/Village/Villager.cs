namespace Lumaren.Server.Village;

/// <summary>Somebody who lives in the village and plays along.</summary>
internal sealed class Villager
{
    public string Name { get; init; } = "";

    /// <summary>The name as it is written in Japanese.</summary>
    public string Kana { get; init; } = "";

    public int Portrait { get; init; } = 1;

    /// <summary>Levels won on a usual day.</summary>
    public int Pace { get; init; }

    /// <summary>When he mostly plays: "early", "noon", "evening", "night owl", or "weekend" for whoever plays only then.</summary>
    public string Hours { get; init; } = "";

    /// <summary>How he runs a race: "steady", "late start", "bursts", "pauses", "gives up early" or "strong finish".</summary>
    public string Habit { get; init; } = "";

    /// <summary>The hospital near which he lives.</summary>
    public int Place { get; init; }

    /// <summary>How he talks: "cheerful", "dry", "shy", "caring", "boastful" or "dreamy".</summary>
    public string Temper { get; init; } = "";

    /// <summary>Which of the village's teams he is in.</summary>
    public int Team { get; init; }

    /// <summary>The hour at which he begins to play.</summary>
    public int FirstHour() => Hours switch { "early" => 7, "noon" => 11, "evening" => 17, "night owl" => 19, _ => 14 };

    public bool IsAwake(int hour) => Hours == "early" ? hour is >= 6 and < 21 : hour >= (Hours == "night owl" ? 10 : 7);

    public bool PlaysOn(DayOfWeek day) => Hours != "weekend" || day is DayOfWeek.Saturday or DayOfWeek.Sunday;
}
