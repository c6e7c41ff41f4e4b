using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Shop;

namespace Lumaren.Game.Tests.Screens;

/// <summary>
/// Many people click everything twice, and some of them slowly. A price or a yes that has opened below the pointer meanwhile takes
/// nothing from them before they have seen it.
/// </summary>
public sealed class DoubleClickTests
{
    /// <param name="place">Where the player is: on the map, in a level, or at what sells something.</param>
    /// <param name="button">What he clicks twice.</param>
    [Theory]
    [InlineData("Map", "Play")]
    [InlineData("Level", "Rescue/Use")]
    [InlineData("NoAds", "noads2")]
    [InlineData("NoAds", "noads4")]
    [InlineData("GreatDeals", "greatdeals2")]
    [InlineData("PiggyBank", "piggybank")]
    public void A_second_click_pays_for_nothing_that_has_just_opened(string place, string button)
    {
        Assert.All([0.25, 0.4, 0.55, 0.7], interval => Assert.False(Pays(place, button, interval)));
        // A moment later it is meant.
        Assert.True(Pays(place, button, interval: 0.9));
    }

    /// <summary>However slow the second click is: the question's own buttons lie elsewhere.</summary>
    [Theory]
    [InlineData("Pause/Restart")]
    [InlineData("Pause/Quit")]
    public void A_second_click_in_the_pause_gives_no_level_up(string button) =>
        Assert.All([0.25, 0.4, 0.55, 0.7, 0.9], interval => Assert.False(Pays("Level", button, interval)));

    /// <summary>The second click lies beside the card that has just come.</summary>
    [Theory]
    [InlineData("Settings", "Prefabs/UI/Map/UISetting")]
    [InlineData("Hospitals", "Prefabs/UI/Map/UIMapNavigation")]
    public void A_second_click_leaves_open_what_the_first_has_opened(string button, string screen)
    {
        Assert.All([0.4, 0.55, 0.7], interval => Assert.True(StaysOpen(interval)));
        Assert.False(StaysOpen(interval: 0.9));

        bool StaysOpen(double interval)
        {
            var (game, owner) = Visit();
            using var _ = owner;
            game.Run(3);
            ClickTwice(game, game.PlaceOf(button), interval);
            return UIController.Instance.IsActivePopup(screen);
        }
    }

    /// <summary>The gear lies below the cross of large screens.</summary>
    [Fact]
    public void A_second_click_on_a_cross_opens_no_settings()
    {
        Assert.All([0.25, 0.4, 0.55, 0.7], interval => Assert.False(Opens(interval)));
        Assert.True(Opens(interval: 0.9));

        static bool Opens(double interval)
        {
            var (game, owner) = Visit();
            using var _ = owner;
            game.Run(3);
            var gear = game.PlaceOf("Settings");
            game.Tap("Album");
            game.Run(2);
            ClickTwice(game, gear, interval);
            return UIController.Instance.IsActivePopup("Prefabs/UI/Map/UISetting");
        }
    }

    private static void ClickTwice(HeadlessGame game, Vector2 pointer, double interval)
    {
        game.TapAt(pointer);
        game.Run(interval);
        game.TapAt(pointer);
        game.Run(0.5);
    }

    private static bool Pays(string place, string button, double interval)
    {
        var (game, owner) = place switch { "Map" => Visit(), "Level" => Play(), _ => Stalls.Open(place, button) };
        using var _ = owner;
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        DataManager.GetDataModel().common.SetInt("PlayMoney", 100);
        game.Run(3);
        Vector2 pointer;
        if (button == "Rescue/Use")
        {
            // It comes by itself, while the player is busy in the ward.
            UIController.Instance.InitUINeedMore(DGU_TYPE.NMT);
            pointer = game.PlaceOf(button);
        }
        else
        {
            pointer = place switch
            {
                // Upgrades open below its corner.
                "Map" => game.PlaceOf(button) - new Vector2(110, 35),
                "Level" => game.PlaceOf(button),
                _ => game.World.Camera.ToWindow(game.World.Roots.SelectMany(static root => root.FindAll<MarketPrice>()).Last(price => price.Item?.Bundle == "lumaren." + button).Object.Position),
            };
            game.TapAt(pointer);
        }
        game.Run(interval);
        var before = Belongings();
        game.TapAt(pointer);
        game.Run(3);
        return Belongings() != before;
    }

    private static (HeadlessGame, IDisposable) Visit()
    {
        var map = new MapFixture(level: 16);
        map.Game.World.Resize(1280, 720);
        MapFixture.Progress.CurrentCoin = 10_000;
        return (map.Game, map);
    }

    private static (HeadlessGame, IDisposable) Play()
    {
        var level = new RunningLevel();
        UIGameplay.Instance!.PauseGame();
        return (level.Game, level);
    }

    private static (int, int, int, int, int) Belongings()
    {
        var purse = DataManager.GetDataModel().currency;
        return (RunningLevel.Lives, RunningLevel.Map.CurrentCoin, purse.CurrentGem, purse.GetBoost(BOOST_TYPE.NMT), VillageBank.Purse);
    }
}
