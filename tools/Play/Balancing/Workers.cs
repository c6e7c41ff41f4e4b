/*
 * Spreads level attempts over child processes that are copies of this same program, started with
 * Command. PlayAll lends each attempt an idle process, writes it as one JSON line and waits for
 * one JSON line back; in the child, Serve answers through Play. Dispose closes the children's
 * input, which ends Serve's loop.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Lumaren.Play.Balancing;

/// <summary>
/// Plays levels in several processes at once: there is only one game to a process. Each reads attempts line by line and answers
/// each with its result.
/// </summary>
internal sealed class Workers : IDisposable
{
    public const string Command = "work";

    /// <summary>
    /// Processes without an attempt in hand. Taking one out gives a thread sole use of its pipes,
    /// so a question and its answer stay together.
    /// </summary>
    private readonly BlockingCollection<Process> _idle = [];
    private readonly List<Process> _all = [];

    public Workers(int count)
    {
        for (; count > 0; count--)
        {
            var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, Command)
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            })!;
            _all.Add(process);
            _idle.Add(process);
        }
    }

    /// <summary>The other side: plays whatever is asked for.</summary>
    public static int Serve()
    {
        while (Console.ReadLine() is { } line)
        {
            // The parent takes the next line of output as the answer, so anything else printed to
            // standard output while playing would be read as a result.
            Console.WriteLine(JsonSerializer.Serialize(Play(JsonSerializer.Deserialize<LevelRun>(line)!)));
        }
        return 0;
    }

    public LevelResult[] PlayAll(IReadOnlyList<LevelRun> runs)
    {
        var results = new LevelResult[runs.Count];
        // No more threads run than there are processes. At least one process is needed, because a
        // limit of 0 is refused.
        Parallel.For(0, runs.Count, new ParallelOptions { MaxDegreeOfParallelism = _all.Count }, i =>
        {
            var process = _idle.Take();
            process.StandardInput.WriteLine(JsonSerializer.Serialize(runs[i]));
            var answer = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{runs[i]} has ended its process.");
            // Stored by index, so results keep the order of the runs, whichever ends first.
            results[i] = JsonSerializer.Deserialize<LevelResult>(answer)!;
            _idle.Add(process);
        });
        return results;
    }

    public void Dispose()
    {
        foreach (var process in _all)
        {
            // It ends with its last line.
            process.StandardInput.Close();
            process.WaitForExit();
            process.Dispose();
        }
        _idle.Dispose();
    }

    private static LevelResult Play(LevelRun run)
    {
        try
        {
            using var level = new LevelGame(run);
            while (!level.IsOver)
            {
                level.Step();
            }
            return level.Result();
        }
        catch (Exception failure)
        {
            // A failure travels back as a result, so the process lives on for the next attempt.
            return new LevelResult(null, 0, 0, 0, 0, failure.ToString());
        }
    }
}
