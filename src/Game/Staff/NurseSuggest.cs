namespace Lumaren.Game;

/// <summary>What the nurse thinks when she can do nothing: a bubble over her head, and marks where the missing things are.</summary>
public sealed class NurseSuggest : Component
{
    /// <summary>The station that she came to is empty or at work.</summary>
    public void StartSuggestTimeDevices() { }

    /// <summary>She carries nothing that was ordered here: marks the stations that have it.</summary>
    /// <param name="Lst_IdOrder">The open orders.</param>
    /// <param name="time">Seconds for which the marks stay.</param>
    public void NotificationOrder(IReadOnlyList<int> Lst_IdOrder, float time) { }
}
