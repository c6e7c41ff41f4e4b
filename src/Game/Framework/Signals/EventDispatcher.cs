namespace Lumaren.Game;

/// <summary>The dispatcher of the game's screens.</summary>
public sealed class EventDispatcher : PriorityEventDispatcher<EventName, object>
{
    public static EventDispatcher instance { get; private set; } = new();
}
