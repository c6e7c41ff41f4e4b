namespace Lumaren.Game;

/// <summary>What a notice is about, as it is reported when the player taps it.</summary>
public enum LocalNotificationEnum
{
    UnKnown = -1,
    Heart_Refill_Full = 0,
    Heart_Infinite = 1,
    Push_Daily_Active = 2,
    Piggy_Bank = 3,
    Event_Endless = 4,
    Event_Phamacy = 5,
    Event_Racing = 6,
    Event_SPP = 7,
}
