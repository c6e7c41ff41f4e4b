/*
 * Checks the upgrade screen as a player uses it: buying, the hint at what is best, tabs, free
 * ranks, offers for watching ads and the details of an item. Most tests call Open, which sets the
 * coins and taps Play on the map, then get a card with Find and buy with Tap. Results are read
 * from ranks and coins as well as from what the screen shows. Time has to be run between taps, as
 * the screen ignores a click that follows too soon and its list glides.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Upgrades;

public sealed class UpgradeScreenTests
{
    /// <summary>
    /// Looked up at each use, so that it follows when another hospital brings its own table.
    /// </summary>
    private static UpgradeData Table => GameConfigManager.Instance.upgradeData;

    private static UpgradeController Screen => UpgradeController.Instance!;

    [Fact]
    public void What_is_best_is_bought_with_a_tap_and_the_next_best_is_shown()
    {
        using var map = Open(level: 8, coins: 400);
        var best = Screen.currentHighlyRecommededItem!;
        Assert.Equal(Table.Nurse[0], best.data);

        // The first tap costs 370 of the 400 coins. The second finds 30 left and must buy nothing.
        Tap(map, best);
        Tap(map, best);

        Assert.Equal((2, 30), (UpgradeValues.RankOf(Table.Nurse[0]), MapFixture.Progress.CurrentCoin));
        Assert.Equal(3, GameData.GetNumTray());
        Assert.Equal(Table.Device[0], Screen.currentHighlyRecommededItem!.data);
    }

    [Fact]
    public void Hand_and_light_take_turns_on_the_card_of_what_is_best()
    {
        using var map = Open(level: 8, coins: 400);
        var tray = Screen.currentHighlyRecommededItem!;
        map.Game.Run(6);
        var seen = new HashSet<(bool Hand, bool Light)>();
        // Samples 7 seconds in steps of half a second. The set keeps each pair once, so both lit
        // or neither lit at a sampled moment would add a third pair and fail.
        for (var i = 0; i < 14; i++, map.Game.Run(0.5))
        {
            seen.Add((tray.objHand.Active, IsLit(tray)));
        }
        Assert.Equal([(false, true), (true, false)], seen.Order());

        // Reports an upgrade without paying for it, which is enough to make another card the best
        // one.
        tray.OnUpgradeSuccessful(0);
        map.Game.Run(4);
        Assert.False(IsLit(tray));
        Assert.True(IsLit(Screen.currentHighlyRecommededItem!));

        static bool IsLit(UpgradeItemBase item) => item.Object.Get<LightUI>()!.isActive;
    }

    [Fact]
    public void Tabs_follow_the_list_also_if_the_screen_was_closed_right_after_a_tap_on_one()
    {
        using var map = Open(level: 8, coins: 400);
        map.Game.Tap("Upgrade/Tab_patience");
        // No time passes after the tap, so the screen closes before the list can have moved.
        Screen.OnClickBtnClose();
        map.Game.Run(1);
        map.Game.Tap("Play");
        map.Game.Run(1);
        Assert.False(Screen.IsclickTab);
    }

    [Fact]
    public void A_double_click_buys_one_rank()
    {
        using var map = Open(level: 8, coins: 5000);
        var tray = Find(Table.Nurse[0]);
        map.Game.TapAt(map.Game.World.Camera.ToWindow(tray.btnUpgrade.Position));
        // After 0.6 seconds a click still counts as part of a double click. The later one comes
        // 0.8 seconds after that and buys. There are plenty of coins, so only the timing can stop
        // a purchase.
        map.Game.Run(0.6);
        Tap(map, tray);
        Assert.Equal(2, UpgradeValues.RankOf(Table.Nurse[0]));
        Tap(map, tray);
        Assert.Equal(3, UpgradeValues.RankOf(Table.Nurse[0]));
    }

    [Fact]
    public void In_a_window_that_becomes_narrower_all_of_it_is_still_seen()
    {
        using var map = Open(level: 8, coins: 400);
        map.Game.World.Resize(1200, 900);
        map.Game.Run(0.1);
        // The middle of the button's right edge, taken from its own coordinates into those of the
        // world.
        var end = Vector2.Transform(new(Screen.btnPlay.Size.X / 2, 0), Screen.btnPlay.Matrix);
        // Inside the window of 1200, yet still near its right side.
        Assert.InRange(map.Game.World.Camera.ToWindow(end).X, 1000, 1200);
    }

    [Fact]
    public void Opened_for_the_first_time_the_list_already_goes_to_what_is_best()
    {
        // Both fixtures share this store, so the second game begins with the purchase made in the
        // first but with a screen that has never been open.
        var progress = new PreferenceStore();
        using (var before = new MapFixture(level: 6, progress))
        {
            MapFixture.Progress.AddCoin(5000, false);
            before.Game.Tap("Play");
            before.Game.Run(1);
            Tap(before, Screen.currentHighlyRecommededItem!);
        }
        using var map = new MapFixture(level: 6, progress);
        map.Game.Run(MapFixture.Curtain);
        map.Game.Tap("Play");
        map.Game.Run(2);
        Assert.Equal(Table.Device[0], Screen.currentHighlyRecommededItem!.data);
        // The position runs from 0 to 1. Strictly in between means that the list has left its
        // start without rushing to its end.
        Assert.InRange(Screen.scrollRect.HorizontalPosition, 0.1f, 0.9f);
        var (ward, team) = (Screen.TabOf(TabUpgradeWantShow.Devices), Screen.TabOf(TabUpgradeWantShow.Staff));
        // The tab of the open group is the taller one, so the tabs have followed the list too.
        Assert.True(ward.Size.Y > team.Size.Y);
    }

    [Fact]
    public void Prices_show_whether_they_can_be_paid_now()
    {
        using var map = Open(level: 8, coins: 400);
        var (tray, beds) = (Find(Table.Nurse[0]), Find(Table.Device[0]));
        Assert.NotEqual(ButtonColour.Off, beds.btnUpgrade.Colour);
        Tap(map, tray);
        // The beds could be paid for with 400 coins but not with the 30 that remain, and their
        // button has to know without being touched.
        Assert.Equal(ButtonColour.Off, beds.btnUpgrade.Colour);
        // No time is run after this: the buttons must change as soon as the coins arrive.
        DataManager.Instance.AddWorldmapCoin(1, 1000, "", "", TYPE_ECONOMY.EARN, true);
        Assert.NotEqual(ButtonColour.Off, beds.btnUpgrade.Colour);
    }

    [Fact]
    public void Each_hospital_offers_its_own_upgrades_and_doctors()
    {
        using var map = new MapFixture(level: 102, isRevealed: true, hospital: 3);
        // Goes away to hospital 2 and back to 3, so that the list below has to come from the table
        // loaded last.
        foreach (var hospital in (int[])[2, 3])
        {
            UIController.Instance.OpenMapAnew(hospital);
            map.Game.Run(2 * MapFixture.Curtain);
            Assert.False(MapFixture.IsOpen("Map/UIChooseDoctor"));
        }
        map.Game.Tap("Play");
        map.Game.Run(1);
        // Compares the order as well: the cards stand group by group, as listed here.
        Assert.Equal([.. Table.Nurse, .. Table.Doctor, .. Table.AutoDevice, .. Table.Device, .. Table.Revenue, .. Table.Patience], Screen.m_ItemUpgrade.allItem.Select(static item => item.data));
    }

    [Fact]
    public void Machines_cost_gems_and_what_is_locked_cannot_be_bought()
    {
        using var map = Open(level: 15, coins: 5000);
        DataManager.GetDataModel().currency.CurrentGem = 130;
        var (robot, stove) = (Find(Table.AutoDevice[0]), Find(Table.AutoDevice[1]));
        // Calls the handlers directly, so the refusal has to come from them and not from a button
        // that cannot be clicked.
        robot.OnClickBtnUpgrade();
        stove.OnClickBtnUpgrade();
        // The robot takes 120 of the 130 gems, and the stove stays at 0.
        Assert.Equal((10, 1f, 0f), (DataManager.GetDataModel().currency.CurrentGem, GameData.GetDeviceAuto(1, 0), GameData.GetDeviceAuto(2, 0)));
        Assert.True(robot.maxedRank);
    }

    /// <summary>
    /// At level 6 the rank comes without coins. At level 8 it costs 140: with none the doctor stays
    /// at rank 1, with exactly 140 he rises and nothing is left.
    /// </summary>
    [Theory]
    [InlineData(6, 0, 2)]
    [InlineData(8, 0, 1)]
    [InlineData(8, 140, 2)]
    public void The_first_rank_of_the_first_doctor_is_free_at_one_level(int level, int coins, int rank)
    {
        using var map = Open(level, coins);
        Find(Table.Doctor[0]).OnClickBtnUpgrade();
        Assert.Equal((rank, 0), (UpgradeValues.RankOf(Table.Doctor[0]), MapFixture.Progress.CurrentCoin));
    }

    [Fact]
    public void Whoever_leaves_a_free_rank_behind_is_told_of_it_again_until_he_takes_it()
    {
        using var map = new MapFixture(level: 6);
        ConnectDB.LoadTutorial();
        // Players in tests count as knowing the lessons, so this one is marked as not yet seen.
        TutorialManage.SetTutorial("Upgrade-2", 0);
        map.Game.Run(MapFixture.Curtain);
        // The first visit ends with Back and the rank untaken. The second has to show the same
        // hint and stays open for the rest of the test.
        for (var visit = 0; visit < 2; visit++)
        {
            map.Game.Tap("Play");
            map.Game.Run(1.5);
            Assert.Equal(Find(Table.Doctor[0]).btnUpgrade, Assert.Single(TutorialManage.Instance!.tutorialTarget.Shown));
            // Only one hand may point at a time, so the one on the best card waits while the
            // lesson has its own.
            Assert.False(Screen.currentHighlyRecommededItem!.objHand.Active);
            if (visit == 0)
            {
                map.Game.Press(Key.Back);
                map.Game.Run(1);
                Assert.Empty(UIController.Instance.OpenPopups);
            }
        }

        // The note lies over a price now. Who taps it buys nothing.
        MapFixture.Progress.CurrentCoin = 1000;
        // Back at its start, the list has a price under the note, and the 1000 coins would pay for
        // it if the tap went through.
        Screen.scrollRect.HorizontalPosition = 0;
        map.Game.Run(0.1);
        var note = (Box)TutorialManage.Instance!.tutorialConversation.objBubbleDeco.Find("Paper")!;
        // A point near a corner of the paper, 30 units from one side and 15 from the other.
        map.Game.TapAt(map.Game.World.Camera.ToWindow(Vector2.Transform(new(30 - note.Size.X / 2, note.Size.Y / 2 - 15), note.Matrix)));
        Assert.Equal(1000, MapFixture.Progress.CurrentCoin);

        Tap(map, Find(Table.Doctor[0]));
        // Taking the rank is what ends the lesson.
        Assert.Equal((2, false), (UpgradeValues.RankOf(Table.Doctor[0]), TutorialManage.Instance!.hasTutorial));
        Assert.False(Screen.currentHighlyRecommededItem!.objHand.Active);

        // Now it points at what is best.
        map.Game.Run(2);
        Assert.True(Screen.currentHighlyRecommededItem!.objHand.Active);
    }

    [Fact]
    public void Whoever_trains_his_doctor_on_buys_no_bed_that_glides_under_his_hand()
    {
        using var map = new MapFixture(level: 6);
        ConnectDB.LoadTutorial();
        TutorialManage.SetTutorial("Upgrade-2", 0);
        // With the tray already bought, the beds are next best, so the list will glide to them
        // once the doctor is trained.
        UpgradeValues.Raise(Table.Nurse[0]);
        MapFixture.Progress.CurrentCoin = 1000;
        map.Game.Run(MapFixture.Curtain);
        map.Game.Tap("Play");
        map.Game.Run(1.5);
        // Kept as a place in the window. All three taps go there, whatever card has moved under it
        // by then.
        var hand = map.Game.World.Camera.ToWindow(Find(Table.Doctor[0]).btnUpgrade.Position);
        map.Game.TapAt(hand);
        map.Game.Run(1.6);
        map.Game.TapAt(hand);
        // 1.6 seconds after the training the tap is still taken as meant for the doctor: no coin
        // is spent.
        Assert.Equal((2, 1000), (UpgradeValues.RankOf(Table.Doctor[0]), MapFixture.Progress.CurrentCoin));

        // The bed's price lies there now, for whoever has seen it.
        map.Game.Run(0.5);
        // Half a second later the same place buys the bed.
        map.Game.TapAt(hand);
        Assert.Equal((2, 2), (UpgradeValues.RankOf(Table.Doctor[0]), UpgradeValues.RankOf(Table.Device[0])));
    }

    [Fact]
    public void Ads_make_what_is_best_cheaper_for_those_who_support_the_game_so()
    {
        using var map = Open(level: 12, coins: 0);
        // The offer to watch an ad depends on the kind of player, so the recommendation is worked
        // out again after this and the ad service are set.
        GameSetting._typeUser = TYPE_USER.IAA;
        Ads.Service = new LevelScreens.AdsDouble(isWatched: true);
        Screen.CheckShowRecommend(false);
        var best = Screen.currentHighlyRecommededItem!;
        // Noted before the ad, as currentPrice drops with it.
        var full = best.currentPrice;
        best.btnAds.Button.Click();
        map.Game.Run(0.5);
        // The price itself has already dropped, but its label counts down to it: after half a
        // second it is strictly between the two, after a whole second it has arrived.
        Assert.InRange(int.Parse(best.btnUpgrade.Label.Text), best.currentPrice + 1, full - 1);
        map.Game.Run(0.5);
        Assert.Equal(Words.Number(best.currentPrice), best.btnUpgrade.Label.Text);
        Assert.Equal(UpgradeItemBase.GetPriceAfterAds(full, GameConfigManager.Instance.tableConfigAdsReward.AdsUpgrade.Reward, 1), best.currentPrice);
        Assert.True(best.currentPrice < full);

        // The offer goes on to what is best then, also while the price still sinks.
        best.btnAds.Button.Click();
        map.Game.Run(0.3);
        // Comes 0.3 seconds into the count, while the label is still on its way.
        best.OnUpgradeSuccessful(0);
        Assert.Equal((false, true), (best.btnAds.Active, Screen.currentHighlyRecommededItem!.btnAds.Active));
        map.Game.Run(0.2);
        // Only 0.5 seconds have passed since the click, when the first count was still under way.
        // So the upgrade has to end the count and write the price at once.
        Assert.Equal(Words.Number(best.currentPrice), best.btnUpgrade.Label.Text);
    }

    [Fact]
    public void What_explains_the_bonuses_is_put_away_before_the_next_level()
    {
        using var map = Open(level: 20, coins: 0);
        Screen.btnInforAds.Button.Click();
        Assert.True(Screen.objInforAds.Active);
        // Closes the whole screen with the explanation still open. The next visit must show the
        // screen without it.
        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(1);
        map.Game.Tap("Play");
        map.Game.Run(1);
        Assert.Equal((true, false), (Screen.Object.Active, Screen.objInforAds.Active));
    }

    [Fact]
    public void A_click_anywhere_puts_the_explanation_of_bonuses_away_and_reaches_nothing_behind_it()
    {
        using var map = Open(level: 20, coins: 0);
        Ads.Service = new LevelScreens.AdsDouble(isWatched: true);
        ConnectDB.LoadConfigAdsUpgrade();
        // The bonuses are drawn from the configuration, so it is loaded first and the buttons are
        // refreshed after it.
        Screen.CheckShowBtnAds();
        map.Game.Run(0.1);
        // Each bonus has a single label, and the seconds are joined to their number by a space
        // that does not break.
        Assert.Equal(["+20%", "+20%", "+10\u00a0s", "+100"], UpgradeBonus.All.Select(static bonus => Screen.Object.Find(bonus.Place)!.FindAll<Label>().Single().Text));
        var bonus = UpgradeBonus.All[0];
        // Both places are measured before anything covers them, so the later taps hit what a
        // player would aim at.
        var (about, play) = (PlaceOf(Screen.btnInforAds), PlaceOf(Screen.btnPlay));
        map.Game.TapAt(about);
        map.Game.Run(0.5);
        // A second click half a second after the first must not put the explanation away again.
        map.Game.TapAt(about);
        map.Game.Run(1);
        Assert.True(Screen.objInforAds.Active);
        map.Game.TapAt(play);
        map.Game.Run(1);
        // The tap lay on Play, but it only closed the explanation: the upgrade screen is still the
        // current popup.
        Assert.Equal((false, Screen.Object), (Screen.objInforAds.Active, UIController.Instance.currentPopup));

        // Whoever has read it takes a bonus at once.
        map.Game.TapAt(about);
        map.Game.Run(1);
        map.Game.Tap(bonus.Place);
        map.Game.Run(0.5);
        Assert.True(bonus.IsOwned);

        Vector2 PlaceOf(Box button) => map.Game.World.Camera.ToWindow(button.Position);
    }

    [Fact]
    public void The_sparks_of_an_upgrade_are_as_large_as_they_were_drawn()
    {
        using var map = Open(level: 20, coins: 10_000);
        Find(Table.Nurse[0]).OnClickBtnUpgrade();
        // Looks while the sparks are still there.
        map.Game.Run(0.1);
        Assert.Equal(Vector2.One, Screen.Object.Find("Upgraded")!.LocalScale);
    }

    [Fact]
    public void A_speciality_shows_who_works_in_it()
    {
        using var map = Open(level: 8, coins: 0);
        // Specialities count from 1 but rows of the table from 0, so speciality 3 is Doctor[2].
        GameData.SetDataDoctor(3, 0);
        GameData.SetDataDoctor(3, 1);
        UIController.Instance.InitUIDetail(Table.Doctor[2]);
        Assert.Equal(2, DetailController.Instance!.objDoctors.Children.Count());
        // With doctors to show, the row of ranks stays hidden.
        Assert.False(DetailController.Instance.objRanks.Active);
    }

    [Fact]
    public void Ranks_are_called_by_their_places_or_count_from_the_first_thing_that_stands_there()
    {
        using var map = Open(level: 30, coins: 0);
        GameData.SetRankUpgrade("RankDeviceItem12", 4);
        // The text joins what is shown from left to right: the first label of each rank card, and
        // ">" for anything between them. At rank 4 the second device has its 4 on the first card
        // and empty labels on the two that follow.
        foreach (var (item, ranks) in (ReadOnlySpan<(UpgradeItemData, string)>)
            [(Table.Device[0], "2 > 3 > 4"), (Table.Device[1], "4 >  > "), (Table.Nurse[1], "1 > 2 > 3"), (Table.AutoDevice[0], "1"), (Table.Patience[0], "1 > 2"), (Table.Patience[1], "1 > 2")])
        {
            UIController.Instance.InitUIDetail(item);
            // Hidden boxes are left out, so a short row such as "1 > 2" is no longer than what the
            // player sees.
            var shown = DetailController.Instance!.objRanks.Children.OfType<Box>().Where(static each => each.Active);
            Assert.Equal(ranks, string.Join(' ', shown.Select(static each => each is RankCard ? each.FindAll<Label>().First().Text : ">")));
            UIController.Instance.ClearAllPopWindows();
            map.Game.Run(1);
        }
    }

    /// <summary>Levels ask for doctors of a rank.</summary>
    [Fact]
    public void A_doctors_card_tells_his_rank_also_when_it_is_the_highest()
    {
        using var map = Open(level: 12, coins: 5000);
        var (bones, stomach) = (Find(Table.Doctor[0]), Find(Table.Doctor[3]));
        // The fourth doctor is still locked at this level and therefore has no badge.
        Assert.Equal(("1", false), (RankOn(bones), stomach.unlocked));
        Assert.Null(RankOn(stomach));
        bones.OnClickBtnUpgrade();
        Assert.Equal("2", RankOn(bones));
        // Sets the rank behind the screen's back, so the card has to be drawn again by hand.
        GameData.SetRankUpgrade("RankDoctorItem11", bones.data.MaxRank);
        bones.OnSetUI();
        Assert.Equal(Words.Number(bones.data.MaxRank), RankOn(bones));

        // Gives null both for a card without a badge and for one whose badge is hidden, also
        // through a parent.
        static string? RankOn(UpgradeItemBase item) => item.Object.Find("Value") is { ActiveInScene: true } badge ? badge.FindAll<Label>().Single().Text : null;
    }

    [Fact]
    public void A_second_bar_of_tabs_opens_the_same_groups_and_glides_to_the_last()
    {
        using var map = Open(level: 8, coins: 0);
        var tabs = new TabRow(["1", "2", "3", "4"]);
        var groups = Screen.m_ItemUpgrade.Object.Children.OfType<Box>().ToList();
        // The last group is given twice to make more pages than there are tabs.
        var bar = new UiUpgradeGrBtn(tabs, Screen.scrollRect, [.. groups, groups[^1]]);
        Screen.Object.Add(new Box("Bar") { tabs, bar });
        // Pages 0 and 1 share tab 0, pages 2 and 3 have tabs 1 and 2, and pages 4 and 5 share tab
        // 3. The jumps back and forth show that the tab depends on the page alone.
        foreach (var (page, tab) in (ReadOnlySpan<(int, int)>)[(2, 1), (0, 0), (3, 2), (1, 0), (4, 3), (5, 3)])
        {
            bar.Scroll(page);
            Assert.Equal(tab, tabs.Open);
        }
        // The tabs change at once, but the list needs about a second to glide to its end.
        map.Game.Run(1.1);
        Assert.True(Screen.scrollRect.HorizontalPosition > 0.8f);
    }

    [Fact]
    public void A_marked_button_tells_what_the_player_wants_to_see()
    {
        using var map = Open(level: 8, coins: 0);
        object? wanted = null;
        EventDispatcher.instance.AddListener(EventName.UpgradeFocusItem, (_, thing) => wanted = thing);
        // The button and the mark sit on the same box, and the event carries that box, not the
        // button.
        var mark = new Box("Mark") { new Button(), new PreRecommendItem() };
        Screen.Object.Add(mark);
        mark.Get<Button>()!.Click();
        Assert.Equal(mark, wanted);
    }

    /// <summary>
    /// Sets the coins to exactly this number before the screen opens, so its first recommendation
    /// already reckons with them. The caller has to dispose of the map.
    /// </summary>
    private static MapFixture Open(int level, int coins)
    {
        var map = new MapFixture(level);
        MapFixture.Progress.CurrentCoin = coins;
        map.Game.Run(seconds: 1);
        map.Game.Tap("Play");
        map.Game.Run(seconds: 1);
        return map;
    }

    /// <summary>
    /// The row has to be on the screen's list. The result is not checked for null.
    /// </summary>
    private static UpgradeItemBase Find(UpgradeItemData row) => Screen.m_ItemUpgrade.Find(row)!;

    /// <summary>
    /// Aims at where the button is now, as the list may have glided. The 0.8 seconds afterwards
    /// keep the next tap from counting as a double click.
    /// </summary>
    private static void Tap(MapFixture map, UpgradeItemBase item)
    {
        map.Game.TapAt(map.Game.World.Camera.ToWindow(item.btnUpgrade.Position));
        map.Game.Run(0.8);
    }
}
