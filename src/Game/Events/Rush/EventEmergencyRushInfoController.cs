namespace Lumaren.Game;

/// <summary>Tells how a rush goes, and who plays along.</summary>
public sealed class EventEmergencyRushInfoController : OneScreen<EventEmergencyRushInfoController>;
