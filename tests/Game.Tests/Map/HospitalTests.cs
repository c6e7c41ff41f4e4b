namespace Lumaren.Game.Tests.Map;

public class HospitalTests
{
    [Fact]
    public void After_level_40_the_next_hospital_is_revealed_once_and_the_player_stays()
    {
        var progress = new PreferenceStore();
        using (var map = new MapFixture(level: 41, progress, hasWon: true))
        {
            map.Game.Run(seconds: 5);
            Assert.IsType<UnlockNewHos>(RewardBox.Instance);
            Assert.Equal(300, MapFixture.Progress.CurrentCoin);

            map.Game.Tap("Continue");
            map.Game.Run(seconds: 5);
            Assert.True(MapFixture.IsOpen("Map/UIMapNavigation"));
            AssertStays();
        }

        using var next = new MapFixture(progress: progress);
        next.Game.Run(seconds: 3);
        Assert.Null(RewardBox.Instance);
        Assert.Equal(300, MapFixture.Progress.CurrentCoin);
        AssertStays();

        static void AssertStays()
        {
            Assert.Equal((1, 2), (GameSetting.IDHospital, MapFixture.Progress.HospitalUnlocked));
            Assert.Equal("MapHos1", GameSetting.CurrentSceneMap);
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
        using var map = new MapFixture(level: 50, isRevealed: true);
        map.Game.Run(seconds: 1);

        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        map.Game.Tap("Hospital2");
        Assert.True(UIController.Instance.showingBubbleReward);
        Assert.Equal(1, GameSetting.IDHospital);
        UIController.Instance.CloseCurrentPopup();
        map.Game.Run(seconds: 1);

        map.Game.World.Scenes.Add("MapHos2", static () => new SceneObject("MapHos2"));
        map.Game.Tap("Hospitals");
        map.Game.Run(seconds: 1);
        map.Game.Tap("MapNavigation/Go");
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(("MapHos2", 2, 0), (map.Game.World.Scenes.Shown, GameSetting.IDHospital, GameSetting.ModeGameplay));
    }
}
