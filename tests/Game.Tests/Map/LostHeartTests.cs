/*
 * Checks the popup that sells lives for gems or gives them for ads, opened by a tap on the life
 * counter of the map. xUnit builds a new instance for each test, so each starts on a map of its
 * own with 3 lives, and Dispose ends that game. Open brings the popup up and proves that it is
 * there before a test goes on.
 */
using Lumaren.Game.Tests.LevelScreens;

namespace Lumaren.Game.Tests.Map;

public sealed class LostHeartTests : IDisposable
{
    private const string Popup = "Map/UILostHeart";

    private readonly MapFixture _map = new();

    public LostHeartTests()
    {
        _map.Game.Run(seconds: 1);
        HeartController.SetNumHeart(3);
    }

    public void Dispose() => _map.Dispose();

    [Fact]
    public void Without_enough_gems_it_makes_room_for_the_shop()
    {
        Open();
        _map.Game.Tap("BuyHeart");
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Map/StoreSmall"));
        Assert.False(MapFixture.IsOpen(Popup));
        Assert.Equal(3, HeartController.GetCurrentHeart());
    }

    [Fact]
    public void Ads_give_lives_but_not_one_right_after_the_other()
    {
        Ads.Service = new AdsDouble(isWatched: true);
        Open();
        _map.Game.Tap("WatchAd");
        _map.Game.Run(seconds: 1);
        // The ad raises 3 lives to 4 and blocks the next one. The popup stays, since a life is
        // still missing.
        Assert.Equal(4, HeartController.GetCurrentHeart());
        Assert.False(LostHeartController.CanShowBtnWatchAds());

        _map.Game.Run(seconds: 300);
        Assert.True(LostHeartController.CanShowBtnWatchAds());
        _map.Game.Tap("WatchAd");
        _map.Game.Run(seconds: 2);
        _map.Game.Tap("Common/OK");
        _map.Game.Run(seconds: 1);
        Assert.False(MapFixture.IsOpen(Popup));
        Assert.Equal(5, HeartController.GetCurrentHeart());
    }

    [Fact]
    public void Nobody_pays_for_the_last_missing_life_once_it_is_back()
    {
        var purse = DataManager.GetDataModel().currency;
        purse.CurrentGem = 100;
        HeartController.SetNumHeart(4);
        Open();
        // The place is noted while a life is missing. TapAt then hits that spot whatever has
        // become of the button, as a late finger would.
        var buy = _map.Game.PlaceOf("BuyHeart");
        HeartController.AddHeart(1, raiseEvents: true);
        _map.Game.TapAt(buy);
        Assert.Equal(100, purse.CurrentGem);
    }

    private void Open()
    {
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("Lives");
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen(Popup));
    }
}
