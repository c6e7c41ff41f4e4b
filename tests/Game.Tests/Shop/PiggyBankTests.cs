/*
 * Plays the piggy bank on a headless map at level 40 and checks how wins fill it, when its button
 * shows, what opening it pays and when the next one begins. The constructor puts a VillageBank
 * behind the purchases and pins the server clock to noon, so that a test passes a deadline by
 * syncing a time counted from s_noon. The bank, the purse and the player's progress are static
 * state that the tests set directly and read back. Open and Tap go through the windows as a player
 * would, and run the game for a while after each step so that windows can open and close.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class PiggyBankTests : IDisposable
{
    private const int Level = 40;

    private static readonly DateTime s_noon = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly MapFixture _map = new(level: Level, isRevealed: true);

    public PiggyBankTests()
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        // The map has shown all that is new.
        _map.Game.Run(seconds: 3);
        TimeUtils.SyncServerTime(s_noon);
    }

    private static PiggyBankData Bank => PiggyBankManager.data;

    private static int Gems => DataManager.GetDataModel().currency.CurrentGem;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void Wins_fill_it_until_it_is_full_and_it_calls_when_it_is_worth_opening()
    {
        Assert.Equal(Bank.Free, PiggyBankManager.Gem);
        PiggyBankManager.LevelWon();
        // GemCurrent still holds the amount from before the win while Gem has the new one. The
        // difference is what the count on the won screen runs through.
        Assert.Equal((Bank.Free + Bank.GemLevel1, Bank.Free, false), (PiggyBankManager.Gem, PiggyBankManager.GemCurrent, PiggyBankManager.CanAutoShowPopup()));

        // One gem below the threshold lets a single win cross it, however many gems that win
        // brings.
        PiggyBankManager.Gem = Bank.Rank1 - 1;
        PiggyBankManager.LevelWon();
        // The tuple is evaluated from left to right, so CanAutoShowPopup is really asked twice.
        // The first answer uses up the call to the player, and the second must be false.
        Assert.Equal((true, true, false), (PiggyBankManager.CanBuyPiggyBank(), PiggyBankManager.CanAutoShowPopup(), PiggyBankManager.CanAutoShowPopup()));

        PiggyBankManager.Gem = Bank.Rank2 - 1;
        PiggyBankManager.LevelWon();
        // The win would bring more than fits, so the amount stops at Rank2, and the countdown
        // starts with its full Time2 seconds.
        Assert.Equal((Bank.Rank2, Bank.Time2), (PiggyBankManager.Gem, PiggyBankManager.Time.SecondsLeft));
        TimeUtils.SyncServerTime(s_noon.AddHours(1));
        PiggyBankManager.LevelWon();
        // Another win an hour later adds no gems and does not start the countdown again: exactly
        // 3600 seconds are gone.
        Assert.Equal((Bank.Rank2, Bank.Time2 - 3600), (PiggyBankManager.Gem, PiggyBankManager.Time.SecondsLeft));
    }

    [Fact]
    public void On_the_won_screen_it_counts_beside_what_it_holds()
    {
        var bank = new ButtonPiggyBank();
        World.Place(new ScreenCanvas("Won") { bank });
        PiggyBankManager.LevelWon();
        bank.SetTextGem();
        bank.PlayCountGemAnimation();
        _map.Game.Run(seconds: 0.1);
        Assert.Contains(bank.FindAll<Label>(), static label => label.Text.EndsWith($"/{Bank.Rank2}", StringComparison.Ordinal));
    }

    [Fact]
    public void One_that_goes_before_the_player_has_ended_until_he_comes_back_for_the_next()
    {
        PiggyBankManager.Gem = Bank.Rank2 - 1;
        PiggyBankManager.LevelWon();
        UIController.Instance.InitUIPiggyBank();
        _map.Game.Run(seconds: 1);
        // The window is already open when the deadline passes, so it has to notice the end by
        // itself.
        TimeUtils.SyncServerTime(s_noon.AddSeconds(Bank.Time2 + 1));
        Assert.False(PiggyBankManager.CanShowButton());
        MapFixture.Progress.Level = Level + Bank.Level;
        Assert.True(PiggyBankManager.CanShowButton());
        _map.Game.Run(seconds: 2);
        // The next bank is due by now, but the open window still belongs to the old one and keeps
        // saying that it has ended.
        Assert.Equal((true, I18nExtension.GetTextI18n("Offer/Ended")), (PiggyBankController.Instance!.objCoutime.Active, PiggyBankController.Instance.txtTimeCountdown.Text));
    }

    [Fact]
    public void A_full_one_waits_and_the_next_comes_empty_some_levels_later()
    {
        PiggyBankManager.Gem = Bank.Rank2 - 1;
        PiggyBankManager.LevelWon();
        // The deadline is tried from both sides, one second before and one second after it.
        TimeUtils.SyncServerTime(s_noon.AddSeconds(Bank.Time2 - 1));
        Assert.True(PiggyBankManager.CanShowButton());
        TimeUtils.SyncServerTime(s_noon.AddSeconds(Bank.Time2 + 1));
        Assert.False(PiggyBankManager.CanShowButton());
        // With one level too few the button stays hidden; the next bank needs the full Bank.Level
        // levels on top of the level where the old one was filled.
        MapFixture.Progress.Level = Level + Bank.Level - 1;
        Assert.False(PiggyBankManager.CanShowButton());
        MapFixture.Progress.Level = Level + Bank.Level;
        Assert.Equal((true, 0), (PiggyBankManager.CanShowButton(), PiggyBankManager.Gem));
    }

    /// <summary>Whoever picks one of three packs leaves a mark that the piggy bank shares.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_has_won_all_levels_gets_the_next_one_at_once(bool hasPicked)
    {
        // This uses up the levels that are left, so waiting for Bank.Level more of them would
        // never end.
        MapFixture.Progress.Level += GameSetting.LevelsLeft;
        if (hasPicked)
        {
            PickOneOfferManager.SaveData(1);
        }
        for (var broken = 1; broken <= 3; broken++)
        {
            PiggyBankManager.Gem = Bank.Rank1;
            // Bought is what runs once a payment has gone through. Calling it directly breaks the
            // bank without any window or money.
            PiggyBankManager.Sell(TYPE_POPUP.CLICK_OPEN).Bought!();
            Assert.Equal((true, 0), (PiggyBankManager.CanShowButton(), PiggyBankManager.Gem));
        }
    }

    [Fact]
    public void Play_money_opens_it_and_the_next_one_keeps_its_gems()
    {
        DataManager.GetDataModel().common.SetInt("PlayMoney", 500);
        PiggyBankManager.Gem = Bank.Rank2 - 1;
        PiggyBankManager.LevelWon();
        var before = Gems;
        Open();
        Tap("BuyPiggyBank");
        // Four seconds leave time for the bank to close and for the reward window to open after
        // it.
        Tap("Pay/Buy", seconds: 4);
        Assert.Equal((before + Bank.Rank2, 0, false), (Gems, PiggyBankManager.Gem, PiggyBankManager.CanShowButton()));
        Assert.Equal((false, true), (MapFixture.IsOpen("Map/UIPiggyBank"), MapFixture.IsOpen("Map/UIIAPReward")));

        // What is in the next one does not go when the time of the old one is over.
        MapFixture.Progress.Level += Bank.Level;
        PiggyBankManager.LevelWon();
        Assert.Equal(Bank.GemLevel1, PiggyBankManager.Gem);
        // This is the deadline of the bank that was sold. It must not empty the one that has begun
        // since.
        TimeUtils.SyncServerTime(s_noon.AddSeconds(Bank.Time2 + 1));
        Assert.Equal((true, Bank.GemLevel1), (PiggyBankManager.CanShowButton(), PiggyBankManager.Gem));
    }

    [Fact]
    public void Too_few_gems_or_a_no_change_nothing()
    {
        // The bank holds only its free gems here, which is below Rank1, so the buy button explains
        // instead of asking for money.
        Open();
        Tap("BuyPiggyBank");
        Assert.True(MapFixture.IsOpen("Map/UIPiggyBankInfo"));
        Tap("Common/OK");

        // The assignment is also the value of the second element, so inside equals Rank1.
        var (before, inside) = (Gems, PiggyBankManager.Gem = Bank.Rank1);
        Tap("BuyPiggyBank");
        Tap("Pay/No_thanks");
        Assert.Equal((before, inside, true), (Gems, PiggyBankManager.Gem, MapFixture.IsOpen("Map/UIPiggyBank")));
    }

    /// <summary>It costs the same later, so what waiting brings and takes is said beside the price.</summary>
    [Theory]
    [InlineData(-1, "Content1", 60)]
    [InlineData(0, "Content2", 40)]
    [InlineData(33, "Content2", 7)]
    [InlineData(40, "Content4", 0)]
    public void It_says_what_waiting_brings(int more, string term, int number)
    {
        // In the Content2 rows, more and number add up to 40: with 0 more, 40 are still to come,
        // and with 33 more only 7.
        PiggyBankManager.Gem = Bank.Rank1 + more;
        // Gems set by hand have had no win that would start the countdown of a full bank.
        if (PiggyBankManager.Gem == Bank.Rank2)
        {
            PiggyBankManager.Time.Start(Bank.Time2);
        }
        Open();
        var words = I18nExtension.GetTextI18n("PiggyBank/" + term, I18nExtension.Number(number));
        Assert.Contains(PiggyBankController.Instance!.Object.FindAll<Label>(), label => label.Text.EndsWith(words, StringComparison.Ordinal));
    }

    [Fact]
    public void Enough_ads_open_it_for_a_share()
    {
        var rules = GameConfigManager.Instance.tableConfigAdsReward.AdsPiggy;
        GameSetting._typeUser = TYPE_USER.IAA;
        Ads.Service = new AdsDouble(isWatched: true);
        PiggyBankManager.Gem = Bank.Rank1 + 1;
        var before = Gems;
        Open();
        for (var watched = 0; watched < rules.Goal; watched++)
        {
            // Asked before each ad, so that only the last one may pay.
            Assert.Equal(before, Gems);
            Tap("WatchPiggyBank");
        }
        _map.Game.Run(seconds: 3);
        // The product is divided last and rounded down. With 101 gems and a reward of 50 it gives
        // 5050 / 100 = 50; dividing 50 by 100 first would give 0.
        Assert.Equal((before + (Bank.Rank1 + 1) * rules.Reward / 100, 0), (Gems, PiggyBankManager.Gem));
        Assert.True(MapFixture.IsOpen("Map/UIIAPReward"));
    }

    private void Open()
    {
        MapFeatures.Get("PiggyBank").Open(typeShow: TYPE_POPUP.CLICK_OPEN);
        _map.Game.Run(seconds: 1);
    }

    private void Tap(string name, double seconds = 1)
    {
        _map.Game.Tap(name);
        _map.Game.Run(seconds);
    }
}
