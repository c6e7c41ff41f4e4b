/*
 * Checks how stars buy decorations for a village: the offer, the payment, the announcement of new
 * ones, the smiles they give and the tables behind them. Each test starts its own MapFixture with
 * a level and a number of stars, lets game time pass, taps by name and then compares the stored
 * values with what stands in the village. Purchases are booked at once and shown later, so many
 * tests look both right after a tap and after the animation. DecorateController.Instance is the
 * village on show, while Store reads the first hospital only.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Decorating;

public sealed class DecoratingTests
{
    private const string Offer = "Map/UISelectDecor";

    private static DataHospital Store => DataManager.Instance.GetDataHospital(1);

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    [Fact]
    public void A_new_player_decorates_the_village_and_collects_its_first_smile()
    {
        using var map = new MapFixture(stars: 1);
        map.Game.Run(MapFixture.Curtain);
        Assert.True(MapFixture.IsOpen(Offer));
        // What lay there before is hidden during the offer, so that the new decoration can be seen
        // in its place.
        Assert.False(IsSeen("old-01"));

        // Wherever the camera goes, the star that pays waits where its price was seen.
        var (camera, star) = (map.Game.World.Camera, SelectOptionController.Instance!.btnChange.Icon!);
        // Taken before the purchase and in window coordinates, because the camera moves afterwards
        // and a place in the world would say nothing about what the player sees.
        var price = camera.ToWindow(star.Position);
        map.Game.Tap("Buy");
        // Star, total and decoration are booked with the tap. Ending the game during the animation
        // loses nothing.
        Assert.Equal((0, 1, true), (MapFixture.Progress.TotalCard, Store.TotalStars, DecorateManager.IsBought(1)));
        map.Game.Run(0.6);
        Assert.InRange(Vector2.Distance(price, camera.ToWindow(star.Position)), 0, 2);
        map.Game.Run(8);
        // The overlay must be off at the end, or the map would take no more taps.
        Assert.False(MapFixture.IsOpen(Offer) || IsSeen("old-01") || UIController.Instance.imgOverlay.Active);

        // Until it has arrived, it would still hang there after another start.
        map.Game.Tap("Smile");
        Assert.Equal((0, ""), (Purse.TotalSmiles, Purse.TimeCollectSmiles));
        map.Game.Run(2);
        // One smile has reached the purse, and none is left hanging in the village.
        Assert.Equal((1, 0), (Purse.TotalSmiles, DecorateController.Instance!.lstSmile.Count()));
    }

    [Fact]
    public void Whoever_does_not_want_a_decoration_keeps_his_star_and_what_lay_there()
    {
        using var map = new MapFixture(stars: 1);
        map.Game.Run(MapFixture.Curtain);
        map.Game.Press(Key.Back);
        map.Game.Run(1);
        Assert.False(MapFixture.IsOpen(Offer));
        Assert.True(IsSeen("old-01"));
        // The star is still there, nothing counts as spent, and the decoration that was only shown
        // has been removed again.
        Assert.Equal((1, 0, 0), (MapFixture.Progress.TotalCard, Store.TotalStars, DecorateController.Instance!.lstItemDeco.Count));
    }

    [Fact]
    public void What_the_stars_do_not_pay_for_is_announced_once_and_cannot_be_bought()
    {
        using var map = new MapFixture(level: 4, stars: 0);
        map.Game.Run(MapFixture.Curtain);
        Assert.False(MapFixture.IsOpen(Offer));
        // The announcement is stored as shown although no star could pay for an offer, which keeps
        // it from coming back at the next visit.
        Assert.True(DataManager.Instance.CheckShowItemDeoco(1, 16));

        var row = ConnectDB.dictDecorate[16];
        // Buy itself refuses when stars are missing, so the rule holds without the window too.
        Assert.False(DecorateManager.Buy(row));
        map.Game.Tap("Map/Decorate");
        map.Game.Run(1);
        map.Game.Tap("Decorate16");
        Assert.True(MapFixture.IsOpen("Map/UINeedMoreCard"));
        // Checked after both attempts, the direct call and the tap in the list: neither has taken
        // a star or raised the total.
        Assert.Equal((0, 0), (MapFixture.Progress.TotalCard, Store.TotalStars));

        map.Game.Run(1);
        map.Game.Tap("Common/Play");
        map.Game.Run(MapFixture.Curtain);
        // The window leads to the next level, and the list below it must not stay open.
        Assert.Equal((false, StateGame.GAMEPLAY), (MapFixture.IsOpen("Map/UIAchievement"), GameSetting.STATE_GAME));
    }

    [Fact]
    public void What_is_new_is_announced_also_after_it_was_offered()
    {
        using var map = new MapFixture(level: 4, stars: 9);
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(16, SelectOptionController.Instance!.IDItem);
        map.Game.Tap("Buy");
        // Short steps catch the announcement soon after it appears. How long the purchase takes
        // before that does not matter.
        while (!World.Find<NewItem>().Exists())
        {
            map.Game.Run(0.1);
        }
        map.Game.Run(1);
        // It hangs in the window, above the button into which it drops, and then the map answers.
        var (button, thing) = (map.Game.PlaceOf("Map/Decorate"), map.Game.World.Camera.ToWindow(World.Find<NewItem>()!.Object.Find("Thing")!.Position));
        Assert.Equal(button.X, thing.X, tolerance: 2);
        // It lies within the window and at least 50 above the button, so there is still a way to
        // fall.
        Assert.InRange(thing.Y, 0, button.Y - 50);
        map.Game.Run(1.2);
        Assert.False(World.Find<NewItem>().Exists() || UIController.Instance.imgOverlay.Active);
        // Only the decoration that was announced is marked as shown; number 23 still has its turn.
        Assert.Equal((true, false), (DataManager.Instance.CheckShowItemDeoco(1, 16), DataManager.Instance.CheckShowItemDeoco(1, 23)));
    }

    [Fact]
    public void After_the_last_level_one_decoration_leads_to_the_next_as_long_as_there_are_stars()
    {
        using var map = new MapFixture(level: 45, isRevealed: true, stars: 2);
        map.Game.Run(MapFixture.Curtain);
        for (var id = 1; id <= 2; id++)
        {
            // The offer is opened by hand, as at the last level no further level would bring it.
            DecorateController.Instance!.InitDecor(id);
            map.Game.Run(1);
            map.Game.Tap("Buy");
            map.Game.Run(8);
            // After the first purchase a star is left and the list opens to lead on. After the
            // second there is none, and the list stays closed.
            Assert.Equal(id == 1, MapFixture.IsOpen("Map/UIAchievement"));
            // The second round has to start from a bare map, whether or not the list has opened.
            UIController.Instance.CloseCurrentPopup();
            map.Game.Run(1);
        }
    }

    [Fact]
    public void The_first_star_flies_to_its_counter_and_is_gone()
    {
        using var map = new MapFixture(lesson: new()
        {
            Level = 1,
            TypeShow = 3,
            KeySaveTut = "FirstStar",
            ListTutorial = [new() { TypeClick = 1, showStar = true }],
        });
        map.Game.Run(MapFixture.Curtain);
        var star = TutorialManage.Instance!.objStar;
        Assert.True(star.Active);

        // Meanwhile the camera goes to what the star can buy.
        map.Game.TapAt(new(700, 40));
        // The counter is fixed to the window, so the moving camera shifts its place in the world
        // while the star is under way. A target taken once at the start would be missed.
        CameraController.Instance!.ZoomInCam(new Vector2(-4, 0));
        // Stays this large if the star vanishes before it has been measured, and then the range
        // check fails.
        var away = float.MaxValue;
        // Goes on frame by frame and measures before each frame, so the last value is the distance
        // just before the star was hidden.
        for (; star.Active; map.Game.Run(1 / 60.0))
        {
            away = Vector2.Distance(star.Position, TopbarMapController.Instance!.groupCard.Icon.Position);
        }
        Assert.InRange(away, 0, 0.1);
        // One start: the sound must not begin again with each frame of the flight.
        Assert.Equal(1, Sounds.Find("Sound_Fly_Star")!.Starts);
    }

    [Fact]
    public void A_lesson_leads_through_the_first_decoration_and_the_first_smile()
    {
        using var map = new MapFixture(stars: 1, lesson: new()
        {
            Level = 1,
            TypeShow = 3,
            KeySaveTut = "Decorate",
            ListTutorial = [Step(103), Step(52, target: 71), Step(70), Step(26)],
        });
        // Taps on until the lesson is stored and a smile has been collected. The limit inside
        // turns a lesson that hangs into a failed test.
        for (var taps = 0; !TutorialManage.HasTutorial("Decorate") || Purse.TotalSmiles == 0; taps++)
        {
            Assert.InRange(taps, 0, 20);
            map.Game.Run(2);
            // Even taps go to a fixed place to move the lesson on. Odd ones press the buy button
            // if an offer exists, and otherwise go to the same place.
            map.Game.TapAt(taps % 2 == 0 || SelectOptionController.Instance is null ? new(700, 40) : map.Game.PlaceOf("Buy"));
        }
        Assert.True(DecorateManager.IsBought(1) && DataManager.Instance.CheckShowItemDeoco(1, 2));

        // Without a target the step is of click type 1 and has no list. With one it is of type 2
        // and names a single target.
        static ItemStepTutorial Step(int action, int target = 0) => new()
        {
            idAction = action,
            TypeClick = target == 0 ? 1 : 2,
            numTypeTarget = target == 0 ? 0 : 1,
            LstTarget = target == 0 ? null : [new() { Pos = target }],
        };
    }

    [Fact]
    public void A_decoration_moves_sparkles_offers_itself_and_lets_its_smile_go_alone()
    {
        using var map = new MapFixture(level: 2, stars: 1);
        map.Game.Run(MapFixture.Curtain);
        var village = DecorateController.Instance!;
        // Puts the decoration there without buying it, which is enough to try its movements.
        village.Show(1);
        var item = village.lstItemDeco.Single();
        item.AniOption1("Idle");
        map.Game.Run(0.2);
        // This movement leaves the size alone, so the change measured further down comes from
        // LoopZoom.
        Assert.Equal(Vector2.One, item.Object.LocalScale);
        item.AniOption1("LoopZoom");
        item.EffectUpgrade();
        map.Game.Run(0.7);
        Assert.NotEqual(Vector2.One, item.Object.LocalScale);
        // The sparkles come late: not yet after 0.7 seconds, but there after 0.9.
        Assert.DoesNotContain(map.Game.World.Roots, static root => root.Name == "Upgraded");
        map.Game.Run(0.2);
        Assert.Contains(map.Game.World.Roots, static root => root.Name == "Upgraded");

        item.InitSmile();
        item.objSmile!.MoveTopbar(1);
        map.Game.Run(0.9);
        // Nothing is booked and no wait has begun while the smile is on its way. Both happen on
        // arrival, between 0.9 and 1.4 seconds.
        Assert.Equal((0, 0), (Purse.TotalSmiles, DecorateController.SecondsUntilSmiles));
        map.Game.Run(0.5);
        Assert.Equal(1, Purse.TotalSmiles);
        Assert.True(DecorateController.SecondsUntilSmiles > 0);

        // Nobody taps here: the decoration opens its own offer within a second.
        item.LoopAnim();
        map.Game.Run(1);
        Assert.Equal(1, SelectOptionController.Instance!.IDItem);
    }

    [Fact]
    public void The_gift_for_a_star_waits_for_the_next_visit_if_the_player_has_gone_on()
    {
        using var map = new MapFixture(level: 45, isRevealed: true);
        map.Game.Run(MapFixture.Curtain);
        // Exactly the first goal, so that a gift is due.
        Store.TotalStars = ConnectDB.dictStarDecor[1].Star1;
        // An open window stands for a player who is already busy, and the gift must not push in
        // front of it.
        UIController.Instance.InitUISetting();
        TopbarMapController.Instance!.CheckShowRewardStars(null);
        map.Game.Run(1);
        // The other hospital comes first, to show that the gift stays with the one where it was
        // earned and is not handed out elsewhere.
        foreach (var hospital in (int[])[2, 1])
        {
            UIController.Instance.OpenMapAnew(hospital);
            map.Game.Run(2 * MapFixture.Curtain);
            Assert.Equal(hospital == 1, RewardBox.Instance.Exists());
        }
    }

    [Fact]
    public void The_village_leads_to_those_of_the_other_hospitals()
    {
        using var map = new MapFixture(level: 170, isRevealed: true);
        map.Game.Run(MapFixture.Curtain);
        foreach (var (go, hospital) in (ReadOnlySpan<(Action<DecorateController>, int)>)
            [(static village => village.MoveUnlockHos2(), 2), (static village => village.MoveUnlockHos3(), 3), (static village => village.MoveUnlockHos4(), 4)])
        {
            // The instance is read in each round, because a journey replaces the village. That is
            // why the actions take it as an argument.
            go(DecorateController.Instance!);
            map.Game.Run(2 * MapFixture.Curtain);
            Assert.Equal((hospital, "MapHos" + hospital), (GameSetting.IDHospital, GameSetting.CurrentSceneMap));
        }
    }

    /// <summary>The nurse walks through the arch, and everybody through the village around it.</summary>
    [Fact]
    public void A_smile_hangs_above_its_decoration_or_beside_it_where_it_would_cover_a_face()
    {
        const int Lamp = 1;
        const int Arch = 16;
        using var map = new MapFixture();
        for (var hospital = 1; hospital <= MapScene.Count; hospital++)
        {
            // The lamp's smile hangs exactly in the middle, between 1 and 4 above it.
            Assert.Equal(0, SmileOf(hospital, Lamp).X);
            Assert.InRange(SmileOf(hospital, Lamp).Y, 1, 4);
            // The arch's smile is moved to the left by 0.8 to 1, out of the way of those who walk
            // through.
            Assert.InRange(SmileOf(hospital, Arch).X, -1, -0.8f);
        }

        // Makes the decoration from the sheet of the wanted hospital but adds it to the village on
        // show, so no other map has to be loaded. The result is relative to the smile's parent.
        static Vector2 SmileOf(int hospital, int id)
        {
            var thing = DecorationSheet.Of(hospital).Make(id)!;
            DecorateController.Instance!.Object.Add(thing);
            var item = thing.Get<ItemDecorate>()!;
            item.InitSmile();
            return item.objSmile!.Object.LocalPosition;
        }
    }

    /// <summary>Seconds since the last time, or what is stored instead of a time.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("yesterday", true)]
    [InlineData("14399", false)]
    [InlineData("14400", true)]
    [InlineData("-86400", true)]
    public void Smiles_come_back_after_their_time(string last, bool areThere)
    {
        using var map = new MapFixture(level: 2, stars: 1);
        DecorateManager.Buy(ConnectDB.dictDecorate[1]);
        // A number becomes a time that many seconds ago, and other text is stored as it is. The
        // wait is 14400 seconds: at 14399 there is no smile yet. With -86400 the stored time lies
        // a day ahead, as after a changed clock, and smiles are offered rather than held back.
        Purse.TimeCollectSmiles = int.TryParse(last, out var seconds)
            ? GameSetting.ConvertTimeToString(TimeUtils.GetStableServerTime().AddSeconds(-seconds)) : last;
        DecorateController.Instance!.PlaceBought();
        // This one stands there only for a look.
        DecorateController.Instance.Show(2);
        DecorateController.Instance.OfferSmiles();
        Assert.Equal(areThere ? 1 : 0, DecorateController.Instance.lstSmile.Count());
    }

    [Theory]
    [InlineData(1, 1, 41)]
    [InlineData(2, 45, 60)]
    [InlineData(3, 105, 60)]
    [InlineData(4, 165, 60)]
    public void Every_decoration_is_drawn_has_its_place_and_can_be_paid(int hospital, int level, int starsOfAllLevels)
    {
        using var map = new MapFixture(level, isRevealed: hospital > 1, hospital: hospital);
        var rows = ConnectDB.dictDecorate.Values.ToList();
        // The sort is stable, so rows of the same level may stand in any order, but no row may
        // come before one that unlocks earlier.
        Assert.Equal(rows.OrderBy(static row => row.LevelUnlock), rows);
        Assert.All(rows, static row =>
        {
            Assert.NotNull(DecorationSheet.Current.PictureOf(row.ID));
            Assert.NotNull(DecorationSheet.Current.PlaceOf(row.ID));
            Assert.NotNull(DecorationSheet.Current.PictureBefore(row.ID));
        });

        // All prices together equal the stars that the levels give, 41 in the first hospital and
        // 60 in the others, so everything can be bought and no star is left over.
        Assert.Equal(starsOfAllLevels, rows.Sum(static row => row.Star));
        var goals = ConnectDB.dictStarDecor[hospital];
        // The three goals are shares that add up to the number of decorations, so a new row in the
        // table needs a higher goal as well.
        Assert.Equal(rows.Count, goals.Star1 + goals.Star2 + goals.Star3);
    }

    /// <summary>Some tables say where a decoration stands. The others leave it to the drawing.</summary>
    [Theory]
    [InlineData("15.5,-9,0", 12f, -8f)]
    [InlineData("-2.5, 1.25, 3", -2.5f, 1.25f)]
    [InlineData("", null, null)]
    [InlineData("here", null, null)]
    [InlineData("NaN,NaN,NaN", null, null)]
    public void A_decoration_stands_where_the_table_wants_it_within_the_village(string place, float? x, float? y)
    {
        using var map = new MapFixture(level: 2);
        // Changed before Show, which reads the place from the row.
        ConnectDB.dictDecorate[1].Pos_options_1 = place;
        DecorateController.Instance!.Show(1);
        var drawn = DecorationSheet.Current.PlaceOf(1)!.Value;
        // A place beyond the village is drawn back to its edge: 15.5, -9 becomes 12, -8, and the
        // third number is ignored. Text that gives no usable numbers, also NaN, which does parse,
        // leaves the drawn place.
        Assert.Equal(new Vector2(x ?? drawn.X, y ?? drawn.Y), DecorateController.Instance.lstItemDeco.Single().Object.LocalPosition);
    }

    [Fact]
    public void The_list_shows_what_is_bought_first_and_where_the_next_one_stands()
    {
        using var map = new MapFixture(level: 6, stars: 9);
        foreach (var id in (ReadOnlySpan<int>)[1, 2, 16, 23, 13])
        {
            DecorateManager.Buy(ConnectDB.dictDecorate[id]);
        }
        DecorateManager.SortListDecor();
        // The five that were bought stand in front, and 10 and 14 follow as the first that can
        // still be had.
        Assert.Equal([1, 2, 16, 23, 13, 10, 14], DecorateManager.lstItemDecor.Take(7).Select(static row => row.ID));
        Assert.Equal(2, DecorateManager.numItemDone);
        MapFixture.Progress.Level = 3;
        DecorateManager.SortListDecor();
        // The same purchases give 2 at level 6 and 1 at level 3. The number depends on the level
        // too, so the list has to be sorted again when that changes.
        Assert.Equal(1, DecorateManager.numItemDone);
    }

    /// <summary>
    /// Looks by name below the village. A name that does not exist throws instead of passing for
    /// hidden.
    /// </summary>
    private static bool IsSeen(string thing) => DecorateController.Instance!.Object.Find(thing)!.Active;
}
