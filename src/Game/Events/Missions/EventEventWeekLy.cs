namespace Lumaren.Game;

/// <summary>What the server says of this week's mission.</summary>
public sealed class EventEventWeekLy : EventConfig
{
    /// <summary>The week, which never comes twice.</summary>
    public int id;

    /// <summary>What counts in it.</summary>
    public int id_event;

    /// <summary>0 when there is none.</summary>
    public int status;

    protected override bool IsThere => status != 0 && id_event is >= 1 and <= MissionKind.Count;
}
