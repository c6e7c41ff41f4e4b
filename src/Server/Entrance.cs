using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server;

/// <summary>
/// Lets in only so many lines from one address, whether anything is said on them or not. A system holds only so many, and a server
/// that gets no more ends. What comes on them begins a few at a time.
/// </summary>
internal sealed class Entrance : IDisposable
{
    /// <summary>A whole school may come from one address. Each of its games needs a few.</summary>
    public const int MostOfOneAddress = 2000;

    /// <summary>As many as a usual computer has cores. More at once would be done no sooner.</summary>
    public const int BeginningsOfOneAddress = 8;

    /// <summary>An encryption that has begun waits no longer for the other end.</summary>
    private static readonly TimeSpan s_longestSilence = TimeSpan.FromSeconds(10);

    private readonly PartitionedRateLimiter<IPAddress> _places = Limit(MostOfOneAddress, waiting: 0);
    private readonly PartitionedRateLimiter<IPAddress> _beginnings = Limit(BeginningsOfOneAddress, waiting: int.MaxValue);

    public ConnectionDelegate Before(ConnectionDelegate next) => async line =>
    {
        using var place = _places.AttemptAcquire(AddressOf(line));
        if (place.IsAcquired)
        {
            await next(line);
        }
    };

    /// <summary>The work begins with the other end's greeting. Whoever opens thousands of lines first and greets on all at once waits, too.</summary>
    public ConnectionDelegate BeforeEncryption(ConnectionDelegate next) => async line =>
    {
        using var patience = new CancellationTokenSource(s_longestSilence);
        var greeting = await line.Transport.Input.ReadAsync(patience.Token);
        line.Transport.Input.AdvanceTo(greeting.Buffer.Start);
        await Begin(AddressOf(line), () => next(line), line.ConnectionClosed);
    };

    /// <summary>Hundreds of questions may be written at once on each line.</summary>
    public Task Before(HttpContext context, RequestDelegate next) =>
        Begin(context.Connection.RemoteIpAddress ?? IPAddress.None, () => next(context), context.RequestAborted);

    public void Dispose()
    {
        _places.Dispose();
        _beginnings.Dispose();
    }

    /// <summary>
    /// Waits for a thread anew, and few of one address do so at a time. Otherwise thousands of encryptions or questions would stand before
    /// everybody else's. Whoever then waits for something else, like the other end, keeps nobody out.
    /// </summary>
    private async Task Begin(IPAddress address, Func<Task> work, CancellationToken left)
    {
        Task rest;
        using (await _beginnings.AcquireAsync(address, cancellationToken: left))
        {
            await Task.Yield();
            rest = work();
        }
        await rest;
    }

    private static IPAddress AddressOf(ConnectionContext line) => ((IPEndPoint)line.RemoteEndPoint!).Address;

    private static PartitionedRateLimiter<IPAddress> Limit(int most, int waiting) => PartitionedRateLimiter.Create<IPAddress, IPAddress>(
        address => RateLimitPartition.GetConcurrencyLimiter(address, _ => new() { PermitLimit = most, QueueLimit = waiting }));
}
