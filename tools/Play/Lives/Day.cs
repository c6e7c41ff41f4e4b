namespace Lumaren.Play.Lives;

/// <summary>A day of somebody's life.</summary>
/// <param name="life">Whose.</param>
/// <param name="number">Counted from 1.</param>
/// <param name="midnight">When it begins.</param>
internal sealed class Day(Life life, int number, DateTimeOffset midnight)
{
    private const double Morning = 8;
    private const double Evening = 19;

    public int Number => number;

    public DateTimeOffset Date => midnight;

    /// <summary>
    /// The sittings of the day, spread from morning to evening; a single one is in the evening. Each is a new start of the game, and
    /// ends when the next one is asked for.
    /// </summary>
    /// <param name="wins">How many levels shall be won in each of them.</param>
    public IEnumerable<Sitting> Sittings(params int[] wins)
    {
        foreach (var (at, levels) in Times(wins.Length).Zip(wins))
        {
            life.Village.Now = at;
            using var sitting = life.Sit(levels);
            yield return sitting;
        }
    }

    /// <summary>When somebody plays who does so this often.</summary>
    public IEnumerable<DateTimeOffset> Times(int sittings) =>
        Enumerable.Range(0, sittings).Select(i => midnight.AddHours(sittings == 1 ? Evening : Morning + i * (Evening - Morning) / (sittings - 1)));
}
