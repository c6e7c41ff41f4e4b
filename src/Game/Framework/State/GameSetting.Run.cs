/*
 * Keeps the state of one attempt at a level in static members. Most counters and switches live in
 * three objects, Ward, Help and Offered, and the short names are references into whichever object
 * stands there at the moment. Putting a new object in place therefore resets all the names that
 * lead to it at once. Reached looks at the mode before the goal type: a Survive level counts whole
 * seconds, so 59.9 gives 59, and 0 while there is no controller.
 */
namespace Lumaren.Game;

// The running attempt at a level.
public static partial class GameSetting
{
    /// <summary>
    /// These four switches are fields of their own, outside Ward, so a new WardRun leaves them as
    /// they are.
    /// </summary>
    public static bool isPlayGame;
    public static bool isPauseGame;
    public static bool isEndGame;
    public static bool isGameWin;

    /// <summary>The level runs: started, not paused, not over.</summary>
    public static bool IsRunning => isPlayGame && !isPauseGame && !isEndGame;

    public static WardRun Ward = new();

    /// <summary>
    /// A ref return is read and written like a field: _CoinCusFinish += 5 adds to Ward.Coins
    /// itself. A ref local kept while Ward is replaced would go on writing to the old object.
    /// </summary>
    public static ref int _CoinCusFinish => ref Ward.Coins;
    public static ref int _CusFinishOrder => ref Ward.PatientsHealed;
    public static ref int _CusOutOrder => ref Ward.PatientsLost;
    public static ref int totalSmile => ref Ward.Smiles;
    public static ref int collectedKey => ref Ward.Keys;
    public static ref bool _CusOut => ref Ward.LosesPatient;
    public static ref bool hadCusOut => ref Ward.HasLostPatient;
    public static ref bool _CusTrash => ref Ward.HasTrash;
    public static ref int countServedOrder => ref Ward.Orders;
    public static ref int countServedOrder1s => ref Ward.QuickOrders;
    public static ref int countCusFreeze => ref Ward.Frozen;
    public static ref int countTreatPatient => ref Ward.Treatments;
    public static ref int countPlacePatientGreen => ref Ward.CalmPatients;
    public static ref int countCleanBed => ref Ward.CleanBeds;
    public static ref int countStopWeather => ref Ward.CalmedWeather;
    public static ref bool isUsingFreeze => ref Ward.IsFrozen;
    public static ref bool isUsingRobotService => ref Ward.HasRobot;
    public static ref bool isUsingCleanMachine => ref Ward.IsCleaning;
    public static ref float TimeBoostFreeze => ref Ward.FrozenFor;
    public static ref float TimeBoostRobotService => ref Ward.RobotFor;

    public static LevelHelp Help = new();

    public static ref bool isUsingRocket => ref Help.HasQuickShoes;
    public static ref bool isUsingDoctorSkill => ref Help.HasDoctorsSkill;
    public static ref bool isUsingDoubleRevenue => ref Help.HasDoubleCoins;
    public static ref bool isUsingSuperMachine => ref Help.HasSuperMachines;

    public static OfferedOrders Offered = new();

    /// <summary>
    /// Assigning to one of these names swaps the list inside Offered, while Add changes the list
    /// that others may already hold.
    /// </summary>
    public static ref List<int> List_ID_OrderCheckUp => ref Offered.Checkup;
    public static ref List<int> List_ID_OrderMedicineStore => ref Offered.Store;
    public static ref List<int> Group1 => ref Offered.Medicine;
    public static ref List<int> Group2 => ref Offered.Tools;
    public static ref List<int> Group3 => ref Offered.Drinks;

    /// <summary>
    /// Counted apart from countCleanBed and countServedOrder, which are other fields of Ward:
    /// raising one leaves the other alone.
    /// </summary>
    public static ref int pointWcbTask2 => ref Ward.WelcomeBeds;
    public static ref int pointWcbTask3 => ref Ward.WelcomeOrders;

    /// <summary>What the level adds to each of the nine weekly missions.</summary>
    public static int[] MissionPoints => Ward.MissionPoints;

    /// <summary>When the last patient was sent to a checkup.</summary>
    public static DateTimeOffset timeStartCheckup;

    /// <summary>The hint shown last.</summary>
    public static int NotificationGamePlay;

    /// <summary>Coins, healed patients, smiles or seconds: what the level's goals count, as far as the player has come.</summary>
    public static int Reached => Type switch
    {
        _ when Mode == LevelMode.Survive => (int)(GameController.Instance?._TimePlay ?? 0),
        GoalType.Coins => Ward.Coins,
        GoalType.PatientsHealed => Ward.PatientsHealed,
        GoalType.Smiles => Ward.Smiles,
        _ => 0,
    };
}
