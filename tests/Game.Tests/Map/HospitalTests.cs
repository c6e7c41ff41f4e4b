namespace Lumaren.Game.Tests.Map;

public class HospitalTests
{
    [Fact]
    public void After_level_40_the_next_hospital_is_revealed_once_and_opens()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 41, progress, hasWon: true))
        {
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
            Assert.Equal(300, MapFixture.Progress.CurrentCoin);

            map.Game.Tap("Continue");
            map.Game.Run(2 * MapFixture.Curtain);
            AssertIsThere(map);
        }

        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 3);
        Assert.Null(RewardBox.Instance);
        Assert.Equal(300, MapFixture.Progress.CurrentCoin);
        AssertIsThere(next);

        static void AssertIsThere(MapFixture map)
        {
            Assert.Equal(("MapHos2", 2, 2), (map.Game.World.Scenes.Shown, GameSetting.IDHospital, MapFixture.Progress.HospitalUnlocked));
            Assert.Equal("41", MapFixture.Buttons.btnPlay.Number.Text);
        }
    }

    [Fact]
    public void A_hospital_that_is_not_drawn_yet_is_revealed_and_the_player_stays()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 101, progress, hasWon: true, isRevealed: true, hospital: 2))
        {
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
            map.Game.Tap("Continue");
            map.Game.Run(seconds: 5);
            Assert.True(MapFixture.IsOpen("Map/UIMapNavigation"));
            AssertStays();
        }

        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 3);
        Assert.Null(RewardBox.Instance);
        AssertStays();

        static void AssertStays()
        {
            Assert.Equal((2, 3), (GameSetting.IDHospital, MapFixture.Progress.HospitalUnlocked));
            Assert.Equal("MapHos2", GameSetting.CurrentSceneMap);
            Assert.Equal("", MapFixture.Buttons.btnPlay.Number.Text);
        }
    }

    [Fact]
    public void A_reveal_that_was_cut_short_comes_again()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 41, progress))
        {
            Assert.Equal(2, MapFixture.Progress.HospitalUnlocked);
            Assert.Null(RewardBox.Instance);
        }

        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 2);
        Assert.IsType<UnlockNewHos>(RewardBox.Instance);
    }

    [Fact]
    public void The_chooser_leads_to_hospitals_that_are_won_and_drawn()
    {
        using var map = new MapFixture(level: 110, isRevealed: true);
        MapFixture.Progress.HospitalUnlocked = 3;
        map.Game.Run(seconds: 1);

        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        map.Game.Tap("Hospital3");
        Assert.True(UIController.Instance.showingBubbleReward);
        Assert.Equal(1, GameSetting.IDHospital);
        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(seconds: 1);

        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        map.Game.Tap("MapNavigation/Go");
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(("MapHos2", 2, PlayKind.Endless), (map.Game.World.Scenes.Shown, GameSetting.IDHospital, GameSetting.ModeGameplay));
    }
}
