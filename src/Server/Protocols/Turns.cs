using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server.Protocols;

/// <summary>
/// What takes a thread its time, or much memory, is done for a few at once, and for the others in turn. Each game waits for itself
/// first, then for others of its address, so that whoever asks for hundreds there keeps nobody else waiting.
/// </summary>
internal sealed class Turns : IDisposable
{
    /// <summary>Games give up a little later.</summary>
    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(20);

    private readonly PartitionedRateLimiter<(IPAddress Address, int Game)>[] _limits;
    private readonly PartitionedRateLimiter<(IPAddress Address, int Game)> _all;

    /// <param name="atOnce">How many are done at once.</param>
    /// <param name="ofOneAddress">How many of them for one address.</param>
    public Turns(int atOnce, int ofOneAddress)
    {
        _limits = [Limit(1, static asker => asker), Limit(ofOneAddress, static asker => asker.Address), Limit(atOnce, static _ => true)];
        _all = PartitionedRateLimiter.CreateChained(_limits);

        static PartitionedRateLimiter<(IPAddress Address, int Game)> Limit<TGroup>(int most, Func<(IPAddress Address, int Game), TGroup> group)
            where TGroup : notnull => PartitionedRateLimiter.Create<(IPAddress Address, int Game), TGroup>(
                asker => RateLimitPartition.GetConcurrencyLimiter(group(asker), _ => new() { PermitLimit = most, QueueLimit = int.MaxValue }));
    }

    /// <summary>
    /// To a game that has had no turn it is as if nobody had answered. A no would tell it that what it wants can't be.
    /// </summary>
    public static async Task TellWhoGotNone(HttpContext context, RequestDelegate next)
    {
        try
        {
            await next(context);
        }
        catch (OperationCanceledException) when (!context.Response.HasStarted)
        {
            context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
        }
    }

    /// <summary>Waits for a turn, which lasts until it is disposed.</summary>
    /// <param name="address">Where it is asked.</param>
    /// <param name="game">Tells this game from others there.</param>
    /// <param name="left">Whoever has asked has left.</param>
    /// <exception cref="OperationCanceledException">There are too many others, or whoever has asked has left.</exception>
    public async Task<IDisposable> Take(IPAddress address, int game, CancellationToken left)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(left);
        patience.CancelAfter(s_longestWait);
        return await _all.AcquireAsync((address, game), cancellationToken: patience.Token);
    }

    public void Dispose()
    {
        _all.Dispose();
        Array.ForEach(_limits, static limit => limit.Dispose());
    }
}
