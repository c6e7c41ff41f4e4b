namespace Lumaren.Game;

// The way of an account: login, choice of progress, logout.
public static partial class EventManager
{
    public static event Action? onBeforeLoginEvent;

    /// <summary>A login has ended: whether it worked, and whether it was one to the cloud.</summary>
    public static event Action<bool, bool>? onAfterLoginEvent;

    public static event Action? onBeforeChooseDataEvent;

    public static event Action? onAfterChooseDataEvent;

    public static event Action? onLogoutEvent;

    public static void RaiseBeforeLoginEvent() => onBeforeLoginEvent?.Invoke();

    public static void RaiseAfterLoginEvent(bool result, bool loginCloud) => onAfterLoginEvent?.Invoke(result, loginCloud);

    public static void RaiseBeforeChooseDataEvent() => onBeforeChooseDataEvent?.Invoke();

    public static void RaiseAfterChooseDataEvent() => onAfterChooseDataEvent?.Invoke();

    public static void RaiseLogoutEvent() => onLogoutEvent?.Invoke();
}
