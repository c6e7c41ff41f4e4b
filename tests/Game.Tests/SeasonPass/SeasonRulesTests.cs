/*
 * Checks the rules of the season without its screens: how far medals lift, when the season hides,
 * how quests are drawn, swapped and kept, and when the packs beside it are sold. Each test builds
 * its own SeasonFixture, which starts a headless game and names a season, and then works mostly on
 * static managers and the tables they read. The fixture therefore has to come first: it clears two
 * of those tables and sets the progress on which the checks rest.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.SeasonPass;

/// <summary>What holds whatever the player, the server or the clock do.</summary>
public sealed class SeasonRulesTests
{
    [Fact]
    public void Medals_lift_as_many_steps_as_they_pay_and_the_last_one_ends_it()
    {
        using var season = new SeasonFixture(month: 2);
        var store = SeasonFixture.Player.seasonPass;
        var point = SeasonPassManager.Steps[0].Point;
        // With P points to a step, 3P + 1 points from step 0 pay for three steps and leave 1 over.
        // This works because the steps of a season cost the same.
        store.AddScore(SeasonPassManager.ID, 3 * point + 1, raiseEvents: false);
        Assert.Equal((3, 1), (SeasonFixture.Progress.Level, SeasonFixture.Progress.Score));
        // More than the rest of the way costs. The level stops at 29, the last step when counted
        // from 0, and the surplus is not kept as steps or points still to go.
        store.AddScore(SeasonPassManager.ID, 1000, raiseEvents: false);
        Assert.Equal((29, 0, 0), (SeasonFixture.Progress.Level, SeasonPassManager.StepsLeft, SeasonPassManager.PointsLeft));
        Assert.True(SeasonPassManager.IsCompleted());
    }

    [Fact]
    public void Another_season_leaves_the_progress_of_the_last_one_alone()
    {
        using var season = new SeasonFixture(month: 2, step: 9);
        // This gives season 2 its gold pass without a payment.
        SSPGoldPassController.SaveData();
        SeasonFixture.Begin(month: 3);
        // Level, pass and lesson belong to one season, so month 3 starts without them, and the
        // return to month 2 finds them as they were left.
        Assert.Equal((0, false, false), (SeasonFixture.Progress.Level, SeasonPassManager.HasGoldPass, TutorialManage.HasTutorial(SeasonPassManager.Lesson)));
        SeasonFixture.Begin(month: 2);
        Assert.Equal((9, true, true), (SeasonFixture.Progress.Level, SeasonPassManager.HasGoldPass, TutorialManage.HasTutorial(SeasonPassManager.Lesson)));
    }

    [Fact]
    public void Tables_that_have_lost_a_step_hide_the_season_and_nothing_else()
    {
        using var season = new SeasonFixture();
        Assert.True(SeasonPassManager.CanShowButton());
        var constants = GameConfigManager.Instance.tableSeasonPass.datas;
        // The row is kept to be put back below, so that the two losses are tested apart: first the
        // constants, then a missing step.
        var row = constants[0];
        constants.Clear();
        Assert.False(SeasonPassManager.CanShowButton());
        constants.Add(row);
        SeasonPassManager.Steps.RemoveAt(0);
        Assert.False(SeasonPassManager.CanShowButton());
        Assert.False(SeasonPassManager.RewardLevel());
        // Nothing is compared here: the call passes if it does not throw while a step is missing.
        Deeds.GemsSpent(1);
    }

    [Fact]
    public void A_season_hides_when_it_is_over()
    {
        // 1 / 86400.0 of a day is one second, so this season lasts 5 seconds and the 6 that run
        // below go past its end.
        using var season = new SeasonFixture(days: 1 / 86400.0 * 5);
        Assert.True(SeasonPassManager.CanShowButton());
        season.Game.Run(seconds: 6);
        Assert.False(SeasonPassManager.CanShowButton());
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("SeasonPass"));
    }

    [Fact]
    public void A_draw_without_a_quest_that_can_be_done_ends()
    {
        using var season = new SeasonFixture();
        var rows = GameConfigManager.Instance.tableSSPQuest;
        // Both slots are left with row 8. Slot 1 is asked first and takes it, so slot 2 must come
        // back with null instead of repeating the quest or searching without end.
        rows.Task1.RemoveAll(static row => row.ID != 8);
        rows.Task2.RemoveAll(static row => row.ID != 8);
        Assert.Equal(8, SeasonQuests.Get(1)!.ID);
        Assert.Null(SeasonQuests.Get(2));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(4, false)]
    [InlineData(0, false)]
    public void Nobody_is_asked_to_win_more_levels_than_there_are(int left, bool canWin)
    {
        // The level is the next one to win, so the total + 1 - left leaves that many. With 5 left
        // it is the total minus 4, which is just enough for a goal of 5; with 0 it lies one past
        // the last level.
        using var season = new SeasonFixture();
        (GameSetting.IDHospital, MapFixture.Progress.Level) = (1, GameSetting.TotalLevelHos(1) + 1 - left);
        // Slot 3 can draw nothing but row 9. If that is refused, Get gives null, which fails the
        // pattern and counts as false.
        GameConfigManager.Instance.tableSSPQuest.Task3.RemoveAll(static row => row.ID != 9);
        Assert.Equal(canWin, SeasonQuests.Get(3) is { Goal: 5 });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quest_can_be_swapped_once_more_each_day(bool hasGoldPass)
    {
        using var season = new SeasonFixture();
        SeasonPassManager.HasGoldPass = hasGoldPass;
        SeasonQuests.Begin();
        SeasonQuests.Refresh(1);
        var store = SeasonFixture.Player.sspTask;
        store.AddScore(1, 1);
        // Read before the day changes, to be compared with what the new day makes of the slot.
        var (quest, swaps) = (store.GetSSPTaskData(1).CurrentQuest, store.GetSSPTaskData(1).RefreshCount);
        DataManager.Instance.BeginDay();
        var next = store.GetSSPTaskData(1);
        Assert.Equal((1, 0), (swaps, next.RefreshCount));
        // With the gold pass the quest and its score of 1 outlast the night. Without it the slot
        // is empty, which is written as -1, and the score is 0.
        Assert.Equal(hasGoldPass ? (quest, 1) : (-1, 0), (next.CurrentQuest, next.Score));
    }

    [Fact]
    public void Another_quest_is_never_the_same_and_one_that_cannot_be_done_any_more_is_gone_the_next_morning()
    {
        using var season = new SeasonFixture();
        SeasonPassManager.HasGoldPass = true;
        for (var (times, last) = (0, 0); times < 50; times++)
        {
            SeasonQuests.Refresh(1);
            // Arguments are evaluated from left to right: the first is still the quest of the
            // round before, while the second stores the new one for the next round.
            Assert.NotEqual(last, last = SeasonQuests.Get(1)!.ID);
        }

        // In endless levels somebody nearly always leaves.
        const int NobodyLeaves = 12;
        var store = SeasonFixture.Player.sspTask;
        // The gold pass is on, so a new day alone would not take the quest away. One that has been
        // started stays even if it can hardly be done; an untouched one goes.
        foreach (var (score, stays) in (ReadOnlySpan<(int, bool)>)[(1, true), (0, false)])
        {
            store.AddListQuest(1, NobodyLeaves);
            store.AddScore(1, score);
            (GameSetting.IDHospital, MapFixture.Progress.Level) = (1, 100);
            DataManager.Instance.BeginDay();
            Assert.Equal(stays, store.GetSSPTaskData(1).CurrentQuest == NobodyLeaves);
        }
    }

    [Fact]
    public void The_map_calls_to_medals_that_wait_and_a_gold_pass_brings_quests_in_place_of_those_that_are_done()
    {
        using var season = new SeasonFixture(step: 1);
        var store = SeasonFixture.Player.sspTask;
        // Both gifts that step 1 has reached are marked as taken, or they would be news themselves
        // and hide what the quests do to the button.
        SeasonFixture.Progress.ClaimStateFree.AddRange([0, 1]);
        var button = MapFeatures.Get("SeasonPass");
        Assert.Equal((false, -1), (button.HasNews!(), store.GetSSPTaskData(1).CurrentQuest));

        SeasonQuests.Begin();
        var quest = SeasonQuests.Get(1)!;
        store.AddScore(1, quest.Goal);
        Assert.True(button.HasNews());
        SeasonQuests.Claim(1, quest);
        // Without the gold pass a quest stays in its slot after its medals are taken. With the
        // pass, the next Get brings another.
        Assert.Equal((false, quest), (SeasonQuests.CanClaim, SeasonQuests.Get(1)));
        SeasonPassManager.HasGoldPass = true;
        Assert.NotEqual(quest, SeasonQuests.Get(1));

        // On the last step medals lead nowhere.
        store.AddScore(1, SeasonQuests.Get(1)!.Goal);
        Assert.True(SeasonQuests.CanClaim);
        SeasonFixture.Player.seasonPass.AddLevel(SeasonPassManager.ID, 40, raiseEvents: false);
        Assert.False(SeasonQuests.CanClaim);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_has_upgraded_everything_in_each_hospital_is_not_asked_for_more(int missing)
    {
        using var season = new SeasonFixture();
        GameSetting.IDHospital = 2;
        for (var hospital = 1; hospital <= 2; hospital++)
        {
            var all = TableReader.Read<UpgradeData>(UpgradeData.TABLE_NAME + hospital);
            foreach (var (kind, items) in new[] { ("Nurse", all.Nurse), ("Doctor", all.Doctor), ("AutoDevice", all.AutoDevice), ("Device", all.Device), ("Revenue", all.Revenue), ("Patience", all.Patience) })
            {
                // The key joins kind, hospital and item: nurse 1 of hospital 2 is RankNurseItem21.
                items.ForEach(item => DataManager.Instance.GetDataHospital(hospital).SetFloat($"Rank{kind}Item{hospital}{item.ID}", item.MaxRank));
            }
        }
        Assert.True(GameUtils.CheckFullUpgrade());
        DataManager.Instance.GetDataHospital(missing).SetFloat($"RankNurseItem{missing}1", 1);
        Assert.False(GameUtils.CheckFullUpgrade());
    }

    [Fact]
    public void Medals_are_sold_near_the_end_but_never_more_than_lead_up()
    {
        using var season = new SeasonFixture(days: 8);
        Assert.False(SpeedUpPackManager.CanShowButton());
        SeasonFixture.Begin(month: 2, days: 6);
        Assert.True(SpeedUpPackManager.CanShowButton());
        // Step 25 leaves 4 steps up to 29, too few for the pack to be offered, although the date
        // still allows it.
        SeasonFixture.Player.seasonPass.AddLevel(SeasonPassManager.ID, 25, raiseEvents: false);
        Assert.False(SpeedUpPackManager.CanShowButton());
    }

    [Theory]
    [InlineData(20)]
    [InlineData(12 / 86400.0)]
    public void June_sells_two_packs_one_after_the_other_and_the_outfit_comes_with_the_second_also_after_the_end(double days)
    {
        // 12 / 86400.0 days are twelve seconds. The runs and taps below take 13 seconds before the
        // second pack is tapped, so in that case it is bought after the end, from a window that
        // was opened in time.
        using var season = new SeasonFixture(month: 6, days: days);
        SeasonFixture.Fill(60);
        var purse = SeasonFixture.Player.currency;
        MapFeatures.Get("SummerKickoffPack").Open();
        season.Game.Run(seconds: 1);
        // The second pack is tapped before the first is bought, and the first is the one that gets
        // paid: 40 gems. Below, the second adds 70 and makes it 110.
        season.Tap("lumaren.hellosummer02", "lumaren.hellosummer01", "Pay/Buy");
        season.Game.Run(seconds: 5);
        UIController.Instance.ClearAllPopWindows();
        Assert.Equal(40, purse.CurrentGem);
        MapFeatures.Get("SummerKickoffPack").Open();
        season.Game.Run(seconds: 1);
        season.Tap("lumaren.hellosummer01", "lumaren.hellosummer02", "Pay/Buy");
        Assert.Equal((110, 1), (purse.CurrentGem, SeasonFixture.Player.fashion.GetFashionData(4, 2).Unlock));
        // He sees the pack, and then the outfit.
        for (var gift = 0; gift < 2; gift++)
        {
            season.Game.Run(seconds: 5);
            season.Tap("Common/Claim");
        }
        season.Game.Run(seconds: 5);
        Assert.Empty(UIController.Instance.OpenPopups);
        // The outfit has been handed over with the second pack, so none is left to be given again.
        Assert.Empty(SummerKickoffPackManager.TakeOutfit());
        Assert.False(SummerKickoffPackManager.CanShowButton());
    }
}
