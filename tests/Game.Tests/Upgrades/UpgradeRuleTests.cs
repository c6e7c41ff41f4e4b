/*
 * Checks the arithmetic of upgrades, first in UpgradeRules with small made-up rows, then with the
 * game's own tables. The later tests need a HeadlessGame, because ranks and loaded tables live in
 * GameData, GameSetting and GameConfigManager. There the order matters: a table is loaded first,
 * then ranks are raised, and only then are the values read.
 */
namespace Lumaren.Game.Tests.Upgrades;

public sealed class UpgradeRuleTests
{
    /// <summary>
    /// With prices 100 and 200 and a step of 50, rank 3 costs 200 + 50 = 250 and rank 5 costs 200 +
    /// 3 * 50 = 350. Rank 0 costs as much as the first.
    /// </summary>
    [Theory]
    [InlineData(1, 100)]
    [InlineData(2, 200)]
    [InlineData(3, 250)]
    [InlineData(5, 350)]
    [InlineData(0, 100)]
    public void Ranks_beyond_the_list_cost_a_fixed_step_more(int rank, int price) =>
        Assert.Equal(price, UpgradeRules.Price(new() { Price = [100, 200], PlusPrice = 50 }, rank));

    /// <summary>
    /// The first entry of seconds is a time, the later ones are percentages off the time before:
    /// 20, then 18, then 16.2. They start only when the places are used up, so three places keep 30
    /// seconds up to rank 3 and rank 4 brings 27.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, new[] { 20, 10, 10 }, "20 18 16.2")]
    [InlineData(new[] { 1, 2, 3 }, new[] { 30, 10 }, "30 30 30 27")]
    [InlineData(new[] { 1, 2, 3 }, new[] { 30 }, "30 30 30")]
    public void A_station_gets_places_first_and_then_faster(int[] places, int[] seconds, string expected)
    {
        var item = new UpgradeItemData { Property1 = [.. places], Property2 = [.. seconds] };
        var (slots, time) = ((float)places[0], (float)seconds[0]);
        var times = new List<string> { $"{time:0.#}" };
        // Places and seconds share their first rank, so the last rank is the sum of both lengths
        // less one.
        for (var rank = 2; rank < places.Length + seconds.Length; rank++)
        {
            (slots, time) = UpgradeRules.Station(item, rank, slots, time);
            // Beyond the list the last number of places stays.
            Assert.Equal(places[Math.Min(rank, places.Length) - 1], slots);
            times.Add(FormattableString.Invariant($"{time:0.#}"));
        }
        Assert.Equal(expected, string.Join(' ', times));
    }

    [Fact]
    public void Pay_rises_step_by_step_and_halves_go_to_the_even_neighbour()
    {
        var item = new UpgradeItemData { Property1 = [0, 10, 10], Property2 = [15] };
        // Ten percent on 15 gives 16.5, which becomes 16. Ten percent on that gives 17.6, which
        // becomes 18.
        var second = UpgradeRules.Revenue(item, 2, 15);
        Assert.Equal((16, 18), (second, UpgradeRules.Revenue(item, 3, second)));
        // A rank beyond the list uses its last percentage.
        Assert.Equal(18, UpgradeRules.Revenue(item, 9, second));
    }

    /// <summary>
    /// At rank 3 the third entry counts: 2 from the first list for ID 1, 9 from the second list for
    /// ID 2. If the second list is empty, the first one serves again.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0, 1, 2 }, new[] { 0, 5, 9 }, 2)]
    [InlineData(2, new[] { 0, 1, 2 }, new[] { 0, 5, 9 }, 9)]
    [InlineData(2, new[] { 0, 1, 2 }, new int[0], 2)]
    public void The_first_comfort_brings_chairs_and_the_others_seconds(int id, int[] first, int[] second, int brings) =>
        Assert.Equal(brings, UpgradeRules.Patience(new() { ID = id, Property1 = [.. first], Property2 = [.. second] }, 3));

