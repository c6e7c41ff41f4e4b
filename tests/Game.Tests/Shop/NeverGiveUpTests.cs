/*
 * Tests when the offer of NeverGiveUpManager opens by itself, and that it has no button on the
 * map. It depends on level, coins, lost levels in a row and a stored note that it was shown.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class NeverGiveUpTests : IDisposable
{
    private const int Dear = 101;

    private readonly MapFixture _map = new(level: 30, isRevealed: true, hospital: 2, hasOffers: true);

    private static DataIAP Store => DataManager.GetDataModel().iap;

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// The first row is due. Each other row changes one value of it, so that a failure points to
    /// one condition: 100 coins, 2 losses, already cheered up, level 17.
    /// </summary>
    [Theory]
    [InlineData(30, Dear, 3, 0, true)]
    [InlineData(30, Dear - 1, 3, 0, false)]
    [InlineData(30, Dear, 2, 0, false)]
    [InlineData(30, Dear, 3, 1, false)]
    [InlineData(17, Dear, 3, 0, false)]
    public void It_cheers_up_once_whoever_has_coins_and_was_not_cheered_up_before(int level, int coins, int losses, int wasCheered, bool isDue)
    {
        (MapFixture.Progress.Level, MapFixture.Progress.CurrentCoin) = (level, coins);
        GameSetting.streakLoseNeverGiveUp = losses;
        Store.SetInt("DontGiveUp_showed", wasCheered);
        Assert.Equal(isDue, NeverGiveUpManager.CanAutoShowPopup());
        Assert.Equal(isDue, NeverGiveUpManager.CanShowButton());
        // Set again, so that the second refusal can't come from a streak that the first call used
        // up.
        GameSetting.streakLoseNeverGiveUp = losses;
        Assert.False(NeverGiveUpManager.CanAutoShowPopup());
    }

    [Fact]
    public void The_map_shows_no_way_there()
    {
        (MapFixture.Progress.CurrentCoin, GameSetting.streakLoseNeverGiveUp) = (Dear, 3);
        Assert.True(NeverGiveUpManager.CanAutoShowPopup());
        MapFixture.Buttons.ShowFeatures();
        Assert.False(MapFixture.Buttons.ButtonOf("NeverGiveUp").Active);
    }
}
