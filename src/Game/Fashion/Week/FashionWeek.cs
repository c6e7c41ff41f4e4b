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

    /// <summary>The boost that brings most.</summary>
    public BOOST_TYPE Favourite => Enum.GetValues<BOOST_TYPE>().MaxBy(EmeraldsFor);

    /// <summary>What it brings to spend this boost; nothing for second chances.</summary>
    public int EmeraldsFor(BOOST_TYPE boost) => boost switch
    {
        BOOST_TYPE.Freeze => ExcFreeze,
        BOOST_TYPE.RobotService => ExcInstantCare,
        BOOST_TYPE.CleanMachine => ExcAutoBed,
        BOOST_TYPE.Rocket => ExcDoubleSpeed,
        BOOST_TYPE.SuperMachine => ExcSuperMachine,
        BOOST_TYPE.DoubleRevenue => ExcDoubleEarning,
        BOOST_TYPE.DoctorSkill => ExcDoubleSkill,
        _ => 0,
    };
}
