namespace Lumaren.Play.Balancing;

/// <summary>How one player fared who played a level many times.</summary>
internal sealed class LevelResults(LevelResult[] runs)
{
    public int Runs => runs.Length;

    /// <summary>These and some more.</summary>
    public LevelResults With(LevelResult[] others) => new([.. runs, .. others]);

    /// <summary>How many of a hundred attempts were won.</summary>
    public double Won => 100 * runs.Average(static run => run.IsWon ? 1.0 : 0);

    /// <summary>How many of a hundred players won after so many attempts at most.</summary>
    public double WonWithin(int attempts) => 100 * runs.Average(run => run.WonAt <= attempts ? 1.0 : 0);

    /// <summary>How many attempts were won.</summary>
    public int Wins => runs.Count(static run => run.IsWon);

    /// <summary>How many of a hundred attempts brought this star.</summary>
    public double Earned(int star) => 100 * runs.Average(run => run.IsWon && run.Stars >= star ? 1.0 : 0);

    /// <summary>How many of a hundred attempts would still be won with this first goal, which changes nothing else.</summary>
    public double Reaching(int goal) => 100 * runs.Average(run => run.IsWon && run.Reached >= goal ? 1.0 : 0);

    /// <summary>The highest goal that so many of a hundred attempts would reach, if no rule is broken.</summary>
    public int Reach(int share) => runs.Select(static run => run.IsBroken ? 0 : run.Reached).OrderDescending().ElementAtOrDefault(Math.Max(0, runs.Length * share / 100 - 1));

    /// <summary>How many of a hundred wins brought just so many stars.</summary>
    public double WithStars(int stars) =>
        100.0 * runs.Count(run => run.IsWon && run.Stars == stars) / Math.Max(1, runs.Count(static run => run.IsWon));

    /// <summary>How many of a hundred patients have no bed yet when all stars are reached.</summary>
    public double Outside => runs.Where(static run => run is { IsWon: true, Stars: 3 }).Select(static run => (double)run.Outside).DefaultIfEmpty().Average();

    /// <summary>The seconds of the longest attempt.</summary>
    public double Longest => runs.Max(static run => run.Seconds);

    /// <summary>What half of those who won in the end have earned at least.</summary>
    public int Coins => runs.Where(static run => run.WonAt is not null).Select(static run => run.Coins).Order().ToArray() is { Length: > 0 } coins
        ? coins[coins.Length / 2]
        : 0;

    /// <summary>How many patients left without having been healed.</summary>
    public double Left => runs.Average(static run => run.Left);

    public string LostBy => string.Join(", ", runs.Select(static run => run.LostBy).OfType<string>()
        .CountBy(static reason => reason).Select(static reason => $"{reason.Key} {reason.Value}"));
}
