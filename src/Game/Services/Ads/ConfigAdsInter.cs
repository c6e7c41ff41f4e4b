namespace Lumaren.Game;

/// <summary>From which level and how often an ad may interrupt after a won, a lost or a paused level.</summary>
public static partial class ConfigAdsInter
{
    public static int LevelUnlockAdsGamewin;
    public static int LevelUnlockAdsGamelose;
    public static int LevelUnlockAdsGamepause;

    /// <summary>Seconds between two ads.</summary>
    public static int TimeDelayAdsInter;

    public static int StateAdsGamewin;
    public static int FrequencyT1_Gamewin;
    public static int Trequency_Gamewin;
    public static int StateAdsGamelose;
    public static int FrequencyT1_Gamelose;
    public static int Trequency_Gamelose;
    public static int StateAdsGamepause;
    public static int FrequencyT1_Gamepause;
    public static int Trequency_Gamepause;
    public static int StateAdsEndLessMode;
    public static int LevelfrequencyEndLessMode;
}
