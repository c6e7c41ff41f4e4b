using System.Collections.Concurrent;

namespace Lumaren.Play.Simulations;

/// <summary>Several processes that share a heap of jobs.</summary>
internal sealed class Workers : IDisposable
{
    private readonly Worker[] _all;
    private readonly BlockingCollection<Worker> _idle;

    public Workers(int count)
    {
        _all = [.. Enumerable.Range(0, count).Select(static _ => new Worker())];
        _idle = [.. _all];
    }

    /// <summary>The answers to jobs that have one each.</summary>
    public TAnswer[] DoAll<TAnswer>(IReadOnlyList<IJob<TAnswer>> jobs)
        where TAnswer : class
    {
        var answers = new TAnswer[jobs.Count];
        // One by one: some jobs take ten times as long as others, and must not wait behind each other while workers are idle.
        var each = Partitioner.Create(Enumerable.Range(0, jobs.Count), EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(each, new ParallelOptions { MaxDegreeOfParallelism = _all.Length }, i =>
        {
            var worker = _idle.Take();
            answers[i] = worker.Do(jobs[i]).SingleOrDefault() ?? throw new InvalidOperationException($"{jobs[i]} has ended its process.");
            _idle.Add(worker);
        });
        return answers;
    }

    public void Dispose()
    {
        Array.ForEach(_all, static worker => worker.Dispose());
        _idle.Dispose();
    }
}
