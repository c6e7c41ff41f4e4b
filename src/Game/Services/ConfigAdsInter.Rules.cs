namespace Lumaren.Game;

// Whether it is time for an ad. Nothing interrupts the player yet.
public static partial class ConfigAdsInter
{
    public static bool CheckShowAdsInterGamewin(int level) => false;

    public static bool CheckShowAdsInterGamelose(int level) => false;

    public static bool CheckShowAdsInterGamepause(int level) => false;

    public static bool CheckShowAdsInterGameEndLess() => false;
}
