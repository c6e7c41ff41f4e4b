namespace Lumaren.Game;

/// <summary>What the server says of the rush.</summary>
public sealed class EventEndlessLevelConfig : EventConfig
{
    public int id;

    /// <summary>The hospital in which it takes place for this player.</summary>
    public int id_event;

    protected override bool IsThere => MapScene.IsThere(id_event) && TimeUtils.HasBegunHere(time_from);
}
