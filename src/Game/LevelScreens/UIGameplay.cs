namespace Lumaren.Game;

/// <summary>What the player sees around the ward during a level: goals, coins, boosts.</summary>
public sealed partial class UIGameplay : Component
{
    public static UIGameplay? Instance { get; private set; }

    /// <summary>The level has added to a weekly mission.</summary>
    public void UpdateTextEventWeekly(int idMission, int value) { }

    protected override void OnEnable() => Instance = this;

    protected override void OnDestroy() => Instance = null;
}
