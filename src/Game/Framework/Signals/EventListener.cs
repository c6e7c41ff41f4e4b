namespace Lumaren.Game;

/// <summary>Lets a screen do something when a signal arrives, without code of its own.</summary>
public sealed class EventListener(EventName eventType, Action handler) : Component
{
    protected override void OnEnable()
    {
        if (eventType != EventName.NONE)
        {
            EventDispatcher.instance.AddListener(eventType, OnEvent);
        }
    }

    protected override void OnDisable() => EventDispatcher.instance.RemoveListener(eventType, OnEvent);

    private void OnEvent(EventName key, object? data) => handler();
}
