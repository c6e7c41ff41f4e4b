/*
 * Checks how a shortage of coins or cash is turned into a price in gems, and what a player pays
 * who accepts, declines or can't afford it. Open shows the convert screen with a callback that
 * counts in _bought, so a test can tell whether the purchase went through. The last two tests go
 * through the shop instead, where goods with a price in gems meet a purse that is too small.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

/// <summary>Whoever is short of something is helped out of it, and pays what he was told.</summary>
public sealed class ConvertTests : IDisposable
{
    private readonly MapFixture _map = new(level: 30, isRevealed: true, hospital: 2);

    private int _bought;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData(30, 1)]
    [InlineData(150, 2)]
    [InlineData(250, 2)]
    [InlineData(350, 4)]
    public void Missing_coins_cost_gems_and_all_coins_there_are(int missing, int gems)
    {
        // At 100 coins a gem the rows fit rounding to the nearest even number, with one gem at
        // least: 30 gives 0.3 and costs 1, 150 gives 1.5 and costs 2, 250 gives 2.5 and costs 2,
        // 350 gives 3.5 and costs 4. The purse holds exactly that, so it ends at 0, and the 70
        // coins go as well.
        GameConfigManager.Instance.tableGameConfig.convert_GemToCoin = 100;
        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (70, gems);
        Open(INSUFFICIENT_TYPE.COIN, missing);
        _map.Game.Tap("Shop/Convert");
        _map.Game.Run(1);
        Assert.Equal((0, 0, 1, false), (MapFixture.Progress.CurrentCoin, Purse.CurrentGem, _bought, MapFixture.IsOpen("Map/UIConvert")));
    }

    [Fact]
    public void Missing_cash_costs_as_many_gems()
    {
        (Purse.CurrentUSD, Purse.CurrentGem) = (2, 5);
        Open(INSUFFICIENT_TYPE.USD, 5);
        _map.Game.Tap("Shop/Convert");
        _map.Game.Run(1);
        Assert.Equal((0, 0, 1), (Purse.CurrentUSD, Purse.CurrentGem, _bought));
    }

    [Fact]
    public void Who_lacks_gems_too_is_led_to_the_shop_and_pays_nothing()
    {
        (Purse.CurrentUSD, Purse.CurrentGem) = (2, 4);
        // Five are missing and there are 4 gems, so the screen leads to the shop; the 2 in cash
        // must stay and the callback must not run.
        Open(INSUFFICIENT_TYPE.USD, 5);
        _map.Game.Tap("Shop/ToShop");
        _map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UIStore"));
        Assert.Equal((2, 4, 0), (Purse.CurrentUSD, Purse.CurrentGem, _bought));
    }

    [Fact]
    public void The_shop_sells_cash_only_where_the_tables_have_some()
    {
        Assert.Empty(GameConfigManager.Instance.tableStore.USD);
        var cash = new StoreItemData { Name = "Cash", PriceGem = 6, ListRewardID = [(int)REWARD_TYPE.DOLA], ListReward = [3] };
        UIController.Instance.InitUIStore("");
        // Replaced after the shop has opened, since opening it reads the tables anew. The gems are
        // carried over because that tab is drawn next.
        GameConfigManager.Instance.tableStore = new() { USD = [cash], Gem = GameConfigManager.Instance.tableStore.Gem };
        StoreController.Instance!.UpdateUIFull(StoreTab.Gems);
        _map.Game.Run(3);

        Purse.CurrentGem = 5;
        _map.Game.Tap("Cash");
        _map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UIConvert"));
        _map.Game.Tap("Common/OK");
        _map.Game.Run(3);
        Assert.Equal((5, 0), (Purse.CurrentGem, Purse.CurrentUSD));

        Purse.CurrentGem = 6;
        _map.Game.Tap("Cash");
        Assert.Equal((0, 3), (Purse.CurrentGem, Purse.CurrentUSD));
    }

    /// <summary>The page glides to where there are gems, and other prices pass under the hand.</summary>
    [Fact]
    public void A_double_click_on_what_costs_too_many_gems_buys_nothing_else()
    {
        Purse.CurrentGem = 60;
        UIController.Instance.InitUIStore("", static shop => shop.UpdateUIFull(StoreTab.Coins));
        _map.Game.Run(3);
        // The place is kept from before the first tap, so that the second one hits whatever has
        // glided there by then.
        var hand = _map.Game.PlaceOf("Heart03");
        _map.Game.TapAt(hand);
        _map.Game.Run(0.12);
        _map.Game.TapAt(hand);
        Assert.Equal((60, true), (Purse.CurrentGem, StoreController.Instance!.isPlayAnim));
    }

    private void Open(INSUFFICIENT_TYPE type, int missing)
    {
        UIController.Instance.InitUIConvert(type, missing, () => _bought++, showAtShop: false);
        _map.Game.Run(1);
    }
}
