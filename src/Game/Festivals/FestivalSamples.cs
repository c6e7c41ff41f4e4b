/*
 * Shows the same six screens under each of two festivals. A template method receives the
 * festival's number, 1 or 2, and passes it to Begin, which writes the settings and only then makes
 * the screen. The samples with the matching names then fill the screen, mostly through the sample
 * code of the screen itself. The settings are static, so the festival begun last is the one in
 * force.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>The two festivals, for whoever looks at what they decorate.</summary>
internal static class FestivalSamples
{
    private const string Map = "Gallery/VillageFestival";
    private const string Level = "Gallery/VillageFestivalLevel";
    private const string Shop = "Gallery/VillageFestivalShop";
    private const string Offer = "Gallery/VillageFestivalOffer";
    private const string Ward = "Gallery/Gameplay/VillageFestival";
    private const string Win = "Gallery/Gameplay/VillageFestivalWin";

    [Template(Map, Last = 2, AreAlike = true)]
    internal static SceneObject MakeMap(int festival) => Begin(festival, MapButtonController.Template);

    [Sample(Map + "1", Seconds = 4)]
    [Sample(Map + "2", Seconds = 4)]
    internal static void Sample(MapButtonController buttons)
    {
        MapButtonController.Sample(buttons);
        // A place looks by itself only when it is created, so it is asked again here. Those
        // already decorated return at once, and the copy of the list allows objects to be added
        // during the loop.
        foreach (var place in DecorateController.Instance!.Object.FindAll<DecorEvent>().ToList())
        {
            place.SetDecorEvent();
        }
    }

    [Template(Level, Last = 2, AreAlike = true)]
    internal static SceneObject MakeLevel(int festival) => Begin(festival, SellectLevel.Template);

    [Sample(Level + "1")]
    [Sample(Level + "2")]
    internal static void Sample(SellectLevel popup)
    {
        SellectLevel.Sample(popup);
        // The mission is begun before the popup checks for the weekly event, so that the check
        // meets mission 7 with no steps done.
        MissionSamples.Begin(mission: 7, steps: 0);
        popup.CheckShowEventWeekLy();
    }

    [Template(Shop, Last = 2, AreAlike = true)]
    internal static SceneObject MakeShop(int festival) => Begin(festival, StoreController.Template);

    [Sample(Shop + "1")]
    [Sample(Shop + "2")]
    internal static void Sample(StoreController shop) => StoreController.Sample(shop);

    /// <summary>
    /// The offer differs in more than decoration: festival 1 makes the Black Friday screen, and the
    /// other number the Cyber Monday one.
    /// </summary>
    [Template(Offer, Last = 2, AreAlike = true)]
    internal static SceneObject MakeOffer(int festival) => Begin(festival, festival == 1 ? OfferController.BlackFriday : OfferController.CyberMonday);

    [Sample(Offer + "1")]
    [Sample(Offer + "2")]
    internal static void Sample(OfferController popup) => OfferSamples.Sample(popup);

    [Template(Ward, Last = 2, AreAlike = true)]
    internal static SceneObject MakeWard(int festival) => Begin(festival, UIGameplay.Template);

    [Sample(Ward + "1")]
    [Sample(Ward + "2")]
    internal static void Sample(UIGameplay hud) => UIGameplay.Sample(hud);

    [Template(Win, Last = 2, AreAlike = true)]
    internal static SceneObject MakeWin(int festival) => Begin(festival, GameWinController.Template);

    [Sample(Win + "1", Seconds = 6)]
    [Sample(Win + "2", Seconds = 6)]
    internal static void Sample(GameWinController popup) => GameWinController.Sample(popup);

    /// <summary>
    /// The settings must be written before make runs, because a DecorEvent looks at them when it is
    /// created. Only IDDecorUI differs between the festivals: 1 leads to the drawing "decorui1" and
    /// 2 to "decorui2". The other two numbers just have to be other than 0, or DecorEvent would
    /// show neither things nor weather.
    /// </summary>
    private static SceneObject Begin(int festival, Func<SceneObject> make)
    {
        (GameSetting.IDRemote, GameSetting.IDDecorUI, GameSetting.IDRemoteWeather) = (1, festival, 1);
        // Both ends lie a day after the festive time, since DecorEvent wants time left on each
        // countdown. The invariant culture keeps the slashes and colons as written, whatever the
        // language of the device.
        GameSetting.TimeEndUI = GameSetting.TimeEndWeather = TimeUtils.FestiveTime.AddDays(1).ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);
        return make();
    }
}
