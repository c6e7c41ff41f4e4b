namespace Lumaren.Server.Calendar;

/// <summary>The days of an event. Begin and end are in world time.</summary>
/// <param name="Id">Made of its date, so that none ever comes twice.</param>
internal sealed record Period(int Id, DateTime Begin, DateTime End);
