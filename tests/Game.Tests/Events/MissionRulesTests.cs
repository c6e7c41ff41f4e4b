/*
 * Checks the rules of the weekly mission: how points turn into steps, when they count, what a new
 * week does, and which work counts in which ward. The tests build a MissionFixture, which begins
 * week 1 with mission 7, win levels with a chosen number of cleaned beds and read the static
 * EventWeekLyManager. Only the test of the wards does with a bare HeadlessGame, since it looks at
 * single deeds.
 */
namespace Lumaren.Game.Tests.Events;

/// <summary>What counts for the mission of the week, and where points lead.</summary>
public sealed class MissionRulesTests
{
    /// <summary>
    /// Worked out on every read, so it follows the steps that the manager holds at that moment.
    /// </summary>
    private static int[] Goals => [.. EventWeekLyManager.Steps.Select(static step => step.Goal)];

    [Fact]
    public void Points_lead_from_step_to_step_and_what_is_too_much_is_not_lost()
    {
        using var week = new MissionFixture();
        // With 3 beds more than the first goal the rank becomes 1 and the 3 carry over into the
        // next step, while scoreAdd keeps the full sum.
        MissionFixture.Win(Goals[0] + 3);
        Assert.Equal((1, 3, 0, Goals[0] + 3, true), (EventWeekLyManager.CurrentRank, EventWeekLyManager.Point, EventWeekLyManager.rankOld, EventWeekLyManager.scoreAdd, EventWeekLyManager.isAddPoint));
        // The 3 left over and both goals together pass steps two and three, and 3 remain again.
        MissionFixture.Win(Goals[1] + Goals[2]);
        Assert.Equal((3, 3), (EventWeekLyManager.CurrentRank, EventWeekLyManager.Point));
        MissionFixture.Win(1000);
        Assert.Equal((5, 1, null), (EventWeekLyManager.CurrentRank, EventWeekLyManager.Completed, EventWeekLyManager.Next));
    }

    /// <summary>
    /// The first three rows each break one condition: not shown yet, level 21, ended at this very
    /// moment. The last row meets them all at level 22.
    /// </summary>
    [Theory]
    [InlineData(30, false, 4, false)]
    [InlineData(21, true, 4, false)]
    [InlineData(30, true, 0, false)]
    [InlineData(22, true, 4, true)]
    public void It_counts_once_it_has_shown_itself_from_its_level_on_until_it_ends(int level, bool isKnown, double days, bool counts)
    {
        using var week = new MissionFixture(level, isKnown);
        MissionFixture.Begin(week: 1, days: days);
        MissionFixture.Win(5);
        Assert.Equal(counts ? 5 : 0, EventWeekLyManager.Point);
    }

    [Fact]
    public void Another_week_pays_first_what_was_reached_and_then_begins_anew()
    {
        using var week = new MissionFixture();
        MissionFixture.Win(Goals[0]);
        var before = MissionFixture.Coins;
        // The same week announced again changes neither rank nor coins.
        MissionFixture.Begin(week: 1);
        Assert.Equal((1, before), (EventWeekLyManager.CurrentRank, MissionFixture.Coins));

        // Cleared so that whatever is found below can only come from the change of week.
        SyncMemory.Now.hasPlayed = false;
        DataSyncUtils.ClearSyncDatas();
        MissionFixture.Begin(week: 2, mission: 6);
        // Begin itself pays the step that was reached, before the rank goes back to 0.
        Assert.InRange(MissionFixture.Coins, before + 100, before + 120);
        Assert.Equal((2, 6, 0, 0), (EventWeekLyManager.Event.ID, EventWeekLyManager.ID_Mission, EventWeekLyManager.CurrentRank, EventWeekLyManager.ShowIntro));
        Assert.False(EventWeekLyManager.IsTaken(EventWeekLyManager.Steps[0]));
        // Other devices forget the step as well, and the player has only looked.
        Assert.Contains("Level1", DataSyncUtils.dictDataSync["EventWeekLy_i"].del);
        Assert.False(SyncMemory.Now.hasPlayed);
    }

    /// <summary>
    /// The ward decides: sickness 1 counts for mission 1 in ward 1, but for mission 3 in ward 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, "EventWeekLy/Info_Mission_1")]
    [InlineData(2, 4, 1, "EventWeekLy/Info_Mission_2")]
    [InlineData(2, 1, 3, "EventWeekLy/Info_Mission_1")]
    [InlineData(3, 3, 5, "EventWeekLy/Info_Mission_4")]
    public void Each_ward_counts_other_doctors_and_says_so(int hospital, int sickness, int mission, string term)
    {
        using var game = HeadlessGame.Start();
        GameSetting.IDHospital = hospital;
        Deeds.TreatmentBegun(sickness);
        // Missions count from 1 and the array from 0, so mission 5 is found at index 4.
        Assert.Equal(1, GameSetting.MissionPoints[mission - 1]);
        Assert.Equal(term, MissionKind.Term(mission));
    }

    [Fact]
    public void A_table_that_has_lost_a_step_hides_the_mission_and_nothing_else()
    {
        using var week = new MissionFixture();
        EventWeekLyManager.Steps.RemoveAt(1);
        Assert.False(EventWeekLyManager.CanShowEvent());
        MissionFixture.Win(5);
        MapButtonController.Instance!.ShowFeatures();
        Assert.Equal(0, EventWeekLyManager.Point);
    }

    [Fact]
    public void Every_mission_has_steps_with_two_sets_of_gifts_and_its_words_and_pictures()
    {
        using var week = new MissionFixture();
        for (var mission = 1; mission <= MissionKind.Count; mission++)
        {
            // Numbers from 101 on differ from the fixture's week 1 and from each other, so each
            // round begins another week.
            MissionFixture.Begin(100 + mission, mission);
            Assert.True(EventWeekLyManager.CanShowEvent());
            Assert.All(EventWeekLyManager.Steps, static step => Assert.True(step.Id_reward_1.Count == step.Reward_1.Count && step.Id_reward_2.Count == step.Reward_2.Count && step.Id_reward_2.Count > 0));
            Assert.NotNull(MissionKind.Explanation(mission));
            // The text must differ from its key, or the player would read the key itself.
            Assert.NotEqual(MissionKind.Term(mission), I18nExtension.GetTextI18n(MissionKind.Term(mission)));
        }
    }
}
