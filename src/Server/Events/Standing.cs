namespace Lumaren.Server.Events;

/// <summary>What somebody has reached in a contest.</summary>
/// <param name="Id">An account, or a villager.</param>
/// <param name="Total">All points together.</param>
/// <param name="Best">The best single run.</param>
internal sealed record Standing(long Id, int Total, int Best);
