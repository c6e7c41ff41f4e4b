namespace Lumaren.Game;

/// <summary>What the server says of the rush.</summary>
public sealed class EventEndlessLevelConfig : EventConfig
{
    public int id;

    /// <summary>The hospital in which it takes place for this player.</summary>
    public int id_event;

    /// <summary>The one whose prizes wait for a player who may not take part in this one, 0 without one.</summary>
    public int claim_event_id;

    protected override bool IsThere => (IsRefused ? claim_event_id != 0 : MapScene.IsThere(id_event)) && TimeUtils.HasBegunHere(time_from);
}
