/*
 * Follows the weekly mission through its windows and buttons: points that fly on the map, gifts
 * that are claimed, the explanation at the first opening, and the ways to the next level and back.
 * Each test builds a MissionFixture and acts on the map. Between the steps it runs the game for
 * some seconds, because windows and flights move on only with game time.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Events;

/// <summary>The mission of the week as the player meets it.</summary>
public sealed class MissionScreenTests
{
    [Fact]
    public void Points_fly_to_their_button_and_the_steps_that_they_reach_pay_once()
    {
        using var week = new MissionFixture();
        var before = MissionFixture.Coins;
        MissionFixture.Win(EventWeekLyManager.Steps[0].Goal);
        var isOver = false;
        Assert.True(MapFixture.Buttons.CheckShowAnimAddScoreEventWeekly(() => isOver = true));
        // The call only starts the flight; the coins come while the game runs.
        Assert.Equal(before, MissionFixture.Coins);
        week.Game.Run(seconds: 5);
        Assert.InRange(MissionFixture.Coins, before + 100, before + 120);
        // The coins are paid before the gift is put away, but the callback waits for the tap on
        // Claim.
        Assert.False(isOver);
        week.Game.Tap("Common/Claim");
        week.Game.Run(seconds: 3);
        Assert.True(isOver);
        // The points have flown and the step is paid, so there is nothing left to start.
        Assert.False(MapFixture.Buttons.CheckShowAnimAddScoreEventWeekly(() => { }));
    }

    [Fact]
    public void A_step_that_was_reached_earlier_is_paid_without_new_points()
    {
        using var week = new MissionFixture();
        MissionFixture.Win(1000);
        // Without this flag, the steps that are reached but not yet paid are the only reason left
        // to start.
        EventWeekLyManager.isAddPoint = false;
        Assert.True(MapFixture.Buttons.CheckShowAnimAddScoreEventWeekly(() => { }));
        // 1000 points reach the last step, so once it is paid the mission and its button go.
        Assert.False(EventWeekLyManager.CanShowEvent());
        Assert.False(MapFixture.Buttons.ButtonOf("EventWeekly").Active);
    }

    [Fact]
    public void It_explains_itself_when_it_opens_by_itself_and_leads_to_the_next_level()
    {
        using var week = new MissionFixture(isKnown: false);
        var feature = MapFeatures.Get("EventWeekly");
        Assert.Equal((true, false), (feature.FirstShow!(), feature.CanAutoShowPopup!()));
        feature.Open();
        week.Game.Run(seconds: 2);
        Assert.True(MapFixture.IsOpen("Map/UIEventWeeklyInfo"));
        // Back closes the explanation, which lies over the mission's own window; GoOn is tapped
        // there.
        week.Game.Press(Key.Back);
        week.Game.Run(seconds: 1);
        week.Game.Tap("GoOn");
        week.Game.Run(seconds: 1);
        Assert.False(MapFixture.IsOpen("Map/UIEventWeekLy"));
        Assert.True(UIController.Instance.IsActivePopup(UIController.UpgradePopup));
    }

    /// <summary>It may come by itself after a won level, before the number on Play has gone up.</summary>
    [Fact]
    public void Whoever_goes_on_from_there_and_changes_his_mind_reads_the_number_of_the_next_level()
    {
        using var week = new MissionFixture(level: 31);
        // The player is at level 31 already, but the button is set back to 30 as it stands right
        // after a win.
        MapFixture.Buttons.ShowLevel(30);
        MapFixture.Buttons.isGameWin = true;
        MapFeatures.Get("EventWeekly").Open(static () => { }, TYPE_POPUP.CLICK_OPEN);
        week.Game.Run(seconds: 1);
        week.Game.Tap("GoOn");
        week.Game.Run(seconds: 1);
        week.Game.Press(Key.Back);
        week.Game.Run(seconds: 2);
        Assert.Equal("31", MapFixture.Buttons.btnPlay.Number.Text);
    }

    [Fact]
    public void Before_a_level_its_strip_leads_to_the_steps_and_back()
    {
        using var week = new MissionFixture();
        UIController.Instance.InitUISellectLevel();
        week.Game.Run(seconds: 1);
        week.Game.Tap("Mission");
        week.Game.Run(seconds: 1);
        // The level window makes way for the steps, and Back must bring it up again instead of
        // ending on the bare map.
        Assert.Equal((true, false), (MapFixture.IsOpen("Map/UIEventWeekLy"), MapFixture.IsOpen("Map/UISellectLevel")));
        week.Game.Press(Key.Back);
        week.Game.Run(seconds: 1);
        Assert.Equal((false, true), (MapFixture.IsOpen("Map/UIEventWeekLy"), MapFixture.IsOpen("Map/UISellectLevel")));
    }
}
