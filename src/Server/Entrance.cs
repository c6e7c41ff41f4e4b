using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;

namespace Lumaren.Server;

/// <summary>
/// Lets in only so many lines from one address, whether anything is said on them or not. A system holds only so many, and a server
/// that gets no more ends.
/// </summary>
internal sealed class Entrance : IDisposable
{
    /// <summary>A whole school may come from one address. Each of its games needs a few.</summary>
    public const int MostOfOneAddress = 2000;

    private readonly PartitionedRateLimiter<IPAddress> _places = PartitionedRateLimiter.Create<IPAddress, IPAddress>(
        static address => RateLimitPartition.GetConcurrencyLimiter(address, static _ => new() { PermitLimit = MostOfOneAddress }));

    public ConnectionDelegate Before(ConnectionDelegate next) => async line =>
    {
        using var place = _places.AttemptAcquire(((IPEndPoint)line.RemoteEndPoint!).Address);
        if (place.IsAcquired)
        {
            await next(line);
        }
    };

    public void Dispose() => _places.Dispose();
}
