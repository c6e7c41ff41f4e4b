namespace Lumaren.Game;

/// <summary>
/// What the running game remembers while it runs, read and written by every feature: where the player is, the level that
/// is played, the switches from the remote flag file. Little of it outlives the game; progress lives in the data stores.
/// </summary>
public static partial class GameSetting
{
    public static STATEDATABASE _stateDatabase;

    public static string DB_URL = "";
    public static string AB_Test = "OFF";
    public static string versionDB = "";
    public static string versionBuildCode = "140001";
    public static string? strVersion;
    public static string? strForce;
    public static string? strState;
    public static int ControlThanksfor;
    public static int StateOnOffGDPR = 1;
    public static int StateTestButton;

    /// <summary>What other players call themselves, by their numbers.</summary>
    public static Dictionary<int, ChangeProfileParam> DicProfile = [];

    public static bool isUserTest;

    /// <summary>The tip shown on the loading screen.</summary>
    public static int idTxtTips;

    public static StateGame STATE_GAME;

    /// <summary>The map scene to go back to.</summary>
    public static string CurrentSceneMap = "";

    /// <summary>The chain of automatic popups has run on this visit to the map.</summary>
    public static bool isCheckAutoShowPopup;

    /// <summary>The world map that is open; key of its store and its tables.</summary>
    public static int IDWorldMap = 1;

    /// <summary>The level that is played, or was started last.</summary>
    public static int Num_Levels = 1;

    /// <summary>How the ward is played: see <see cref="PlayKind"/>.</summary>
    public static int ModeGameplay;

    /// <summary>One of the hospital's own levels, which cost lives and earn bonuses, not an event.</summary>
    public static bool IsHospitalLevel => ModeGameplay is PlayKind.Level or PlayKind.Endless;

    /// <summary>The hospital whose endless level is played.</summary>
    public static int INTEndLess;

    public static int LvEndLessOld;
    public static int LvEndLessNew;
}
