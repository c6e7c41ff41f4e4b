/*
 * Plays the fashion week by tapping named buttons and looking at which screens are open.
 * FashionWeekFixture.Tap runs the game for 1.5 seconds after each button, and the longer waits let
 * rewards and screens finish before the next tap. A tap on something that is not within reach
 * throws InvalidOperationException, which the tests use as proof that a button is gone or covered.
 * Tests about the end of the week give its length in seconds as a fraction of a day, so the waits
 * must add up to a moment on the right side of it.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.SeasonPass;

namespace Lumaren.Game.Tests.Fashion;

/// <summary>The fashion week as the player taps through it.</summary>
public sealed class FashionWeekScreenTests
{
    private static DataFashionWeek Week => FashionWeekFixture.Week;

    /// <summary>
    /// The empty string stands for the screen with the gifts, "IAP" for the packs and "IAPEmerald"
    /// for the emeralds.
    /// </summary>
    private static bool IsOpen(string screen) => MapFixture.IsOpen("Map/UIFashionWeek" + screen);

    [Fact]
    public void Newcomers_read_two_pages_and_what_it_is_about_before_they_see_the_gifts()
    {
        using var week = new FashionWeekFixture(isKnown: false);
        week.Tap("EventFashionWeek", "Pages", "Pages");
        // Both pages are turned, which marks the rules as read, but the introduction counts only
        // after GoOn.
        Assert.Equal((1, 0), (Week.HowToPlayFashionweek, Week.IntroFashionweek));
        Assert.Throws<InvalidOperationException>(() => week.Game.Tap("Tier1"));
        week.Tap("GoOn");
        Assert.Equal((1, true), (Week.IntroFashionweek, IsOpen("")));
        // At rank 0 the first gift is out of reach, so tapping it hands over nothing, and GoOn
        // closes the screen.
        week.Tap("Tier1", "GoOn");
        Assert.False(IsOpen(""));
    }

    [Fact]
    public void Every_third_gift_leads_to_the_packs_and_every_fifth_to_emeralds()
    {
        using var week = new FashionWeekFixture(rank: 5);
        week.Tap("EventFashionWeek");
        // Each round claims one gift, notes which screen followed, then clears everything and
        // opens the gifts again, so that an offer from one round does not cover the next gift.
        // ToList makes the taps happen here, because Select alone would put them off.
        var opened = Enumerable.Range(1, 5).Select(level =>
        {
            week.Tap("Tier" + level, "Common/Claim");
            week.Game.Run(seconds: 3);
            var shown = IsOpen("IAP") ? "packs" : IsOpen("IAPEmerald") ? "emeralds" : "gifts";
            UIController.Instance.ClearAllPopWindows();
            UIController.Instance.InitUIFashionWeek();
            week.Game.Run(seconds: 2);
            return shown;
        }).ToList();
        Assert.Equal(["gifts", "gifts", "packs", "gifts", "emeralds"], opened);
        // Rank 5 reached five gifts and all of them have been claimed, so none waits.
        Assert.False(DataFashionWeek.CanClaimReward());
    }

    [Fact]
    public void Packs_are_sold_one_after_the_other_and_the_third_is_given_once()
    {
        using var week = new FashionWeekFixture(rank: 3);
        SeasonFixture.Fill(50);
        // The second pack is tapped before the first one is bought. That only brings up a bubble,
        // and no payment starts.
        week.Tap("FashionWeekIAP", "lumaren.fashion2");
        // Whatever waits says for what.
        Assert.True(UIController.Instance.showingBubbleReward);
        week.Tap("lumaren.fashion1", "Pay/Buy");
        week.Game.Run(seconds: 3);
        week.Tap("Common/Claim");
        Assert.Equal(1, Week.SetFashionweekIAP);
        week.Game.Run(seconds: 3);
        // The free pack is tapped too early here, with only one pack bought, so the tap must not
        // use it up. The second pack is the one that is sold.
        week.Tap("FashionWeekIAP", "FreePack", "lumaren.fashion2", "Pay/Buy");
        week.Game.Run(seconds: 3);
        week.Tap("Common/Claim");
        week.Game.Run(seconds: 3);
        // It shows itself again: the free one waits.
        var before = FashionWeekFixture.Player.currency.CurrentGem;
        week.Tap("FreePack");
        week.Game.Run(seconds: 3);
        week.Tap("Common/Claim");
        // The free pack brings 20 gems and moves the count from 2 to 3.
        Assert.Equal((3, before + 20), (Week.SetFashionweekIAP, FashionWeekFixture.Player.currency.CurrentGem));
        week.Game.Run(seconds: 3);
        // With the count at 3 another tap on the free pack must leave the gems as they are.
        week.Tap("FashionWeekIAP", "FreePack");
        Assert.Equal(before + 20, FashionWeekFixture.Player.currency.CurrentGem);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Emeralds_that_are_bought_lead_on_at_once(bool opensByItself)
    {
        using var week = new FashionWeekFixture(rank: 2);
        SeasonFixture.Fill(10);
        if (opensByItself)
        {
            // Opened by itself, this screen has no gift screen beneath it. Buying must lead to the
            // gifts all the same, just as when the player came from there.
            UIController.Instance.InitUIFashionWeekIAPEmerald(TYPE_POPUP.AUTO_SHOW);
            week.Game.Run(seconds: 1.5);
        }
        else
        {
            week.Tap("EventFashionWeek", "FashionWeek/Emeralds");
        }
        week.Tap("lumaren.emerald1", "Pay/Buy");
        week.Game.Run(seconds: 2);
        Assert.True(IsOpen(""));
        // The pack brings 16 emeralds. The third gift takes its points from them at once, which
        // lifts rank 2 to 3 and leaves the rest.
        Assert.Equal((3, 16 - DataFashionWeek.Tiers[2].Point), (Week.EmeraldRank, Week.CollectEmerald));
    }

    [Fact]
    public void When_it_ends_its_screen_closes_and_whoever_waits_goes_on()
    {
        // Ten seconds written as days. The fixture uses up half a second, so the first look comes
        // after 2.5 seconds and the second after 14.5.
        using var week = new FashionWeekFixture(days: 10 / 86400.0);
        var isOver = false;
        UIController.Instance.InitUIFashionWeek(() => isOver = true);
        week.Game.Run(seconds: 2);
        Assert.False(isOver);
        week.Game.Run(seconds: 12);
        Assert.Equal((true, false), (isOver, IsOpen("")));
        // No gift was reached, so the button leaves the map together with the week.
        Assert.Throws<InvalidOperationException>(() => week.Game.Tap("EventFashionWeek"));
    }

    [Fact]
    public void Gifts_that_are_reached_can_be_taken_past_its_end_and_nothing_is_sold_there()
    {
        using var week = new FashionWeekFixture(rank: 3, days: 10 / 86400.0);
        var isOver = false;
        UIController.Instance.InitUIFashionWeek(() => isOver = true);
        week.Game.Run(seconds: 14);
        // The screen stays open for the three gifts that wait, but its way to the emeralds is
        // gone.
        Assert.Throws<InvalidOperationException>(() => week.Game.Tap("FashionWeek/Emeralds"));
        for (var level = 1; level <= 3; level++)
        {
            // The caller has to wait until the last gift is taken: closing after the first or
            // second would fail here.
            Assert.False(isOver);
            week.Tap("Tier" + level, "Common/Claim");
            week.Game.Run(seconds: 3);
        }
        Assert.Equal((true, true), (isOver, UIController.Instance.IsNoActivePopup()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_was_elsewhere_at_its_end_finds_his_gifts_on_the_map_until_another_week_begins(bool isTaken)
    {
        using var week = new FashionWeekFixture(rank: 1, days: 5 / 86400.0);
        week.Game.Run(seconds: 8);
        // Three seconds past the end the button is still there because a gift waits. Its first
        // label with any text says so in place of the time left.
        Assert.Equal((true, "Ended"), (MapFixture.Buttons.ButtonOf("EventFashionWeek").HasNews, MapFixture.Buttons.ButtonOf("EventFashionWeek").FindAll<Label>().First(static label => label.Text.Length > 0).Text));
        if (isTaken)
        {
            week.Tap("EventFashionWeek", "Tier1", "Common/Claim");
            week.Game.Run(seconds: 3);
            Assert.True(UIController.Instance.IsNoActivePopup());
        }
        else
        {
            // The new week is over already and has no gifts reached, so nothing keeps the button,
            // although the gift of month 2 was never taken.
            FashionWeekFixture.Begin(month: 3, days: -1);
            MapFixture.Buttons.ShowFeatures();
            week.Game.Run(seconds: 1);
        }
        Assert.Throws<InvalidOperationException>(() => week.Game.Tap("EventFashionWeek"));
    }

    [Theory]
    [InlineData("IAP", "lumaren.fashion1")]
    [InlineData("IAPEmerald", "lumaren.emerald1")]
    public void Nobody_pays_for_a_week_that_has_just_ended(string screen, string price)
    {
        using var week = new FashionWeekFixture(days: 10 / 86400.0);
        SeasonFixture.Fill(50);
        UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/UIFashionWeek" + screen);
        week.Game.Run(seconds: 1);
        // About three of the ten seconds are gone once the pay card is open, so the week ends
        // while the player is still looking at it.
        week.Tap(price);
        Assert.True(MapFixture.IsOpen("Map/UIPayCard"));
        week.Game.Run(seconds: 10);
        // The end closes the pay card as well as the offer beneath it, so no payment can follow.
        Assert.Equal((false, false), (MapFixture.IsOpen("Map/UIPayCard"), IsOpen(screen)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Before_the_week_begins_its_clothes_are_a_surprise_to_all_but_their_owners(bool isOwned)
    {
        // The date moves on with the game's clock from noon on 2 June, which is before the tenth,
        // when the weeks begin.
        using var game = HeadlessGame.Start(date: static () => new DateTimeOffset(2026, 6, 2, 12, 0, 0, TimeSpan.Zero).AddSeconds(Clock.RealTime));
        MapFixture.Progress.Level = 60;
        if (isOwned)
        {
            // Item 15 of type 1, which is the hair of the June outfit.
            FashionWeekFixture.Player.fashion.AddFashion(15, 1);
        }
        UIController.Instance.InitUIFashion();
        game.Run(seconds: 1);
        // An owner sees the cell even before the week, while for everybody else it stays switched
        // off.
        Assert.Equal(isOwned, FashionController.Instance!.CellsOf(FashionKind.Hair)[15].Active);
    }

    [Fact]
    public void The_wardrobe_leads_to_the_week_only_as_long_as_it_runs()
    {
        using var game = HeadlessGame.Start(date: static () => new DateTimeOffset(2026, 6, 12, 12, 0, 0, TimeSpan.Zero).AddSeconds(Clock.RealTime));
        MapFixture.Progress.Level = 60;
        FashionWeekFixture.Begin(month: 6, days: 6 / 86400.0);
        UIController.Instance.InitUIFashion();
        game.Run(seconds: 1);
        // PlaceOf throws when there is no such button, so the call itself is the check.
        game.PlaceOf("Go1-15");
        game.Run(seconds: 6);
        // Seven seconds have passed and the week lasted six. The wardrobe stays open all the
        // while, so it has to exchange the button by itself.
        Assert.Throws<InvalidOperationException>(() => game.PlaceOf("Go1-15"));
        game.PlaceOf("Buy1-15");
    }
}
