using System.Globalization;

namespace Lumaren.Game;

/// <summary>Writes what a signal carries into a part of the screen, as it is or through a format.</summary>
public sealed class EventDataBinder(EventName eventName, Action<object?> write, string? format = null) : Component
{
    protected override void OnEnable()
    {
        if (eventName == EventName.NONE)
        {
            Log.Error("Either event type, component or target field is not valid");
            return;
        }
        EventDispatcher.instance.AddListener(eventName, OnEvent);
    }

    protected override void OnDisable() => EventDispatcher.instance.RemoveListener(eventName, OnEvent);

    private void OnEvent(EventName key, object? data) =>
        write(format is null ? data : string.Format(CultureInfo.InvariantCulture, format, data));
}
