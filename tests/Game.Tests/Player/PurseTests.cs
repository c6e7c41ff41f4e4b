/*
 * Checks the limits of gems, boosts and coins, the events their changes raise and the ends of
 * timed boosts. Gems and boosts are changed through the DataCurrency of a fresh game, coins
 * through DataManager with the number of their world map. The last argument of a change says
 * whether listeners are called, and _now is the clock that timed boosts go by.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class PurseTests : IDisposable
{
    private readonly HeadlessGame _game;
    private readonly DataCurrency _purse;
    private DateTimeOffset _now = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    public PurseTests()
    {
        _game = HeadlessGame.Start(date: () => _now);
        _purse = DataManager.GetDataModel().currency;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Nothing_falls_below_zero_and_nothing_turns_over()
    {
        _purse.AddGem(4, TYPE_ECONOMY.EARN, "test", "", false);
        // 4 - 10 ends at 0, not at -6.
        _purse.MinusGem(10, "test", "", false);
        Assert.Equal(0, _purse.CurrentGem);
        _purse.AddGem(int.MaxValue, TYPE_ECONOMY.EARN, "test", "", false);
        // Plain int addition would turn the sum into -2; it stays at the largest value instead.
        _purse.AddGem(int.MaxValue, TYPE_ECONOMY.EARN, "test", "", false);
        Assert.Equal(int.MaxValue, _purse.CurrentGem);

        _purse.SetBoost(BOOST_TYPE.Rocket, "test", "", 1, false);
        _purse.MinusBoost(BOOST_TYPE.Rocket, "test", "", 3, false);
        Assert.Equal(0, _purse.GetBoost(BOOST_TYPE.Rocket));

        // Coins belong to a world map and may fall: whoever spends them asks first.
        DataManager.Instance.MinusWorldmapCoin(1, 30, "test", "", false);
        Assert.Equal(-30, DataManager.Instance.GetWorldmapCoin(1));
        // With -30 in hand and 20 asked for, 20 - (-30) = 50 are missing.
        Assert.False(GameUtils.CheckEnoughCoin(20, out var missing));
        Assert.Equal(50, missing);
    }

    [Fact]
    public void Each_change_calls_the_listeners_of_its_kind()
    {
        var heard = new List<string>();
        DataManagerEvent.onGemChange += () => heard.Add("gem");
        DataManagerEvent.onCoinChange += () => heard.Add("coin");
        DataManagerEvent.onBoostChange += () => heard.Add("boost");
        DataManagerEvent.onHeartChange += () => heard.Add("heart");
        _purse.AddGem(1, TYPE_ECONOMY.EARN, "", "", true);
        // Silent because of the false, so two additions leave a single "gem" in the list.
        _purse.AddGem(1, TYPE_ECONOMY.EARN, "", "", false);
        DataManager.Instance.AddWorldmapCoin(1, 5, "", "", TYPE_ECONOMY.EARN, true);
        _purse.MinusBoost(BOOST_TYPE.CleanMachine, "", "", 1, true);
        // This call and the next add one entry between them, "heart".
        _purse.AddUSD(3, true);
        DataManagerEvent.RaiseCurrencyEvents(REWARD_TYPE.KEY);
        Assert.Equal(["gem", "coin", "boost", "heart"], heard);
    }

    [Fact]
    public void A_timed_boost_runs_on_from_its_end_while_it_runs_and_from_now_afterwards()
    {
        void Add() => _purse.AddBoostInfi(REWARD_TYPE.ROCKET_INFI, "", "", TYPE_ECONOMY.EARN, 3600, false);

        Add();
        // The second hour is added to the end of the first: noon, 13:00, 14:00.
        Add();
        Assert.Equal("2026/03/01 14:00:00", _purse.GetBoostInfi(REWARD_TYPE.ROCKET_INFI));
        // At 17:00 the end at 14:00 is past, so the new hour counts from now and ends at 18:00.
        _now = _now.AddHours(5);
        Add();
        Assert.Equal("2026/03/01 18:00:00", _purse.GetBoostInfi(REWARD_TYPE.ROCKET_INFI));
        Assert.Equal("", _purse.GetBoostInfi(REWARD_TYPE.NOADS_INF));

        // An end that nobody can read counts as none.
        _purse.SetString("Boost_Rocket_Infi", "soon");
        // Again 17:00 plus one hour. Had the earlier end of 18:00 still counted, this would give
        // 19:00.
        Add();
        Assert.Equal("2026/03/01 18:00:00", _purse.GetBoostInfi(REWARD_TYPE.ROCKET_INFI));
    }
}
