using System.Net;
using System.Threading.RateLimiting;

namespace Lumaren.Server.Accounts;

/// <summary>
/// How many new accounts one address gets. They cost whoever makes them nothing, and everybody else waits for a moment whenever all of
/// them are counted for the boards.
/// </summary>
internal sealed class Newcomers : IDisposable
{
    /// <summary>Twice as many as a large school has computers. Where those forget everything, all come anew with each lesson.</summary>
    public const int AtOnce = 2000;

    /// <summary>So a school has all of them back within a lesson, and a class that finds none left is in after half a minute.</summary>
    private static readonly TimeSpan s_untilNext = TimeSpan.FromSeconds(1);

    private readonly PartitionedRateLimiter<IPAddress> _places = PartitionedRateLimiter.Create<IPAddress, IPAddress>(
        static address => RateLimitPartition.GetTokenBucketLimiter(address, static _ => new() { TokenLimit = AtOnce, TokensPerPeriod = 1, ReplenishmentPeriod = s_untilNext }));

    /// <exception cref="OperationCanceledException">There are too many. Games ask again by themselves.</exception>
    public void LetIn(IPAddress address)
    {
        using var place = _places.AttemptAcquire(address);
        if (!place.IsAcquired)
        {
            throw new OperationCanceledException("Too many new accounts come from one address.");
        }
    }

    public void Dispose() => _places.Dispose();
}
