using Lumaren.Server.Calendar;

namespace Lumaren.Server.Events;

/// <summary>Those who play along when there are too few people.</summary>
internal interface IRivals
{
    /// <summary>How they stand at a moment. Only time decides, never how anybody else fares.</summary>
    IReadOnlyList<Standing> Play(Board board, Weekend weekend, DateTimeOffset now);
}
