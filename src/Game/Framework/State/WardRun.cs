namespace Lumaren.Game;

/// <summary>What has happened in the ward since it was built. The next attempt begins with a new one.</summary>
public sealed class WardRun
{
    public int Coins;
    public int PatientsHealed;
    public int PatientsLost;
    public int Smiles;

    /// <summary>Found with the stars; they are the player's when the level is won.</summary>
    public int Keys;

    /// <summary>A patient has just given up and left.</summary>
    public bool LosesPatient;

    /// <summary>A patient has left without being healed.</summary>
    public bool HasLostPatient;

    /// <summary>Something was thrown away.</summary>
    public bool HasTrash;

    // What tasks and reports count.
    public int Orders;
    public int QuickOrders;
    public int Frozen;
    public int Treatments;
    public int CalmPatients;
    public int CleanBeds;
    public int CalmedWeather;

    // What race, missions and welcome-back tasks get for it, if the level is won.
    public int[] RacePoints = new int[5];
    public int RacePointsWon;
    public int[] MissionPoints = new int[9];
    public int WelcomeBeds;
    public int WelcomeOrders;

    // Boosts that work for some seconds.
    public bool IsFrozen;
    public bool HasRobot;
    public bool IsCleaning;
    public float FrozenFor;
    public float RobotFor;

    // How often help was taken.
    public int Freezes;
    public int Robots;
    public int Cleanings;
    public int MorePatients;
    public int MoreTime;
    public int SecondChances;
    public int MorePatience;
}
