namespace Lumaren.Game;

// Mini-games and the emergency rush.
public static partial class GameSetting
{
    public static int LevelMiniGame;
    public static int RankMiniGame;
    public static int IDMiniGame;
    public static int IDGameDraw;
    public static int IDLevelMiniGame;
    public static int rewardCoin;
    public static int rewardGem;
    public static bool isCompleted;
    public static bool isBuyPlaysMini;
    public static bool isFreePlaysMini;
    public static int isAddCoinGemMinigame;

    public static List<GameRewardItem> ListRewards = [];

    // Pull the pin.
    public static int PinLevel;
    public static int PinMode;
    public static int PinGoal;
    public static int PinNumReal;
    public static int PinNumFake;
    public static int StateOnOff;
    public static int PlusSpeed;
    public static int TypeWin;
    public static List<int> RewardID = [];
    public static List<int> RewardNum = [];
    public static List<float> ListBonusReward = [];
    public static float SpeedRandom;

    // The endless run.
    public static int intStartGem;
    public static int VariablePlus;
    public static int IDMiniGameHosEndLess;
    public static int NumFree;
    public static int rewardCoinMinigameEndLess1;
    public static int rewardCoinMinigameEndLess2;
    public static int rewardGemMinigameEndLess;
    public static string? keyData;
    public static int M_Mode;
    public static int M_Type;
    public static int M_Condition1;
    public static int M_Condition2;
    public static int M_Time;
    public static int M_Goal1;
    public static int M_Goal2;
    public static int M_Goal3;
    public static float E_Ratio;
    public static List<float> E_TimeFirstCus = [];
    public static List<float> E_SpeedCus = [];
    public static List<float> E_TimeWait = [];
    public static List<float> E_TimeInit = [];
    public static List<float> E_Weather = [];
    public static List<float> E_ListCusWays0 = [];
    public static List<float> E_ListTimeInitWay0 = [];
    public static List<float> E_ListCusWays1 = [];
    public static List<float> E_ListTimeInitWay1 = [];
    public static List<float> E_ListCusWays2 = [];
    public static List<float> E_ListTimeInitWay2 = [];

    // The emergency rush.
    public static int Event_Mode;
    public static int Event_Type;
    public static int Event_Condition1;
    public static int Event_Condition2;
    public static float Event_TimeFirstCus;
    public static List<int> Event_Goal = [];
    public static List<float> Event_TimeInit = [];
    public static List<float> Event_TimeWait = [];
    public static int ControlPlus;
    public static bool AutoEmergencyRush;
}
