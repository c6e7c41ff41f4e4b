using System.Collections.Concurrent;

namespace Lumaren.Play.Simulations;

/// <summary>
/// Processes for simulations that kill them. One that has worked before is quick at once, while a new one first spends a second on
/// its own beginning; so nobody who has survived is sent away.
/// </summary>
internal sealed class SpareWorkers : IDisposable
{
    private readonly ConcurrentBag<Worker> _idle = [];

    public Worker Take() => _idle.TryTake(out var worker) ? worker : new Worker(isShort: true);

    public void GiveBack(Worker worker) => _idle.Add(worker);

    public void Dispose()
    {
        foreach (var worker in _idle)
        {
            worker.Kill();
            worker.Dispose();
        }
    }
}
