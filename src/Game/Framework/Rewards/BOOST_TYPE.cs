namespace Lumaren.Game;

/// <summary>The boosts that are counted. Rewards and the boost table number them differently.</summary>
public enum BOOST_TYPE
{
    Freeze,
    Rocket,
    RobotService,
    SuperMachine,
    DoubleRevenue,
    CleanMachine,
    DoctorSkill,
    NMT,
    NMC,
    PATIENCE,
    NSC,
}
