/*
 * Checks how the record of wins, losses and purchases on a world map shapes the next level: its
 * goals, the patience of its patients, its doctors and the endless levels. The tests set up _map
 * and GameSetting, call a loader of ConnectDB or UIController, and read the result back from
 * GameSetting, _map or the player's data. Load and Lose keep _map.Level in step with the level
 * that is played. The constructor replaces the configured rules, so the thresholds in the tests
 * are those written there.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class LevelRuleTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly DataWorldmap _map = DataManager.Instance.GetDataWorldmap(1);

    public LevelRuleTests()
    {
        // Both databases get the same rules, so the results do not depend on which of them is
        // consulted.
        var rules = new ConfigTypeDB { LevelUnlock = 10, CountWin = 3, CountLose = 2, CountLoseLevel = 2, TimeCus1 = 3, TimeCus2 = 1.5f, TimeCus3 = 4 };
        GameConfigManager.Instance.tableConfigDB = new() { Database1 = rules, Database2 = rules };
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Goals_grow_after_wins_and_shrink_after_losses_at_successive_levels()
    {
        // Three wins reach the CountWin of the rules, but level 9 lies below LevelUnlock: the type
        // stays 0 and the wins are kept. Level 10 spends them and turns the type to 1.
        _map.CountWin = 3;
        Load(9);
        Assert.Equal((0, 3), (_map.TypeDB, _map.CountWin));
        Load(10);
        Assert.Equal((1, 0), (_map.TypeDB, _map.CountWin));
        var row = ConnectDB._tableGameplay[10];
        Assert.Equal((row.Type1_Goal1, row.Type1_Goal3), (GameSetting.Goal1, GameSetting.Goal3));
        Assert.NotEqual(row.Goal1, GameSetting.Goal1);

        Lose(20, times: 2);
        // CountLose counts levels and LoseStreak counts attempts: two losses at level 20 make 1
        // and 2, and one more at level 21 brings CountLose to 2.
        Assert.Equal((1, 2), (_map.CountLose, _map.LoseStreak));
        _map.LoseStreak = 0;
        Lose(21, times: 1);
        Assert.Equal((2, 1), (_map.CountLose, _map.LoseStreak));
        // Loading the level that was just lost changes no type. Only the step to level 22 takes it
        // from 1 to 0 and clears the counts of losses.
        Load(21);
        Assert.Equal(1, _map.TypeDB);
        Load(22);
        Assert.Equal((0, 0, 0), (_map.TypeDB, _map.CountLose, _map.LevelLoseStreak));
    }

    [Fact]
    public void Whoever_paid_gets_greater_goals_from_the_next_level_on()
    {
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        Load(12);
        // The first load after a purchase only notes the level, here 12; the type turns to 2 at
        // the next one.
        Assert.Equal((12, 0), (_map.LevelPurcharse, _map.TypeDB));
        Load(13);
        Assert.Equal(2, _map.TypeDB);
    }

    [Fact]
    public void A_lost_level_keeps_its_goals_when_it_is_tried_again()
    {
        Load(15);
        var goals = (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3);
        GameSetting.SetLevelLose();
        // A changed type would give other goals, so equal goals after this show that the lost
        // level kept its own.
        _map.TypeDB = 1;
        Load(15);
        Assert.Equal(goals, (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3));
        // Those of another level are not its own, whatever has led back from there.
        Load(16);
        Assert.NotEqual(goals, (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3));
        // With the type back at 0, level 15 has to show its first goals again and nothing left
        // over from level 16.
        _map.TypeDB = 0;
        Load(15);
        Assert.Equal(goals, (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3));
    }

    /// <summary>
    /// From a base of 10 and 40, three losses give 13 and 48 in mode 0, but 10 and 46 in mode 1. A
    /// single loss, or mode 5, changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 0)]
    [InlineData(0, 3, 3, 8)]
    [InlineData(1, 3, 0, 6)]
    [InlineData(5, 3, 0, 0)]
    public void A_run_of_losses_slows_patients_down(int mode, int losses, float later, float longer)
    {
        ConnectDB.TableinfoCus = new() { [30] = new() { TimeInit = 10, TimeWait = 40 } };
        (GameSetting.Mode, _map.LoseStreak) = (mode, losses);
        ConnectDB.SetDataCus(30);
        Assert.Equal((10 + later, 40 + longer), (GameSetting.TimeInit, GameSetting.TimeWait));
        // The streak of losses is still set here, yet endless play goes back to the plain 10 and
        // 40.
        GameSetting.ModeGameplay = PlayKind.Endless;
        ConnectDB.SetDataCus(30);
        Assert.Equal((10, 40), (GameSetting.TimeInit, GameSetting.TimeWait));
    }

    [Fact]
    public void Endless_levels_have_tables_of_their_own()
    {
        (GameSetting.ModeGameplay, GameSetting.INTEndLess) = (PlayKind.Endless, 1);
        Load(1);
        Assert.Equal(ConnectDB._tableGameplay[1].Cus, GameSetting.Cus);
        Assert.DoesNotContain(2, ConnectDB._tableGameplay.Keys);
        Assert.True(GameSetting.Cus >= GameSetting.Goal1);
    }

    /// <summary>
    /// The row asks for 7. At the second level coins rise by 100 to 107, patients by 1 to 8, and
    /// smiles stay at 7.
    /// </summary>
    [Theory]
    [InlineData(GoalType.Coins, 107)]
    [InlineData(GoalType.PatientsHealed, 8)]
    [InlineData(GoalType.Smiles, 7)]
    public void Each_endless_level_brings_one_patient_more_and_wants_more_but_never_more_smiles(int type, int next)
    {
        // A table in the download folder is used only if the noted version is that of the running
        // game.
        Preferences.SetText("VersionApp", GameVersion.Text);
        var tables = Directory.CreateDirectory(Path.Combine(GameFolders.Data, "Database")).FullName;
        File.WriteAllText(Path.Combine(tables, "GamePlayEndLess_1.json"), $$"""{ "1": { "Level": 1, "Type": {{type}}, "Cus": 10, "Goal3": 7 } }""");
        (GameSetting.IDHospital, _map.Level) = (1, 1000);
        UIController.LoadLevel();
        Assert.Equal((10, 7, 7), (GameSetting.Cus, GameSetting.Goal1, GameSetting.Goal3));
        DataManager.GetDataModel().tableEndLess.SetInt("Level_EndLessNew1", 2);
        UIController.LoadLevel();
        Assert.Equal((11, next, next), (GameSetting.Cus, GameSetting.Goal1, GameSetting.Goal3));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Endless_levels_count_on_but_ask_for_no_better_doctors_than_there_can_be(int hospital)
    {
        (GameSetting.IDHospital, _map.Level) = (hospital, 1000);
        var record = DataManager.GetDataModel().tableEndLess;
        record.SetInt("Difficulty_EndLess" + hospital, 30);
        record.SetInt("Level_EndLessNew" + hospital, 150);
        UIController.LoadLevel();
        // The stored difficulty goes on from 30 to 31, while the one that is played with stops at
        // the doctors' MaxRank.
        Assert.Equal(31, record.GetInt("Difficulty_EndLess" + hospital));
        Assert.All(GameConfigManager.Instance.upgradeData.Doctor, static doctor => Assert.Equal(doctor.MaxRank, GameSetting.Difficulty));
    }

    [Fact]
    public void Doctors_that_are_due_come_to_whoever_lacks_them()
    {
        _map.Level = 1;
        ConnectDB.LoadInfoDoctor(1);
        Assert.Equal([1, 1, 0, 0, 0], Doctors());
        // At level 23 four specialities are open, and two of them have room for a second doctor.
        _map.Level = 23;
        GameData.SetDataDoctor(2, 1);
        ConnectDB.LoadInfoDoctor(1);
        Assert.Equal([2, 2, 1, 1, 0], Doctors());
        Assert.Equal([0, 1], GameData.GetDataDoctor(2).IdGender!);
        Assert.Equal(5, GameSetting._LoadInfoDoctor.Count);
    }

    [Fact]
    public void A_small_game_without_a_level_of_its_own_plays_the_first()
    {
        ConnectDB.LoadInfoMiniGamePullPin(2);
        var gift = GameSetting.RewardNum;
        ConnectDB.LoadInfoMiniGamePullPin(999);
        Assert.Equal(1, GameSetting.IDLevelMiniGame);
        // RewardNum is still the very list that level 2 brought, although the number of the level
        // has fallen back to 1; ListRewards differs from it.
        Assert.Same(gift, GameSetting.RewardNum);
        Assert.NotEqual(gift[0], GameSetting.ListRewards[0].quantity);
    }

    /// <summary>
    /// The first number belongs to speciality 1, the last to speciality 5.
    /// </summary>
    private static int[] Doctors() => [.. Enumerable.Range(1, 5).Select(static speciality => GameData.GetDataDoctor(speciality).numDoctor)];

    private void Load(int level)
    {
        _map.Level = level;
        ConnectDB.LoadInfoLevel(level);
    }

    /// <summary>
    /// SetLevelLose takes no level, so _map.Level has to be set before it is called.
    /// </summary>
    private void Lose(int level, int times)
    {
        _map.Level = level;
        for (; times > 0; times--)
        {
            GameSetting.SetLevelLose();
        }
    }
}
