using System.Net;
using System.Threading.RateLimiting;

namespace Lumaren.Server.Protocols;

/// <summary>
/// What takes a core its time, or much memory, is done for a few at once, and for the others in turn. Each address waits for itself
/// first, so that whoever asks for hundreds there keeps nobody else waiting.
/// </summary>
internal sealed class Turns : IDisposable
{
    /// <summary>Games give up a little later.</summary>
    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(20);

    private readonly PartitionedRateLimiter<IPAddress> _ofOneAddress;
    private readonly PartitionedRateLimiter<IPAddress> _ofAll;
    private readonly PartitionedRateLimiter<IPAddress> _both;

    /// <param name="atOnce">How many are done at once.</param>
    /// <param name="ofOneAddress">How many of them for one address.</param>
    public Turns(int atOnce, int ofOneAddress)
    {
        _ofOneAddress = Limit(ofOneAddress, static address => address);
        _ofAll = Limit(atOnce, static _ => IPAddress.Any);
        _both = PartitionedRateLimiter.CreateChained(_ofOneAddress, _ofAll);

        PartitionedRateLimiter<IPAddress> Limit(int most, Func<IPAddress, IPAddress> group) => PartitionedRateLimiter.Create<IPAddress, IPAddress>(
            address => RateLimitPartition.GetConcurrencyLimiter(group(address), _ => new() { PermitLimit = most, QueueLimit = int.MaxValue }));
    }

    /// <summary>Waits for a turn, which lasts until it is disposed.</summary>
    /// <exception cref="OperationCanceledException">There are too many others, or whoever has asked has left.</exception>
    public async Task<IDisposable> Take(IPAddress address, CancellationToken left)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(left);
        patience.CancelAfter(s_longestWait);
        return await _both.AcquireAsync(address, cancellationToken: patience.Token);
    }

    public void Dispose()
    {
        _both.Dispose();
        _ofAll.Dispose();
        _ofOneAddress.Dispose();
    }
}
