namespace Lumaren.Game;

// The level that is played, copied from its tables before it starts.
public static partial class GameSetting
{
    public static int Level;

    /// <summary>What ends it: see <see cref="LevelMode"/>.</summary>
    public static int Mode;

    /// <summary>What its goals count: see <see cref="GoalType"/>.</summary>
    public static int Type;

    /// <summary>What the player has of that by now.</summary>
    public static int Reached => Type switch
    {
        GoalType.Coins => _CoinCusFinish,
        GoalType.PatientsHealed => _CusFinishOrder,
        GoalType.Smiles => totalSmile,
        _ => 0,
    };

    public static int Cus;
    public static int Condition1;
    public static int Condition2;
    public static int Goal1;
    public static int Goal2;
    public static int Goal3;
    public static int GoalLevel;
    public static float Time;
    public static float SpeedCus;
    public static float TimeFirstCus;
    public static List<float> Weather = [];
    public static int Difficulty;
    public static int OpenDifficulty;

    public static int CoinBed;
    public static int CoinCusFinishBed;
    public static int CoinCusFinishSos;
    public static int SmileBedvCheck = 1;

    public static float TimeWait;
    public static float TimeInit;
    public static float TimeStartSOS;
    public static float TimeMachineWaterAuto;
    public static float StateWaterAuto;
    public static List<float> ListCusWays = [];
    public static List<float> ListTimeInitWay = [];
    public static List<float> ListCusSos = [];
    public static List<float> Sos_time_init = [];
    public static List<float> TimeWaterAutor = [];

    public static float SpeedHealing_Default;
    public static float SpeedMove;
    public static float SpeedDoctorNPC;

    public static int AllCus;
    public static int Check;
    public static List<int> TypeCus = [];
    public static List<int> List_ID_Order = [];
    public static List<int> NumOrder = [];
    public static List<int> CusOrder = [];
    public static int Num;

    /// <summary>Which items open at which level in this hospital.</summary>
    public static Dictionary<int, LoadInfoItem> _LoadInfoItem = [];

    /// <summary>Which doctors come at which level to this hospital.</summary>
    public static Dictionary<int, LoadInfoDoctor> _LoadInfoDoctor = [];

    // Doctors and upgrades.
    public static int IDDoctor1 = 1;
    public static int IDDoctor2 = 2;
    public static int IDDoctor3 = 3;
    public static int IDDoctor4 = 4;
    public static int IDDoctor5 = 5;
    public static List<int> DeviceID = [];
    public static List<int> DeviceSlot = [];
    public static List<float> DeviceSpeed = [];
    public static List<int> RevenueID = [];
    public static List<int> RevenueCoin = [];
    public static List<int> PatienceID = [];
    public static List<int> PatienceUnlockLevel = [];

    // What patients may ask for, by kind.
    public static List<int> Lst_Sick = [];
    public static List<int> List_ID_OrderCheckUp = [];
    public static List<int> Group1 = [];
    public static List<int> Group2 = [];
    public static List<int> Group3 = [];
    public static List<int> List_ID_OrderMedicineStore = [];
}
