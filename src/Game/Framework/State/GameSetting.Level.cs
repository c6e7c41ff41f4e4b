namespace Lumaren.Game;

// The level that is played. It keeps copies of its rows, as goals and pace change with the player, and tables do not.
public static partial class GameSetting
{
    private const int HighestDoctor = 5;

    public static TableGameplay LevelRow = new();

    public static ref int Level => ref LevelRow.Level;
    public static ref int Cus => ref LevelRow.Cus;
    public static ref float SpeedCus => ref LevelRow.SpeedCus;
    public static ref float TimeFirstCus => ref LevelRow.TimeFirstCus;
    public static ref List<float> Weather => ref LevelRow.Weather;

    /// <summary>The rank that its doctors should have. Endless levels count on for ever, but no doctor can be trained for more.</summary>
    public static int Difficulty
    {
        get => Math.Min(LevelRow.Difficulty, HighestDoctor);
        set => LevelRow.Difficulty = value;
    }

    /// <summary>The level's own, or those of a run for survival.</summary>
    public static LevelRules Rules = LevelRow;

    public static ref int Mode => ref Rules.Mode;
    public static ref int Type => ref Rules.Type;
    public static ref float Time => ref Rules.Time;
    public static ref int Condition1 => ref Rules.Condition1;
    public static ref int Condition2 => ref Rules.Condition2;
    public static ref int Goal1 => ref Rules.Goal1;
    public static ref int Goal2 => ref Rules.Goal2;
    public static ref int Goal3 => ref Rules.Goal3;

    /// <summary>The goal that is shown: the next one that has not been reached.</summary>
    public static int GoalLevel;

    public static TableinfoCus ArrivalRow = new();

    public static ref float TimeWait => ref ArrivalRow.TimeWait;
    public static ref float TimeInit => ref ArrivalRow.TimeInit;
    public static ref float TimeStartSOS => ref ArrivalRow.TimeStartSOS;
    public static ref float TimeMachineWaterAuto => ref ArrivalRow.TimeMachineWaterAuto;
    public static ref float StateWaterAuto => ref ArrivalRow.StateWaterAuto;
    public static ref List<float> ListCusWays => ref ArrivalRow.ListCusWays;
    public static ref List<float> ListTimeInitWay => ref ArrivalRow.ListTimeInitWay;
    public static ref List<float> ListCusSos => ref ArrivalRow.NumSOS;
    public static ref List<float> Sos_time_init => ref ArrivalRow.Sos_time_init;
    public static ref List<float> TimeWaterAutor => ref ArrivalRow.Weather;

    public static TableCusOrder OrderRow = new();

    public static ref int AllCus => ref OrderRow.AllCus;
    public static ref int Check => ref OrderRow.Check;
    public static ref List<int> TypeCus => ref OrderRow.TypeCus;
    public static ref List<int> List_ID_Order => ref OrderRow.List_ID_Order;
    public static ref List<int> NumOrder => ref OrderRow.NumOrder;
    public static ref List<int> CusOrder => ref OrderRow.CusOrder;

    /// <summary>How many endless levels have been reached.</summary>
    public static int Num;

    // What the hospital pays, and how fast its people are.
    public static int CoinBed;
    public static int CoinCusFinishBed;
    public static int CoinCusFinishSos;
    public static int SmileBedvCheck = 1;
    public static float SpeedHealing_Default;
    public static float SpeedMove;
    public static float SpeedDoctorNPC;

    /// <summary>Which items open at which level in this hospital.</summary>
    public static Dictionary<int, LoadInfoItem> _LoadInfoItem = [];

    /// <summary>Which doctors come at which level to this hospital.</summary>
    public static Dictionary<int, LoadInfoDoctor> _LoadInfoDoctor = [];

    // Doctors and upgrades.
    public static List<int> DeviceID = [];
    public static List<int> DeviceSlot = [];
    public static List<float> DeviceSpeed = [];
    public static List<int> RevenueID = [];
    public static List<int> RevenueCoin = [];
    public static List<int> PatienceID = [];
    public static List<int> PatienceUnlockLevel = [];

    /// <summary>Sicknesses by how many doctors there are for them; patients draw theirs from here.</summary>
    public static List<int> Lst_Sick = [];
}
