using System.Text.Json;
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Lives;

/// <summary>
/// All levels, each played some times by somebody who buys what the game advises. Whoever lives through days in a simulation takes
/// his levels from here.
/// </summary>
/// <param name="All">The attempts at each level, from the first one on.</param>
/// <param name="Endless">Those at some of the endless levels after the last one, by their number.</param>
internal sealed record PlayedLevels(IReadOnlyList<PlayedLevel[]> All, IReadOnlyDictionary<int, PlayedLevel[]> Endless)
{
    private const int Attempts = 7;

    /// <summary>Nobody is stuck for ever: goals become easier, and people learn.</summary>
    private const int MostLosses = 3;

    private const int MostStars = 3;

    private static readonly int[] s_endless = [1, 10, 20, 40];
    private static (string Path, PlayedLevels Levels)? s_read;

    /// <summary>Plays them all, which takes some minutes.</summary>
    /// <param name="workers">Who plays.</param>
    /// <param name="fault">Hears what went wrong in the game itself.</param>
    /// <param name="habits">How somebody plays; like most people if nothing is said.</param>
    public static PlayedLevels Play(Workers workers, Action<string> fault, Habits? habits = null)
    {
        var player = habits ?? Habits.Person;
        var hospitals = new PlayedLevel[MapScene.Count][][];
        Dictionary<int, PlayedLevel[]> endless = [];
        var ladders = Enumerable.Range(1, MapScene.Count).Select(Balance.FindLevels).ToArray();
        // Each hospital begins without upgrades, so nobody needs to wait for the one before.
        Parallel.For(0, MapScene.Count, i =>
        {
            List<int> earned = [];
            hospitals[i] = Climb(i + 1, ladders[i].First, ladders[i].Last, earned, player, Try);
            foreach (var number in i == MapScene.Count - 1 ? s_endless : [])
            {
                endless.Add(number, Try(new(i + 1, ladders[i].Last + 1, Seed: 0, player, earned, Endless: number)));
            }
        });
        return new([.. hospitals.SelectMany(static hospital => hospital)], endless);

        PlayedLevel[] Try(LevelRun run)
        {
            var results = workers.DoAll([.. Enumerable.Range(1, Attempts).Select(seed => run with { Seed = seed })]);
            foreach (var failure in results.Select(static result => result.Fault).OfType<string>())
            {
                fault($"Level {run.Level}: {failure}");
            }
            return [.. results.Select(result => PlayedLevel.Of(run, result))];
        }
    }

    /// <summary>Plays only the first ones, here and once each.</summary>
    public static PlayedLevels PlayFirst(int count) =>
        new(Climb(1, 1, count, [], Habits.Person, static run => [.. run.Do().Select(result => PlayedLevel.Of(run, result))]), new Dictionary<int, PlayedLevel[]>());

    /// <summary>Nobody plays them: each has been won, and has paid what half of all players earn. For whoever only needs somebody who has come far.</summary>
    public static PlayedLevels Presume()
    {
        var ends = Enumerable.Range(1, MapScene.Count).Select(static hospital => Balance.FindLevels(hospital).Last).ToArray();
        using var game = HeadlessGame.Start();
        return new([.. ends.SelectMany(static (last, i) => Shopping.EarnedBefore(i + 1, last + 1).Select(coins => (PlayedLevel[])[new(i + 1, true, 0, coins, 0, MostStars, [])]))], new Dictionary<int, PlayedLevel[]>());
    }

    private static PlayedLevel[][] Climb(int hospital, int first, int last, List<int> earned, Habits habits, Func<LevelRun, PlayedLevel[]> play) =>
        [.. Enumerable.Range(first, last - first + 1).Select(level =>
        {
            var played = play(new(hospital, level, Seed: 1, habits, earned));
            earned.Add(PayOf(played));
            return played;
        })];

    /// <summary>Keeps them for the other processes of a simulation, or for the next one.</summary>
    public void Write(string path) => File.WriteAllText(path, JsonSerializer.Serialize(this));

    public static PlayedLevels Read(string path)
    {
        if (s_read is not { } read || read.Path != path)
        {
            s_read = read = (path, JsonSerializer.Deserialize<PlayedLevels>(File.ReadAllText(path))!);
        }
        return read.Levels;
    }

    /// <summary>An attempt at a level.</summary>
    /// <param name="endless">The number of the endless one that follows, if the others are won.</param>
    /// <param name="losses">How often he has lost it already.</param>
    /// <param name="chance">Which of the attempts.</param>
    public PlayedLevel Next(int level, int endless, int losses, Random chance)
    {
        var attempts = level <= All.Count ? All[level - 1] : Endless[Endless.Keys.Where(number => number <= endless).Max()];
        return losses < MostLosses ? attempts[chance.Next(attempts.Length)] : attempts.MaxBy(static attempt => (attempt.IsWon, attempt.Stars, attempt.Coins))! with { IsWon = true };
    }

    /// <summary>What a hospital's levels pay before this one, each in its turn.</summary>
    public IReadOnlyList<int> EarnedBefore(int level) =>
        [.. All.Take(level - 1).Where(played => played[0].Hospital == All[Math.Min(level, All.Count) - 1][0].Hospital).Select(PayOf)];

    /// <summary>What half of those who win a level have earned at least.</summary>
    public static int PayOf(PlayedLevel[] attempts) =>
        attempts.Where(static attempt => attempt.IsWon).Select(static attempt => attempt.Coins).Order().ToArray() is { Length: > 0 } coins ? coins[coins.Length / 2] : 0;
}
