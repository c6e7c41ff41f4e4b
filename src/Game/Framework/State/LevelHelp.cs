namespace Lumaren.Game;

/// <summary>
/// What helps the player through one attempt: boosts that were chosen before it, and second chances for an ad. The map and
/// each new attempt begin without any.
/// </summary>
public sealed class LevelHelp
{
    public bool HasQuickShoes;
    public bool HasDoctorsSkill;
    public bool HasDoubleCoins;
    public bool HasSuperMachines;
}
