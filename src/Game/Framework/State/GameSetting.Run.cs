namespace Lumaren.Game;

// The run of the present level; the level flow clears it.
public static partial class GameSetting
{
    public static bool isPlayGame;
    public static bool isPauseGame;
    public static bool isEndGame;
    public static bool isGameWin;

    public static bool isUsingFreeze;
    public static bool isUsingRocket;
    public static bool isUsingRobotService;
    public static bool isUsingSuperMachine;
    public static bool isUsingDoubleRevenue;
    public static bool isUsingCleanMachine;
    public static bool isUsingDoctorSkill;
    public static float TimeBoostFreeze;
    public static float TimeBoostRobotService;
    public static float TimeBoostCleanMachine;

    /// <summary>A patient has just given up and left.</summary>
    public static bool _CusOut;

    /// <summary>Something was thrown away.</summary>
    public static bool _CusTrash;

    /// <summary>A patient has left this level without being healed.</summary>
    public static bool hadCusOut;

    public static int _CoinCusFinish;
    public static int _CusFinishOrder;
    public static int _CusOutOrder;
    public static int collectedKey;
    public static int totalSmile;

    /// <summary>When the last patient was sent to a checkup.</summary>
    public static DateTimeOffset timeStartCheckup;

    public static int countServedOrder;
    public static int countServedOrder1s;
    public static int countCusFreeze;
    public static int countTreatPatient;
    public static int countPlacePatientGreen;
    public static int countCleanBed;
    public static int countStopWeather;

    public static int point1;
    public static int point2;
    public static int point3;
    public static int point4;
    public static int point5;
    public static int point6;
    public static int point7;
    public static int point8;
    public static int point9;

    /// <summary>The hint shown last.</summary>
    public static int NotificationGamePlay;

    public static bool watchedAdsPatience;
    public static bool watchedAdsNMC;
    public static bool watchedAdsNMT;
    public static bool watchedAdsNSC;
    public static bool watchedAdsClose;

    /// <summary>The level runs: started, not paused, not over.</summary>
    public static bool IsRunning => isPlayGame && !isPauseGame && !isEndGame;
}
