/*
 * Judges a level by the finished runs of an ordinary person and of a perfect player. The
 * constructor makes all checks and collects Complaints; Row then formats the figures and ends with
 * those complaints. The person's runs must not be empty, or Row fails on their average.
 */
using System.Globalization;

namespace Lumaren.Play.Balancing;

/// <summary>How a level went for both players, and what is wrong with it.</summary>
internal sealed class LevelReport
{
    public const string Heading = "level  person  perfect  length  coins  left  lost by";

    private const int Longest = 240;

    private readonly int _level;
    private readonly LevelResult[] _person;
    private readonly LevelResult[] _perfect;

    /// <param name="level">The player's level.</param>
    /// <param name="place">Its place in the hospital, which decides how hard it may be.</param>
    /// <param name="person">How people fared.</param>
    /// <param name="perfect">How the perfect player did.</param>
    public LevelReport(int level, int place, LevelResult[] person, LevelResult[] perfect)
    {
        (_level, _person, _perfect) = (level, person, perfect);
        // Both limits are still allowed: at place 10, 95% passes and 94% is too hard. Place 11
        // already falls under 75 to 95.
        var (fewest, most) = place switch { <= 10 => (95, 100), <= 30 => (75, 95), _ => (60, 85) };
        var won = Share(person);
        Complain(won < fewest, "too hard");
        Complain(won > most, "too easy");
        // One lost run is enough: 49 wins of 50 give 98.
        Complain(Share(perfect) < 100, "cannot always be won");
        Complain(person.Concat(perfect).Any(static run => run.Seconds > Longest), "too long");
        Complain(person.Concat(perfect).Any(static run => run.Fault is not null), "faulty");
    }

    public List<string> Complaints { get; } = [];

    /// <summary>
    /// The column widths match Heading, so change both together.
    /// </summary>
    public string Row => string.Create(
        CultureInfo.InvariantCulture,
        $"{_level,5} {Share(_person),6:0.#}% {Share(_perfect),7:0.#}% {Length,6}s {Coins,6} {Left,5:0.0}  {LostBy}{Verdict}");

    private int Length => Balance.Middle(_person.Select(static run => (int)run.Seconds));

    private int Coins => Balance.Middle(_person.Select(static run => run.Coins));

    private double Left => _person.Average(static run => run.Left);

    /// <summary>
    /// Runs without a reason are null and dropped by OfType; the rest read like "coins 3, smiles
    /// 1".
    /// </summary>
    private string LostBy => string.Join(", ", _person.Select(static run => run.LostBy).OfType<string>()
        .CountBy(static reason => reason).Select(static reason => $"{reason.Key} {reason.Value}"));

    private string Verdict => Complaints.Count == 0 ? "" : $"  <- {string.Join(", ", Complaints)}";

    /// <summary>
    /// A run with a fault counts as not won, so it lowers the share as well.
    /// </summary>
    private static double Share(LevelResult[] runs) => 100.0 * runs.Count(static run => run.IsWon) / runs.Length;

    private void Complain(bool isSo, string what)
    {
        if (isSo)
        {
            Complaints.Add(what);
        }
    }
}
