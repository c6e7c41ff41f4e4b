/*
 * Plays runs of the rush for each place and kind of player, keeps them in a JSON file and deals
 * them out again. Play lets the workers do the trials and groups them; Write and Read carry the
 * result between processes or calls; Next draws one run for a life that needs it.
 */
using System.Text.Json;
using Lumaren.Play.Lives;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Events;

/// <summary>Runs of the rush as each kind of player has really played them, at both ends of each hospital.</summary>
internal sealed record PlayedRushes(IReadOnlyList<PlayedRush> All)
{
    private const int Runs = 48;

    public static PlayedRushes Play(Workers workers, Action<string> fault)
    {
        var places = VillageRushes.Places.SelectMany(static place => Enum.GetValues<Contestant>().Select(player => (place.Ward, place.Level, Player: player))).ToArray();
        // Each place and player gets a block of 48 neighbouring jobs, with seeds 1 to 48. The
        // chunks below rely on results coming back in this order.
        var played = workers.DoAll([.. places.SelectMany(static place => Enumerable.Range(1, Runs).Select(seed => new RushTrial(place.Ward, place.Level, seed, HabitsOf(place.Player))))]);
        // A run with a fault is reported, but stays among the runs, which keeps the blocks whole.
        played.Select(static run => run.Fault).OfType<string>().ToList().ForEach(fault);
        return new([.. places.Zip(played.Chunk(Runs), static (place, runs) => new PlayedRush(
            place.Player, place.Ward, place.Level, [.. runs.Select(run => new PlayedLevel(place.Ward, IsWon: true, run.Seconds, run.Coins, 1, 0, run.Deeds))]))]);
    }

    public void Write(string path) => File.WriteAllText(path, JsonSerializer.Serialize(this));

    public static PlayedRushes Read(string path) => JsonSerializer.Deserialize<PlayedRushes>(File.ReadAllText(path))!;

    /// <summary>A run in this hospital, by somebody who is about as far.</summary>
    public PlayedLevel Next(Contestant player, int ward, int level, Random chance)
    {
        // The nearest recorded level wins: for level 40, runs from 35 are preferred to those from
        // 60. Without any runs for this player and ward it throws.
        var runs = All.Where(rush => rush.Player == player && rush.Ward == ward).MinBy(rush => Math.Abs(rush.Level - level))!.Runs;
        return runs[chance.Next(runs.Length)];
    }

    private static Habits HabitsOf(Contestant player) => player switch
    {
        Contestant.Guest => Habits.Person with { ShortestPause = 1.5f * Habits.Person.ShortestPause, LongestPause = 1.5f * Habits.Person.LongestPause },
        Contestant.Strong => Habits.Strong,
        _ => Habits.Person,
    };
}
