namespace Lumaren.Game;

// Purchases, offers and streaks.
public static partial class GameSetting
{
    public static bool isLoadIAPDone;

    /// <summary>What products cost, by their names at the store.</summary>
    public static Dictionary<string, float> priceDictionary = [];

    /// <summary>The same as players read it.</summary>
    public static Dictionary<string, string> localPriceDictionary = [];

    /// <summary>The sign of the currency in which they are sold; none for play money.</summary>
    public static string IAP_Currency = "";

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
