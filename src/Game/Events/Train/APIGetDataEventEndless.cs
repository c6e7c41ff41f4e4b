namespace Lumaren.Game;

/// <summary>
/// Tells which treasure train there is. Nobody asks before the first one comes: until then the server answers the same question
/// with the mission of the week.
/// </summary>
public sealed class APIGetDataEventEndless : APIResultBase
{
    /// <summary>Nothing as long as there is none.</summary>
    public EventEndless? eventEndless { get; private set; }

    /// <summary>What it answers to.</summary>
    public static Question Question => new("event_EndlessTreasure_get_event_info_this_week") { Name = "APIEventEndless" };

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        eventEndless = ReadObject<EventEndless>();
        if (eventEndless is { status: not 0 })
        {
            GameSetting.OPEN_EVENT_Endless = eventEndless.id;
        }
        return this;
    }
}
