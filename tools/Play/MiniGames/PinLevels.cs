using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>
/// Tries all orders in which the pins of a level can be tapped, and plays the best and the worst of them many times: what is right
/// must always be right.
/// </summary>
internal sealed class PinLevels(PlayOptions options, Report report, Workers workers)
{
    private const int Levels = 20;
    private const int Shortest = 15;
    private const int LongestRound = 40;

    /// <summary>Each order is played so often, as how things tumble is a matter of luck.</summary>
    private const int Tumbles = 10;

    /// <summary>Levels that show something new begin easy again.</summary>
    private static readonly int[] s_new = [3, 6, 7, 10, 13, 16];

    public void Run()
    {
        for (var level = 1; level <= Levels; level++)
        {
            if (options.Level is null || options.Level == level)
            {
                Judge(level);
            }
        }
    }

    private void Judge(int level)
    {
        var orders = Orders(level);
        var all = workers.DoAll([.. orders.SelectMany(taps => Enumerable.Range(1, Tumbles).Select(seed => new PinTrial(level, seed, taps)))]);
        var tried = all.Chunk(Tumbles).ToArray();
        var (right, best) = Find(level, orders, tried, wins: true);
        var (_, worst) = Find(level, orders, tried, wins: false);
        foreach (var fault in all.Concat(best).Concat(worst).Select(static result => result.Fault).OfType<string>())
        {
            report.AddFault($"Pin level {level}: {fault}");
        }
        var seconds = best.Select(static result => (double)result.Seconds).Order().ToArray();
        var (least, most) = level <= 3 ? (33, 67) : s_new.Contains(level) ? (10, 67) : level <= 10 ? (4, 50) : (0.1, level > 17 ? 10.0 : 34);
        report.Add(
            [
                new("pins", level),
                new("won by chance", Share(all), "%", least, most),
                new("right order", Share(best), "%", 100),
                new("wrong order", Share(worst), "%", Most: 0),
                new("seconds", seconds.Length == 0 ? double.NaN : seconds[seconds.Length / 2], "s", Shortest, LongestRound),
                new("coins", GameRow(level)),
            ],
            $"{orders.Length} orders, right: {string.Join(' ', right.Select(static pin => pin + 1))}");
    }

    /// <summary>An order that always ends like this, if there is one among the first that did so until now.</summary>
    private (int[] Taps, PinResult[] Results) Find(int level, int[][] orders, PinResult[][] tried, bool wins)
    {
        const int MostTried = 6;
        (int[] Taps, PinResult[] Results) found = ([], []);
        foreach (var taps in orders.Where((_, i) => Array.TrueForAll(tried[i], result => result.Won == wins)).Take(MostTried))
        {
            found = (taps, workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new PinTrial(level, seed, taps, Habits.Person))]));
            if (Array.TrueForAll(found.Results, result => result.Won == wins))
            {
                break;
            }
        }
        return found;
    }

    private static double Share(PinResult[] results) => results.Length == 0 ? double.NaN : 100.0 * results.Count(static result => result.Won) / results.Length;

    private static int GameRow(int level)
    {
        using var game = HeadlessGame.Start();
        return GameConfigManager.Instance.tableGamePullPin.datas.First(row => row.ModePin == 1 && row.LevelMode == level).NumReward[0];
    }

    /// <summary>As many taps as there are pins, in every order. Toggles can be tapped again, pins that were pulled cannot.</summary>
    private static int[][] Orders(int level)
    {
        using var game = new PinGame(level, seed: 1);
        var isToggle = game.Pins.Select(static pin => pin.id != PullPinCrossbar.Pin).ToArray();
        IEnumerable<int[]> all = [[]];
        for (var i = 0; i < isToggle.Length; i++)
        {
            all = all.SelectMany(taps => Enumerable.Range(0, isToggle.Length)
                .Where(pin => isToggle[pin] || !taps.Contains(pin)).Select(pin => (int[])[.. taps, pin]));
        }
        return [.. all];
    }
}
