namespace Lumaren.Game;

/// <summary>Asks what this week's mission is.</summary>
public sealed class APIEventWeekLy : APIBase
{
    public override string protocol => "event_EndlessTreasure_get_event_info_this_week";
}
