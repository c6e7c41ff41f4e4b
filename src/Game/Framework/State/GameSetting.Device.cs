/*
 * Each property passes straight through to an integer in Preferences, with no field in between, so
 * a read gives what was last stored and a write is handed on unchanged and without a range check.
 * The keys are written out as strings: a property can be renamed without harm, but a changed key
 * loses touch with the value that players already have.
 */
namespace Lumaren.Game;

// Small values that belong to this device and not to the player's progress.
public static partial class GameSetting
{
    public static int RankMinigameRun
    {
        get => Preferences.GetInt("RankMinigameRun");
        set => Preferences.SetInt("RankMinigameRun", value);
    }

    public static int BackGroundMiniGameRunner
    {
        // The second argument is what a device without a stored value reads. It is not written
        // back, and a stored 0 still comes back as 0, not 1.
        get => Preferences.GetInt("BackGroundMiniGameRunner", 1);
        set => Preferences.SetInt("BackGroundMiniGameRunner", value);
    }

    public static int TutDraw
    {
        get => Preferences.GetInt("TutDraw");
        set => Preferences.SetInt("TutDraw", value);
    }

    public static int Open_Avatar
    {
        get => Preferences.GetInt("Open_Avatar");
        set => Preferences.SetInt("Open_Avatar", value);
    }

    public static int DifficultLevel
    {
        get => Preferences.GetInt("DifficultLevel", 1);
        set => Preferences.SetInt("DifficultLevel", value);
    }

    public static int CountGameLose
    {
        get => Preferences.GetInt("CountGameLose");
        set => Preferences.SetInt("CountGameLose", value);
    }

    public static int TypeGameLose
    {
        get => Preferences.GetInt("TypeGameLose");
        set => Preferences.SetInt("TypeGameLose", value);
    }

    /// <summary>
    /// This and streakLoseDontGiveUp2 have separate keys, so resetting one leaves the other as it
    /// was.
    /// </summary>
    public static int streakLoseDontGiveUp1
    {
        get => Preferences.GetInt("streakLoseDontGiveUp1");
        set => Preferences.SetInt("streakLoseDontGiveUp1", value);
    }

    public static int streakLoseDontGiveUp2
    {
        get => Preferences.GetInt("streakLoseDontGiveUp2");
        set => Preferences.SetInt("streakLoseDontGiveUp2", value);
    }

    public static int LevelStreakLose
    {
        get => Preferences.GetInt("LevelStreakLose");
        set => Preferences.SetInt("LevelStreakLose", value);
    }

    public static int streakWinRate
    {
        get => Preferences.GetInt("streakWinRate");
        set => Preferences.SetInt("streakWinRate", value);
    }
}
