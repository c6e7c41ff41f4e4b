namespace Lumaren.Game;

/// <summary>What a race counts.</summary>
public static class RaceKind
{
    private const int Beds = 2;

    public static string Icon => EventRacingManager.IDEvent == Beds ? "race/race-beds" : "race/race-medicine";

    /// <summary>The term that tells it.</summary>
    public static string Term => EventRacingManager.IDEvent == Beds ? "EventRacing/Content2" : "EventRacing/Content1";
}
