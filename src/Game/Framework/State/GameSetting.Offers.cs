namespace Lumaren.Game;

// Purchases, offers and streaks.
public static partial class GameSetting
{
    public static bool isLoadIAPDone;
    public static Dictionary<string, string> localPriceDictionary = [];
    public static TYPE_USER _typeUser;

    public static bool canShowGreatDeal;
    public static bool FirstTimeShowGreatDeal;
    public static bool canAutoShowBigSale;
    public static int streakLoseNeverGiveUp;
    public static int streakWinMysteriousGift;
    public static int streakLoseMysteriousGift;
    public static string CurrentStepAutoStarterPack = "";
    public static int countAdsInter;
    public static bool unlockNewAvatar;
    public static int idNewAvatar;
    public static int _typeShow;
}
