namespace Lumaren.Game;

/// <summary>Notices between features that do not know each other.</summary>
public static partial class EventManager
{
    /// <summary>The prices of the store are known.</summary>
    public static event Action? onRefreshPriceIAP;

    /// <summary>A decoration has been changed.</summary>
    public static event Action? onChangeUIDecor;

    /// <summary>The number of unread support messages may have changed.</summary>
    public static event Action? onCheckNotiMessageSupport;

    /// <summary>Boosts were bought during a level.</summary>
    public static event Action? onUpdateUIBoost;

    public static event Action? onUsingBoostRocket;

    public static event Action? onUsingBoostDoctorSkill;

    public static event Action? onUsingBoostDoubleRevenue;

    public static event Action? onUsingBoostSuperMachine;

    /// <summary>A world map was entered: its number.</summary>
    public static event Action<int>? onMapChange;

    /// <summary>A button of the map may have something to announce.</summary>
    public static event Action? onCheckShowNoti;

    public static void RaiseRefreshPriceIAP() => onRefreshPriceIAP?.Invoke();

    public static void RaiseOnChangeUIDecorEvent() => onChangeUIDecor?.Invoke();

    public static void RaiseCheckNotiMessageSupport() => onCheckNotiMessageSupport?.Invoke();

    public static void RaiseOnUpdateUIBoostEvent() => onUpdateUIBoost?.Invoke();

    public static void RaiseOnUsingBoostRocketEvent() => onUsingBoostRocket?.Invoke();

    public static void RaiseOnUsingBoostDoctorSkillEvent() => onUsingBoostDoctorSkill?.Invoke();

    public static void RaiseOnUsingBoostDoubleRevenueEvent() => onUsingBoostDoubleRevenue?.Invoke();

    public static void RaiseOnUsingBoostSuperMachineEvent() => onUsingBoostSuperMachine?.Invoke();

    public static void RaiseMapChangeEvent(int mapId) => onMapChange?.Invoke(mapId);

    public static void RaiseOnCheckShowNotiEvent() => onCheckShowNoti?.Invoke();
}
