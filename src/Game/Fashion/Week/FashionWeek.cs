namespace Lumaren.Game;

/// <summary>The fashion week of a month: what earns emeralds.</summary>
public sealed class FashionWeek
{
    public int ID;
    public string Month = "";
    public string Name = "";
    public int isStart;
    public int ExcFreeze;
    public int ExcInstantCare;
    public int ExcAutoBed;
    public int ExcDoubleSpeed;
    public int ExcSuperMachine;
    public int ExcDoubleEarning;
    public int ExcDoubleSkill;
    public int ExcPass1level;

    /// <summary>The outfit of the month.</summary>
    public int IDFashion;

    public int LevelUnlock;
}
