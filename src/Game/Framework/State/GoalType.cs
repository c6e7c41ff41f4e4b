namespace Lumaren.Game;

/// <summary>What the goals of a level count, as <see cref="GameSetting.Type"/> and the tables of levels hold it.</summary>
public static class GoalType
{
    public const int Coins = 1;
    public const int PatientsHealed = 2;
    public const int Smiles = 3;
}
