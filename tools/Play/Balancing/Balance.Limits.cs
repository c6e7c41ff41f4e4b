using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Balancing;

// How a level should be for those who play it.
internal sealed partial class Balance
{
    /// <summary>So often even somebody slow tries, before nobody may be stuck any more.</summary>
    private const int SlowAttempts = 8;

    /// <summary>Levels in which speed pays: whoever is slow wins too, but not all the stars.</summary>
    private const int FirstForStars = 4;
    private const int LastForStars = 10;

    /// <summary>Whoever plans ahead wins. Now and then patients come in an order in which even he errs: no plan sees them all.</summary>
    private const int FewestWins = 99;

    /// <summary>Somebody must be able to get all stars. The last one may also need some luck with what patients ask for.</summary>
    private const int FewestPerfect = 20;

    /// <summary>Where all stars are there so early, the rest of the level is for nothing.</summary>
    private const int MostOutside = 50;

    /// <summary>The first level that can be lost, when upgrades can be bought for the first time.</summary>
    private const int FirstPinch = 6;

    /// <summary>
    /// How many of a hundred should win. Later hospitals breathe in waves of ten levels: relief, a rush, relief, and a test of what
    /// was learned.
    /// </summary>
    private (int Fewest, int Most) Limits(int level, int place) => options.Hospital == 1
        ? level == FirstPinch ? (85, 95) : place switch { <= 10 => (95, 100), <= 30 => (75, 95), _ => (60, 85) }
        : (place <= 10, place % 10) switch { (true, _) => (85, 100), (_, 1 or 6) => (90, 100), (_, 5) => (60, 85), (_, 0) => (50, 75), _ => (75, 95) };

    private Figure[] MeasurePerson(TableGameplay level, int place, LevelResults person)
    {
        var (fewest, most) = Limits(level.Level, place);
        // Nobody gets more done in the same time only because he tries again. So anybody can win, and the stars are for quick hands.
        var isForStars = level.Mode == LevelMode.AgainstTheClock && !HasStars(level.Level);
        return
        [
            new("person", person.Won, "%", fewest, isForStars ? 100 : most, person.Runs),
            new("second star", person.Earned(2), "%", isForStars ? 40 : null, isForStars ? 85 : null, person.Runs),
            new("harder goals", person.Reaching(level.Type1_Goal1), "%", fewest, Tries: person.Runs),
            new("with 3 stars", person.WithStars(3), "%", HasStars(level.Level) ? 50 : null, Tries: person.Wins),
            new("still outside", person.Outside, "%", Most: MostOutside),
        ];
    }

    private static Figure[] MeasureSlow(TableGameplay level, LevelResults slow) =>
    [
        new("slow", slow.Won, "%", HasStars(level.Level) ? 80 : null, Tries: slow.Runs),
        new("with 2 stars", slow.WithStars(2), "%", HasStars(level.Level) ? 50 : null, Tries: slow.Wins),
        new("within eight", slow.WonWithin(SlowAttempts), "%", 90, Tries: slow.Runs),
    ];

    private static Figure[] MeasurePerfect(LevelResults perfect) =>
    [
        new("perfect", perfect.Won, "%", FewestWins, Tries: perfect.Runs),
        new("and all stars", perfect.Earned(3), "%", FewestPerfect, Tries: perfect.Runs),
    ];

    private static bool HasStars(int level) => level is >= FirstForStars and <= LastForStars and not FirstPinch;
}
