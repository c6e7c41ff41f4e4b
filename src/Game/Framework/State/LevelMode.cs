namespace Lumaren.Game;

/// <summary>What ends a level, as <see cref="GameSetting.Mode"/> and the tables of levels hold it.</summary>
public static class LevelMode
{
    /// <summary>A number of patients comes.</summary>
    public const int Patients = 0;

    public const int AgainstTheClock = 1;
    public const int ReachTheGoal = 5;
    public const int Survive = 6;
    public const int Event = 7;
}
