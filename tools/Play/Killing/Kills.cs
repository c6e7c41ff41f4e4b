/*
 * Runs games in workers, ends them at odd moments, and compares what each save then holds with
 * what the worker had reported. Each player task keeps one folder for all its games, so a save
 * goes through many endings in turn. PlayOn draws the next game number, Play runs that game until
 * it ends, and the save is then reopened and checked. The tasks share the counters, which are
 * raised atomically, and the report, which Tell locks.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Killing;

/// <summary>
/// Several players whose games are killed again and again, and to whose saves bad things happen. Nothing that was saved may be
/// missing afterwards.
/// </summary>
internal sealed class Kills(PlayOptions options, Report report)
{
    private const int MostWrites = 400;
    private const int LongestRest = 300;

    /// <summary>Windows deletes no file that is open, and cannot be told to write no more.</summary>
    private readonly Accident[] _accidents =
        [.. Enum.GetValues<Accident>().Where(static each => each is not (Accident.FullDisk or Accident.DeletedFiles) || !OperatingSystem.IsWindows())];

    private int _run;
    private int _saved;
    private int _missing;

    public void Run()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-kills-").FullName;
        var players = Enumerable.Range(1, options.Processes).Select(player => Task.Factory.StartNew(
            () => PlayOn(Path.Combine(folder, $"{player}")), TaskCreationOptions.LongRunning));
        Task.WaitAll([.. players]);
        Directory.Delete(folder, recursive: true);
        report.Add([new("games", options.Runs), new("saved", _saved, Least: options.Runs), new("missing", _missing, Most: 0)]);
    }

    private void PlayOn(string save)
    {
        // Players draw numbers from one counter, so a quick one gets more games. The number also
        // picks the accident and seeds the chances: with five accidents, game 7 gets the one at
        // index 2.
        while (Interlocked.Increment(ref _run) is var run && run <= options.Runs)
        {
            var chance = new Random(run);
            var accident = _accidents[run % _accidents.Length];
            var last = Play(save, run, accident, chance);
            if (accident == Accident.DamagedFile)
            {
                Damage(Path.Combine(save, "preferences.db"), chance);
            }
            // Opened after the worker is gone, and closed before the next game needs the folder.
            using var found = new WitnessedFile(save);
            // More saves than reported are fine, since a game can die between writing and telling.
            // Fewer mean a loss, even after damage.
            if (!found.IsWhole || found.Last.Moment < last)
            {
                Interlocked.Increment(ref _missing);
                Tell($"Game {run}, {accident}: saved {last} times, found {found.Last.Moment}{(found.IsWhole ? "" : ", and not all of it")}.");
            }
        }
    }

    /// <summary>Lets a game live for a while.</summary>
    /// <returns>How often it has surely saved.</returns>
    private int Play(string save, int run, Accident accident, Random chance)
    {
        var (last, left) = (0, chance.Next(1, MostWrites));
        // Some end by themselves.
        var isEnd = accident is Accident.DamagedFile or Accident.DeletedFiles;
        var killing = Task.CompletedTask;
        using var worker = new Worker();
        foreach (var saved in worker.Do(new PlayUntilKilled(save, run, accident, left)))
        {
            last = saved.Moment;
            Interlocked.Increment(ref _saved);
            // The count hits zero once, so one kill at most is planned. Saves that arrive during
            // the delay still raise what must be found.
            if (--left != 0 || isEnd)
            {
                continue;
            }
            if (accident == Accident.SecondGame && IsLetIn(save))
            {
                Tell($"Game {run}: a second game was let in.");
            }
            killing = Task.Delay(chance.Next(LongestRest)).ContinueWith(_ =>
            {
                // Set before the kill, so that the end of the loop isn't taken for a game that
                // stopped by itself.
                isEnd = true;
                worker.Kill();
            });
        }
        if (!isEnd)
        {
            Tell($"Game {run}, {accident}: it has ended before it was killed.");
        }
        // The kill must be over before the worker is disposed on return.
        killing.Wait();
        return last;
    }

    private void Tell(string fault)
    {
        lock (report)
        {
            report.AddFault(fault);
        }
    }

    /// <summary>
    /// Asked while the worker still runs: opening the same folder has to fail.
    /// </summary>
    private static bool IsLetIn(string save)
    {
        try
        {
            new PreferenceFile(save).Dispose();
            return true;
        }
        catch (FolderInUseException)
        {
            return false;
        }
    }

    /// <summary>
    /// Deletes the file, blanks it at the same length, cuts it short or overwrites its beginning.
    /// Of 100 bytes, a cut leaves 0 to 99, and noise covers the first 1 to 99.
    /// </summary>
    private static void Damage(string path, Random chance)
    {
        switch (chance.Next(4))
        {
            case 0:
                File.Delete(path);
                break;
            case 1:
                // As a power cut may leave it.
                File.WriteAllBytes(path, new byte[new FileInfo(path).Length]);
                break;
            case 2:
                using (var file = File.OpenWrite(path))
                {
                    file.SetLength(chance.NextInt64(file.Length));
                }
                break;
            default:
                var content = File.ReadAllBytes(path);
                chance.NextBytes(content.AsSpan(0, chance.Next(1, content.Length)));
                File.WriteAllBytes(path, content);
                break;
        }
    }
}
