namespace Lumaren.Game;

/// <summary>The groups of the upgrade list.</summary>
public enum TabUpgradeWantShow
{
    Staff,
    Devices,
    Revenue,
    Patience,
    Nurse,
    All,
}
