namespace Lumaren.Game;

/// <summary>Tells which pharmacy there is this week. Nobody asks before the first one opens.</summary>
public sealed class APIGetInforPharmacy : APIResultBase
{
    /// <summary>Nothing as long as there is none.</summary>
    public EventPharmacy? eventPhamaInfor { get; private set; }

    /// <summary>What it answers to.</summary>
    public static Question Question => new("event_pharmacy_get_event_info_this_week");

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        eventPhamaInfor = ReadObject<EventPharmacy>();
        return this;
    }
}
