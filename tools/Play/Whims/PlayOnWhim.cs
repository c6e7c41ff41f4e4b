using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Whims;

/// <summary>A game in which somebody does whatever comes to his mind. Now and then he has had enough, and wants to play on.</summary>
/// <param name="Seed">The same seed gives the same game.</param>
internal sealed record PlayOnWhim(int Seed) : IJob<WhimResult>
{
    private const int Ways = 15;

    /// <summary>By then the map has taught all that it teaches.</summary>
    private const int Taught = 45;
    private const int MostDeeds = 40;

    /// <summary>At this hour events begin and end.</summary>
    private const double HourOfEvents = 13;

    private static readonly PlayedLevels s_levels = PlayedLevels.Presume();

    public IEnumerable<WhimResult> Do()
    {
        var chance = new Random(Seed);
        var begin = new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero).AddDays(chance.Next(365)).AddHours(HourOfEvents - chance.NextDouble() * chance.Next(2));
        using var life = new Life(Seed, begin, s_levels) { IsNewcomer = true };
        life.BeginAt(chance.Next(1, chance.Next(2) == 0 ? Taught : s_levels.All.Count + 2));
        using var player = new Tinkerer(life, chance);
        var ways = 0;
        try
        {
            for (; ways < Ways; ways++)
            {
                for (var deeds = chance.Next(MostDeeds); deeds > 0; deeds--)
                {
                    player.FollowWhim();
                }
                if (player.GoOn() is { } place)
                {
                    return [new(Seed, ways, "There is no way on from " + place, [.. player.Deeds])];
                }
            }
        }
        catch (Exception failure)
        {
            return [new(Seed, ways, failure.ToString(), [.. player.Deeds])];
        }
        return [new(Seed, ways, null, [])];
    }
}
