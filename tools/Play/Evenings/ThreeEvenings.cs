/*
 * Lives three evenings of a newcomer in one life and yields their records together as a single
 * array. Do sets the village clock to 19:00 of each day and hands Live the same life, eyes and set
 * of tried things, so that a later evening builds on the earlier ones. The seed also moves the
 * first day: with seed 4 it is 15 January.
 */
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Evenings;

/// <summary>The first three evenings of somebody new.</summary>
/// <param name="Seed">The same seed gives the same evenings.</param>
internal sealed record ThreeEvenings(int Seed) : IJob<EveningRecord[]>
{
    private const int Minutes = 45;
    private const int Evening = 19;

    private static readonly DateTimeOffset s_first = new(2027, 1, 11, 0, 0, 0, TimeSpan.Zero);

    public IEnumerable<EveningRecord[]> Do()
    {
        using var life = new Life(Seed, s_first.AddDays(Seed), new PlayedLevels([], new Dictionary<int, PlayedLevel[]>())) { IsNewcomer = true };
        var (eyes, tried) = (new Eyes(), new HashSet<string>());
        List<EveningRecord> evenings = [];
        foreach (var day in life.Days(3))
        {
            life.Village.Now = day.Date.AddHours(Evening);
            evenings.Add(Live(life, eyes, tried, day.Number));
        }
        yield return [.. evenings];
    }

    private static EveningRecord Live(Life life, Eyes eyes, HashSet<string> tried, int number)
    {
        using var newcomer = new Newcomer(life, eyes, tried, number);
        try
        {
            return newcomer.Live(Minutes);
        }
        catch (Exception failure)
        {
            // An evening that breaks off still gives a record, with the moments so far and the
            // exception as text, and the loop goes on to the next day.
            return new(number, 0, [], [], newcomer.Moments, failure.ToString());
        }
    }
}
