namespace Lumaren.Game;

// Switches of the remote flag file, with the values that hold until it has been read.
public static partial class GameSetting
{
    public static int piggyRemote = 1;
    public static int Open_ASMR = 1;
    public static int LevelUnlock_ASMR;
    public static int Open_Facebook;
    public static int Open_Social = 1;
    public static int LevelUnlock_Social = 26;
    public static int Open_SSP = 1;
    public static int LevelUnlock_SSP = 18;
    public static int Open_IAP_EventRace = 1;
    public static int Open_IAP_StarterPack;
    public static int Open_Ads_AutoShow_MySyster;
    public static int Open_event_Racing;
    public static int OPEN_EVENT_PHAMARCY;
    public static int OPEN_EVENT_Endless;

    /// <summary>Seconds of absence after which a player is welcomed back.</summary>
    public static int TimeWelcomeBack = 432000;

    public static int TimeDelayShowHandAnim = 3;
    public static int Open_Event_Happines;
    public static int LevelUnlock_Event_Happines = 1;
    public static float TimeLoop_AnimButton_Map;
    public static int Open_Holiday;
}
