/*
 * Follows the player from one hospital to the next: the reveal after a last level, what is stored
 * of it, the map that opens, and the chooser between hospitals. A `MapFixture` starts the game on
 * the map with a given level and hospital. Two fixtures that share one `PreferenceStore` stand for
 * leaving the game and starting it again, so the second shows what was really saved. The first
 * must be disposed before the second begins. Times are in seconds of game time and leave room for
 * curtains and effects.
 */
using System.Globalization;

namespace Lumaren.Game.Tests.Map;

public class HospitalTests
{
    /// <summary>
    /// The levels are the first ones after the hospitals' last, 40, 100 and 160.
    /// </summary>
    [Theory]
    [InlineData(41, 2, 300)]
    [InlineData(101, 3, 500)]
    [InlineData(161, 4, 800)]
    public void After_a_hospitals_last_level_the_next_one_is_revealed_once_and_opens(int level, int hospital, int coins)
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level, progress, hasWon: true, isRevealed: hospital > 2, hospital: hospital - 1, hasOffers: true))
        {
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
            // The coins are booked when the reveal is shown, before Continue is tapped.
            Assert.Equal(coins, MapFixture.Progress.CurrentCoin);

            map.Game.Tap("Continue");
            // Waits at most 100 steps of a tenth, that is 10 seconds. If the fireworks have not
            // come by then, the next check fails.
            for (var patience = 100; patience > 0 && !MapFixture.Buttons.objEffectNewHos.Active; patience--)
            {
                map.Game.Run(0.1);
            }
            // Neither the curtain nor an offer hides the fireworks.
            Assert.Equal((true, false), (MapFixture.Buttons.objEffectNewHos.Active, UIController.Instance.isLoadingScene));
            // Offers hold back as long as the fireworks last. Half a second later these are over
            // and the offers may open.
            map.Game.Run(0.8);
            Assert.Empty(UIController.Instance.OpenPopups);
            map.Game.Run(0.5);
            Assert.Equal((false, true), (MapFixture.Buttons.objEffectNewHos.Active, UIController.Instance.OpenPopups.Any()));
            AssertIsThere(map);
        }

        // A new start with the same store must neither reveal the hospital again nor pay a second
        // time.
        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 3);
        Assert.Null(RewardBox.Instance);
        Assert.Equal(coins, MapFixture.Progress.CurrentCoin);
        AssertIsThere(next);

        void AssertIsThere(MapFixture map)
        {
            Assert.Equal(($"MapHos{hospital}", hospital, hospital), (map.Game.World.Scenes.Shown, GameSetting.IDHospital, MapFixture.Progress.HospitalUnlocked));
            Assert.Equal(level.ToString(CultureInfo.InvariantCulture), MapFixture.Buttons.btnPlay.Number.Text);
        }
    }

    [Fact]
    public void A_hospital_that_only_newer_versions_have_is_revealed_and_the_player_stays()
    {
        var progress = new PreferenceStore();
        // Hospital 5 is known by its data, but the player cannot go there. It is unlocked all the
        // same, while hospital 4 stays the one that is shown.
        var announced = new HospitalItemData { ID = 5, Name = "gym_name5", UnlockLevel = 220, TotalLevel = 60 };
        using (var map = new MapFixture(level: 221, progress, hasWon: true, isRevealed: true, hospital: 4, announced: announced))
        {
            // It has offers of its own, whatever was bought before.
            StarterPackManager.SaveData();
            DataManager.Instance.GetDataHospital(4).ShowStaterPack = 1;
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
            // The reveal sets the starter pack back to not purchased, so an earlier purchase does
            // not stand in the way. The mark on hospital 4 stays.
            Assert.Equal((0, 1), (DataManager.GetDataModel().iap.GetInt("StarterPack_purchased"), DataManager.Instance.GetDataHospital(4).ShowStaterPack));
            map.Game.Tap("Continue");
            map.Game.Run(seconds: 5);
            Assert.True(MapFixture.IsOpen("Map/UIMapNavigation"));
            AssertStays();
        }

        using var next = new MapFixture(progress: progress, announced: announced);
        next.Game.Run(seconds: 3);
        Assert.Null(RewardBox.Instance);
        // The chooser opened by itself after the reveal, but a plain start must not open it again.
        Assert.False(MapFixture.IsOpen("Map/UIMapNavigation"));
        AssertStays();

        static void AssertStays()
        {
            Assert.Equal((4, 5), (GameSetting.IDHospital, MapFixture.Progress.HospitalUnlocked));
            Assert.Equal("MapHos4", GameSetting.CurrentSceneMap);
            // Hospital 4 has no level left at 221, so the play button bears no number.
            Assert.Equal("", MapFixture.Buttons.btnPlay.Number.Text);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_wins_the_last_hospital_is_led_to_its_endless_levels_unless_they_are_known(bool isKnown)
    {
        using var map = new MapFixture(level: 221, hasWon: true, isRevealed: true, hospital: 4);
        // The map has already been entered once. Windows and marks are reset and the scene is
        // loaded again, so that the arrival is judged by the marks set here.
        UIController.Instance.ClearAllPopWindows();
        TutorialManage.SetTutorial("Tutorial-PlayEndless", isKnown ? 1 : 0);
        DataManager.Instance.GetDataHospital(4).OpenComingSoon = 0;
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        map.Game.Run(seconds: 5);
        Assert.Equal(!isKnown, MapFixture.IsOpen("Map/UICompleted"));
        // Whoever does not know the endless levels is led through two more windows first. Both
        // ways end at the same one.
        if (!isKnown)
        {
            map.Game.Tap("Common/Continue");
            map.Game.Run(seconds: 1);
            Assert.True(MapFixture.IsOpen("Map/UIMapNavigation"));
            map.Game.Press(Key.Back);
            map.Game.Run(seconds: 1);
        }
        Assert.True(MapFixture.IsOpen("Map/UIComingSoon"));
    }

    [Fact]
    public void A_reveal_that_was_cut_short_comes_again()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 41, progress))
        {
            // No time has passed, so the reveal has not been shown, yet the hospital already
            // counts as unlocked. That number alone must not keep the reveal from coming at the
            // next start.
            Assert.Equal(2, MapFixture.Progress.HospitalUnlocked);
            Assert.Null(RewardBox.Instance);
        }

        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 2);
        Assert.IsType<UnlockNewHos>(RewardBox.Instance);
    }

    [Fact]
    public void Whoever_leaves_the_game_before_a_revealed_hospital_comes_back_to_it()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 41, progress, hasWon: true))
        {
            // Here the reveal is shown, but the game is left before Continue is tapped. The next
            // start must already stand in the new hospital.
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
        }

        using var next = new MapFixture(progress: progress);
        Assert.Equal("MapHos2", next.Game.World.Scenes.Shown);
    }

    /// <summary>
    /// Tests both sides of a limit: 40 is still in the first hospital and 41 in the second, 160 in
    /// the third and 161 in the fourth. Levels beyond, such as 500, stay in the fourth.
    /// </summary>
    [Fact]
    public void Each_level_belongs_to_a_hospital() => Assert.Equal([1, 1, 2, 3, 4, 4], new[] { 1, 40, 41, 160, 161, 500 }.Select(TableHospitals.HospitalOf));

    [Fact]
    public void A_locked_hospital_rattles_at_its_lock_and_says_why()
    {
        using var map = new MapFixture(level: 45, isRevealed: true);
        map.Game.Run(seconds: 1);
        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        map.Game.Tap("Hospital3");
        map.Game.Run(seconds: 0.1);
        // The list counts from 0, so 2 is the third hospital. It is locked at level 45, which
        // belongs to the second.
        var card = MapNavigationController.Instance!.lstHos[2];
        Assert.True(UIController.Instance.showingBubbleReward);
        // Looked at after a tenth of a second, while parts of the card are still turned. Half a
        // second later all must be straight again.
        Assert.Contains(card.Children, static part => part.LocalAngle != 0);
        map.Game.Run(seconds: 0.5);
        Assert.DoesNotContain(card.Children, static part => part.LocalAngle != 0);
    }

    [Fact]
    public void Entering_a_village_is_told_once_and_begins_its_music()
    {
        using var map = new MapFixture(level: 45, isRevealed: true);
        map.Game.Run(MapFixture.Curtain);
        var (entered, tune) = (new List<int>(), Sounds.Find("Music_map")!);
        // The music already plays since the first arrival, so the test counts from here. The
        // listener is added after the first curtain for the same reason.
        var before = tune.Starts;
        EventManager.onMapChange += entered.Add;
        UIController.Instance.OpenMapAnew(2);
        map.Game.Run(2 * MapFixture.Curtain);
        // The list must hold exactly one entry, so a village that is announced twice fails here.
        Assert.Equal([GameSetting.IDWorldMap], entered);
        Assert.Equal((before + 1, true), (tune.Starts, tune.IsPlaying));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_doctor_goes_for_a_walk_in_each_village_and_back_to_his_patients(int hospital)
    {
        // Gives the levels 1, 61, 121 and 181, one in each of the four hospitals.
        using var map = new MapFixture(level: 1 + 60 * (hospital - 1), isRevealed: hospital > 1, hospital: hospital);
        var doctor = DecorateController.Instance!.Object.Find("doctor-0")!;
        // The door is where he stands at the start, noted before he walks. After 20 seconds he is
        // visible and more than 2 units away, after 38 he has faded out again.
        var (door, look) = (doctor.LocalPosition, doctor.Get<IColoured>()!);
        map.Game.Run(seconds: 20);
        Assert.Equal(1, look.Opacity);
        Assert.True(Vector2.Distance(door, doctor.LocalPosition) > 2);
        map.Game.Run(seconds: 18);
        Assert.Equal(0, look.Opacity);
    }

    [Fact]
    public void The_chooser_leads_to_hospitals_that_are_won_and_drawn()
    {
        using var map = new MapFixture(level: 170, isRevealed: true);
        MapFixture.Progress.HospitalUnlocked = 4;
        map.Game.Run(seconds: 1);

        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        // The fifth hospital answers with a bubble, and the player stays where he is, in the
        // first.
        map.Game.Tap("Hospital5");
        Assert.True(UIController.Instance.showingBubbleReward);
        Assert.Equal(1, GameSetting.IDHospital);
        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(seconds: 1);

        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        // Level 170 belongs to the fourth hospital, and that is where the button leads. The scene
        // changes behind the curtain, so its time has to pass first.
        map.Game.Tap("MapNavigation/Go");
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(("MapHos4", 4, PlayKind.Level), (map.Game.World.Scenes.Shown, GameSetting.IDHospital, GameSetting.ModeGameplay));
    }
}
