/*
 * Holds the state of the mini-games and the emergency rush in static members, which outlive a
 * change of scene and keep their last values until something writes them. The pin game, the
 * endless run and the rush each have a row object, and the ref properties beneath a row read and
 * write its fields directly. Only the hospital left for the endless run goes to Preferences and so
 * outlasts the process.
 */
namespace Lumaren.Game;

// Mini-games and the emergency rush.
public static partial class GameSetting
{
    public static int LevelMiniGame;
    public static int RankMiniGame;
    public static int IDMiniGame;
    public static int IDGameDraw;
    public static int rewardCoin;
    public static int rewardGem;
    public static bool isCompleted;
    public static bool isBuyPlaysMini;
    public static bool isFreePlaysMini;
    public static int isAddCoinGemMinigame;

    public static List<GameRewardItem> ListRewards = [];

    // Pull the pin.
    public static TableinfoMiniGamePullPin PinRow = new();

    /// <summary>
    /// Nothing is stored here or in the properties that follow: PinGoal = 5 sets PinRow.Goal to 5,
    /// and once PinRow is given another row, PinGoal reads that row's Goal. A table's own row must
    /// therefore not be put into PinRow if it is to stay unchanged.
    /// </summary>
    public static ref int IDLevelMiniGame => ref PinRow.Level;
    public static ref int PinLevel => ref PinRow.LevelMode;
    public static ref int PinMode => ref PinRow.ModePin;
    public static ref int PinGoal => ref PinRow.Goal;
    public static ref int PinNumReal => ref PinRow.NumReal;
    public static ref int PinNumFake => ref PinRow.NumFake;
    public static ref int StateOnOff => ref PinRow.StateOnOff;
    public static ref int PlusSpeed => ref PinRow.PlusSpeed;
    public static ref int TypeWin => ref PinRow.TypeWin;
    /// <summary>
    /// Assigning a list replaces the one in the row, while adding to it changes the list that the
    /// row already holds, along with whoever else shares it.
    /// </summary>
    public static ref List<float> ListBonusReward => ref PinRow.ListBonusReward;
    public static ref float SpeedRandom => ref PinRow.SpeedRandom;

    public static List<int> RewardID = [];
    public static List<int> RewardNum = [];

    // The endless run.
    public static int intStartGem;
    public static int VariablePlus;
    public static int NumFree;
    public static int rewardCoinMinigameEndLess1;
    public static int rewardCoinMinigameEndLess2;
    public static int rewardGemMinigameEndLess;
    public static string? keyData;

    /// <summary>The hospital that the player has left for the run; 0 while he is at home. It is kept, as the game may be closed meanwhile.</summary>
    public static int IDMiniGameHosEndLess
    {
        // The key is the property's own name, so renaming the property also changes the key, and a
        // hospital saved before would no longer be found.
        get => Preferences.GetInt(nameof(IDMiniGameHosEndLess));
        set => Preferences.SetInt(nameof(IDMiniGameHosEndLess), value);
    }

    public static TableinfoMiniGameEndless SurvivalRow = new();

    /// <summary>
    /// These follow SurvivalRow in the same way; the empty row it starts with lets them be used
    /// before a real one is set.
    /// </summary>
    public static ref float E_Ratio => ref SurvivalRow.E_Ratio;
    public static ref List<float> E_TimeFirstCus => ref SurvivalRow.E_TimeFirstCus;
    public static ref List<float> E_SpeedCus => ref SurvivalRow.E_SpeedCus;
    public static ref List<float> E_TimeWait => ref SurvivalRow.E_TimeWait;
    public static ref List<float> E_TimeInit => ref SurvivalRow.E_TimeInit;
    public static ref List<float> E_Weather => ref SurvivalRow.E_Weather;
    public static ref List<float> E_ListCusWays0 => ref SurvivalRow.E_ListCusWays0;
    public static ref List<float> E_ListTimeInitWay0 => ref SurvivalRow.E_ListTimeInitWay0;
    public static ref List<float> E_ListCusWays1 => ref SurvivalRow.E_ListCusWays1;
    public static ref List<float> E_ListTimeInitWay1 => ref SurvivalRow.E_ListTimeInitWay1;
    public static ref List<float> E_ListCusWays2 => ref SurvivalRow.E_ListCusWays2;
    public static ref List<float> E_ListTimeInitWay2 => ref SurvivalRow.E_ListTimeInitWay2;

    // The emergency rush.
    public static TableinfoEvenyEndlessLevel RushRow = new();

    /// <summary>
    /// The rush has its own mode, type and conditions: writing them goes to RushRow, whereas Mode,
    /// Type and the like go through Rules.
    /// </summary>
    public static ref int Event_Mode => ref RushRow.Event_Mode;
    public static ref int Event_Type => ref RushRow.Event_Type;
    public static ref int Event_Condition1 => ref RushRow.Event_Condition1;
    public static ref int Event_Condition2 => ref RushRow.Event_Condition2;
    public static ref float Event_TimeFirstCus => ref RushRow.Event_TimeFirstCus;
    public static ref List<int> Event_Goal => ref RushRow.Event_Goal;
    public static ref List<float> Event_TimeInit => ref RushRow.Event_TimeInit;
    public static ref List<float> Event_TimeWait => ref RushRow.Event_TimeWait;
    public static int ControlPlus;
    public static bool AutoEmergencyRush;
}