    /// <summary>
    /// At the level's own rank the time is 10. Two ranks more save 2 seconds. Five more would leave
    /// 5, but Property2 stops it at 7. Below the level it is 30.
    /// </summary>
    [Theory]
    [InlineData(2, 4, 30)]
    [InlineData(4, 4, 10)]
    [InlineData(6, 4, 8)]
    [InlineData(9, 4, 7)]
    public void A_doctor_below_the_level_takes_much_longer(int rank, int difficulty, float seconds) =>
        Assert.Equal(seconds, UpgradeRules.BedTime(new() { Property1 = [10], Property2 = [7] }, rank, difficulty));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whenever_a_level_asks_for_trained_doctors_all_who_have_come_can_be_trained(int hospital)
    {
        using var game = HeadlessGame.Start();
        // A level fails if a doctor who has come by then is below its difficulty and his training
        // opens only at a later level.
        foreach (var (level, row) in TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital))
        {
            (GameSetting.IDHospital, DataManager.Instance.GetDataWorldmap(1).Level) = (hospital, level);
            ConnectDB.LoadOffers(hospital);
            // Some are chosen on the map, just before the level in which they begin.
            Assert.DoesNotContain(GameConfigManager.Instance.upgradeData.Doctor, doctor =>
                GameSetting._LoadInfoDoctor[doctor.ID - 1].Lv_UnlockBs <= level && UpgradeValues.RankOf(doctor) < row.Difficulty && level < doctor.LevelUnlock);
        }
    }

    [Fact]
    public void The_nurse_gets_faster_with_every_pair_of_shoes_and_no_faster_than_the_last()
    {
        using var game = HeadlessGame.Start();
        var nurse = GameConfigManager.Instance.upgradeData.Nurse;
        nurse.Add(new() { Property1 = [2, 3, 4] });
        nurse.Add(new() { Property1 = [100, 10, 10, 10] });
        // Each percentage builds on the speed before: 100, 110, 121, 133.1. Rank 5 has no entry
        // and changes nothing.
        float[] speeds = [100, 110, 121, 133.1f, 133.1f];
        for (var rank = 1; rank <= speeds.Length; rank++)
        {
            GameData.SetRankUpgrade("RankNurseItem12", rank);
            Assert.Equal(speeds[rank - 1], GameData.GetSpeedNurse(), 0.01f);
        }
        GameData.SetRankUpgrade("RankNurseItem11", 7);
        Assert.Equal(4, GameData.GetNumTray());
    }

    [Fact]
    public void Settings_of_the_level_follow_the_hospital_that_was_loaded_last()
    {
        using var game = HeadlessGame.Start();
        // Hospital 3 is loaded only to leave something behind that the second load has to replace.
        UpgradeData.LoadLocalCfg(3);
        var table = UpgradeData.LoadLocalCfg(1);
        Assert.Equal((table.Device.Count, table.Revenue.Count), (GameSetting.DeviceSpeed.Count, GameSetting.RevenueCoin.Count));
        Assert.Equal((2, 4), (GameSetting.DeviceSlot[1], GameSetting.DeviceSpeed[1]));
    }

    [Fact]
    public void What_was_bought_counts_in_the_next_level()
    {
        using var game = HeadlessGame.Start();
        // The same table goes into the game and into the test, so the rows raised below are those
        // the game looks up.
        var table = GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(1);
        var (beds, pills, chairs, plant, bones) = (table.Device[0], table.Revenue[0], table.Patience[0], table.Patience[1], table.Doctor[0]);
        foreach (var item in (UpgradeItemData[])[beds, beds, pills, chairs, plant, bones])
        {
            UpgradeValues.Raise(item);
        }
        // Bed times depend on rank and difficulty, so they are stored after the raising. The
        // trained first doctor needs 6 seconds, the untrained second 12.
        UpgradeValues.StoreBedTimes(table, difficulty: 2);
        Assert.Equal((4, 12), (GameData.GetSlot(1, 0), GameData.GetRevenue(1, 0)));
        Assert.Equal((1, 3), (GameData.GetPatience(1, 0), GameData.GetPatience(2, 0)));
        Assert.Equal((6, 12), (GameData.GetSpeedHealing(1, 0), GameData.GetSpeedHealing(2, 0)));
    }
}
