/*
 * Checks the JSON tables under tables/, partly by reading them strictly through TableTypes and
 * partly by running the game's own loaders over them. The headless game, the fault list and the
 * current place belong to the instance, and xUnit makes a new instance for each test. A test names
 * the spot it is at in _place, then Check, Fault and the log listener add lines to _faults. The
 * closing Report turns a non-empty list into one failure, so a new test must end with it or its
 * collected faults go unnoticed.
 */
using System.Collections;
using System.Text.Json;

namespace Lumaren.Game.Tests.Framework;

/// <summary>Finds what is wrong in content/tables. Each fault is one line that names its table.</summary>
public sealed class TableTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly List<string> _faults = [];
    /// <summary>
    /// Goes in front of a fault when the fault is added, so it must be set before the check. A
    /// logged error gets whatever place was set last.
    /// </summary>
    private string _place = "start";

    /// <summary>
    /// Field initializers run before the constructor body, so the game has already started here and
    /// errors logged during its start are not collected.
    /// </summary>
    public TableTests() => Log.Written += Hear;

    public void Dispose()
    {
        // Log.Written is static: without this step it would keep the finished instance alive and
        // go on calling it during later tests.
        Log.Written -= Hear;
        _game.Dispose();
    }

    [Fact]
    public void Every_table_has_the_columns_of_its_rows_and_rewards_that_exist()
    {
        // Sorting keeps the fault lines in the same order from run to run.
        foreach (var path in ContentStore.Shared.Files("tables/").Order())
        {
            _place = Path.GetFileNameWithoutExtension(path);
            // Caught per table, so that one unreadable table does not hide the faults of the next.
            // An unknown table name arrives here too, because TableTypes.Read reports it as a
            // JsonException.
            try
            {
                CheckRewards(TableTypes.Read(_place));
            }
            catch (JsonException wrong)
            {
                Fault(wrong.Message);
            }
        }
        Report();
    }

    [Fact]
    public void Everything_that_the_game_reads_is_there()
    {
        // The results of the loaders are not looked at. A load counts as failed when it throws or
        // logs an error, which Hear turns into a fault.
        World.Place(new SceneObject("tables") { new GameConfigManager() });
        ConnectDB.LoadDataGame();
        ConnectDB.LoadFashionName();
        ConnectDB.LoadSetFashionIAP();
        ConnectDB.LoadCountry();
        ConnectDB.LoadCountryT1();
        ConnectDB.LoadConfigTypeUser();
        ConnectDB.LoadIAPPrice();
        ConnectDB.LoadInfoTestButton("");
        ConnectDB.LoadDataAdsInterRemote();
        ConnectDB.LoadDataAdsInterEndLess();
        TableSeasonPassReward.LoadLocalCfg();
        TableSeasonPassIAP.LoadLocalCfg();
        foreach (var hospital in Hospitals())
        {
            _place = $"hospital {hospital.ID}";
            // LoadInfoLevel and LoadDataDecorate are not handed the hospital, so it and the mode
            // are set before they are called.
            GameSetting.IDHospital = hospital.ID;
            GameSetting.ModeGameplay = PlayKind.Level;
            // The levels of a hospital begin one above its UnlockLevel: with 30, the first is 31.
            ConnectDB.LoadInfoLevel(hospital.UnlockLevel + 1);
            ConnectDB.LoadInfoItem(hospital.ID);
            ConnectDB.LoadInfoDoctor(hospital.ID);
            ConnectDB.LoadDataDecorate();
            ConnectDB.LoadInfoMiniGameEndless(hospital.ID);
            ConnectDB.LoadInfoEmergencyRush(hospital.ID);
            // The mode changes before the second LoadInfoLevel, so that level 1 is loaded as a
            // rush.
            GameSetting.ModeGameplay = PlayKind.Rush;
            ConnectDB.LoadInfoLevel(1);
        }
        Report();
    }

    [Fact]
    public void Every_switch_can_be_read()
    {
        World.Place(new SceneObject("switches") { new DataController() });
        DataController.Instance!.SetVersionInfo(isLocal: true);
        Report();
    }

    [Fact]
    public void Every_level_can_be_played_and_asks_only_for_what_is_open()
    {
        foreach (var hospital in Hospitals())
        {
            // Read throws if a table cannot be read, which ends this test at once instead of
            // adding a fault.
            var levels = Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital.ID);
            var arrivals = Read<Dictionary<int, TableinfoCus>>("TimeCus_" + hospital.ID);
            var orders = Read<Dictionary<int, TableCusOrder>>("CusOrder_" + hospital.ID);
            var stations = Read<Dictionary<int, List<TableLevelUnlock>>>("LevelUnlock_Hosp" + hospital.ID)[1];
            // With UnlockLevel 30 and TotalLevel 40 this runs from 31 to 70, both included.
            for (var level = hospital.UnlockLevel + 1; level <= hospital.UnlockLevel + hospital.TotalLevel; level++)
            {
                _place = $"hospital {hospital.ID}, level {level}";
                // The row must be in all three tables. The checks below use row, pace and wishes,
                // so a level that lacks one is reported once and skipped.
                if (!levels.TryGetValue(level, out var row) || !arrivals.TryGetValue(level, out var pace) || !orders.TryGetValue(level, out var wishes))
                {
                    Fault("a row is missing");
                    continue;
                }
                // A station that unlocks at this very level already counts as open.
                var open = stations.Where(station => station.Lv_unlock <= level).Select(static station => station.ID_Order).ToHashSet();
                Check(row.Level == level, "its row has another number");
                // Equal neighbours pass and zero does not: 3, 3, 5 is accepted, 0, 1, 2 is a
                // fault.
                Check(0 < row.Goal1 && row.Goal1 <= row.Goal2 && row.Goal2 <= row.Goal3, "the goals do not rise");
                // Mode 1 must have a time to end by, any other mode a number of patients.
                Check(row.Mode == 1 ? row.Time > 0 : row.Cus > 0, "it has no end");
                // Applies where healed patients are the goal and the mode is not 1. The highest of
                // the three third goals counts: 12, 15 and 10 need a Cus of at least 15.
                Check(row.Mode == 1 || row.Type != GoalType.PatientsHealed || new[] { row.Goal3, row.Type1_Goal3, row.Type2_Goal3 }.Max() <= row.Cus,
                    "it wants more patients than come");
                Check(row.Weather.Count == 2, "the weather needs two numbers");
                Check(pace is { TimeWait: > 0, TimeInit: > 0, ListCusWays.Count: > 0, ListTimeInitWay.Count: > 0 }, "nobody comes, or nobody waits");
                CheckWishes(wishes, open);
            }
        }
        Report();
    }

    [Fact]
    public void Doctors_come_in_another_order_to_each_hospital()
    {
        HashSet<string> orders = [];
        foreach (var (hospital, doctors) in Read<Dictionary<int, List<TableinfoDoctor>>>("UnlockDoctor"))
        {
            _place = $"hospital {hospital}";
            // Sorted by unlock level, so this is the order in which the doctors come and not their
            // order in the table.
            int[] order = [.. doctors.OrderBy(static doctor => doctor.Lv_unlock).Select(static doctor => doctor.ID)];
            // The range needs at least two doctors and throws with fewer.
            Check(order[..2] is [1, 2], "it does not begin with the first two specialities");
            // Add returns false for a string it already holds. The space keeps 1, 12 apart from
            // 11, 2.
            Check(orders.Add(string.Join(' ', order)), "another hospital has the same order");
            Check(doctors.TrueForAll(static doctor => doctor.Lv_unlock < doctor.LevelUnlockBs), "a second doctor comes before the first");
            // Pairs each doctor with the next in table order, not in unlock order. Levels 5, 9, 9
            // fail at the second pair, since equal levels do not pass.
            Check(doctors.Zip(doctors.Skip(1)).All(static pair => pair.First.LevelUnlockBs < pair.Second.LevelUnlockBs),
                "second doctors do not come by their speciality");
        }
        Report();
    }

    [Fact]
    public void Every_ward_can_be_held_from_its_first_run_to_its_last_level()
    {
        World.Place(new SceneObject("tables") { new GameConfigManager() });
        var runs = TableGameMinigameEndLess.LoadLocalCfg().datas;
        foreach (var hospital in Hospitals())
        {
            // Each hospital from Hospitals() needs a run with its ID, because LevelUnlock is read
            // from the result without a null check.
            var run = runs.Find(run => run.Hos == hospital.ID)!;
            var levels = Read<Dictionary<int, TableGameplay>>("GamePlayEndLess_" + hospital.ID);
            var arrivals = Read<Dictionary<int, TableinfoCus>>("TimeCusEndLess_" + hospital.ID);
            var orders = Read<Dictionary<int, TableCusOrder>>("CusOrderEndLess_" + hospital.ID);
            var stations = Read<Dictionary<int, List<TableLevelUnlock>>>("LevelUnlock_Hosp" + hospital.ID)[1];
            // Begins at the first entry of LevelUnlock and goes on to the hospital's last level,
            // so the endless tables need a row for each level between.
            for (var level = run.LevelUnlock[0]; level <= hospital.UnlockLevel + hospital.TotalLevel; level++)
            {
                _place = $"hospital {hospital.ID}, run at level {level}";
                if (!levels.ContainsKey(level) || !arrivals.ContainsKey(level) || !orders.TryGetValue(level, out var wishes))
                {
                    Fault("a row is missing");
                    continue;
                }
                CheckWishes(wishes, stations.Where(station => station.Lv_unlock <= level).Select(static station => station.ID_Order).ToHashSet());
            }
        }
        Report();
    }

    [Fact]
    public void Every_rank_of_every_upgrade_has_its_price_and_values()
    {
        foreach (var hospital in Hospitals())
        {
            var table = Read<UpgradeData>(UpgradeData.TABLE_NAME + hospital.ID);
            List<UpgradeItemData>[] lists = [table.Nurse, table.Doctor, table.AutoDevice, table.Device, table.Revenue, table.Patience];
            // The place starts again at 1 in each of the six lists, so an ID has to be unique
            // within its list but not across them.
            foreach (var (row, place) in lists.SelectMany(static rows => rows.Select(static (row, index) => (row, index + 1))))
            {
                _place = $"hospital {hospital.ID}, {row.Group} {row.NameKey}";
                Check(row.ID == place, "its ID is not its place in the list");
                // A MaxRank of 2 to 6 passes. The first rank has no price, which leaves one to
                // five steps to buy: MaxRank 4 needs three prices.
                Check(row.MaxRank is > 1 and < 7, "there are at most five steps");
                Check(row.Price.Count == row.MaxRank - 1, "it needs a price for each step");
                // How values add up to ranks depends on the group. A Device with 2 and 3 values
                // has 2 + 3 - 1 = 4 ranks, while Patience takes the longer of its two lists.
                // Doctor rows take MaxRank itself, so the check below holds for them whatever
                // their values.
                var ranks = row.Group switch
                {
                    "Device" => row.Property1.Count + row.Property2.Count - 1,
                    "Patience" => Math.Max(row.Property1.Count, row.Property2.Count),
                    "Doctor" => row.MaxRank,
                    _ => row.Property1.Count,
                };
                Check(ranks == row.MaxRank, $"it has values for {ranks} ranks");
            }
        }
        Report();
    }

    [Fact]
    public void What_tables_name_exists()
    {
        var skins = new Figure("people").Model.SkinNames.ToHashSet();
        var looks = Read<Dictionary<int, IDPatientData>>("Patient_ID");
        Check(looks.Values.All(look => skins.Contains(look.skinName)), "a patient has no skin");
        Check(Read<Dictionary<int, PatientItemData>>("Patient_1").Values.All(page => page.ListPatient.TrueForAll(looks.ContainsKey)), "the album shows strangers");
        foreach (var name in Read<Dictionary<string, List<string>>>("Audio").Values.SelectMany(static names => names))
        {
            // IsDefined compares a string with the member names exactly, including upper and lower
            // case.
            Check(Enum.IsDefined(typeof(AudioType), name), $"there is no sound \"{name}\"");
        }
        var products = Read<TableStore>("IAP_Type_1").GreatDeals.ConvertAll(static product => product.ID);
        // An offer must point to a product among the GreatDeals of IAP_Type_1, so that table is
        // read first.
        Check(Read<Dictionary<int, TableGreatDealsItem>>("IAP_Offer_ABtest").Values.All(step => products.Contains(step.IDPackDefault)), "a great deal has no product");
        Report();
    }

    /// <summary>
    /// Takes the list under key 1 and leaves out hospitals whose ComingSoon is not 0, so their
    /// tables may still have gaps in the tests that loop over this list.
    /// </summary>
    private static List<HospitalItemData> Hospitals() => [.. TableHospitals.LoadLocalCfg()[1].Where(static hospital => hospital.ComingSoon == 0)];

    private T Read<T>(string table)
    {
        _place = table;
        // T must be the type that TableTypes enters for this name, otherwise the cast throws.
        return (T)TableTypes.Read(table);
    }

    private void Report() => Assert.True(_faults.Count == 0, string.Join('\n', _faults));

    /// <summary>
    /// Lets errors fail the test even where the game catches them and carries on. Other levels are
    /// ignored.
    /// </summary>
    private void Hear(string level, string text) => Check(level != "error", text);

    private void Fault(string text) => _faults.Add($"{_place}: {text}");

    /// <summary>Single things must be open already; groups are made of them.</summary>
    private void CheckWishes(TableCusOrder wishes, HashSet<int> open)
    {
        // Check must stay below AllCus, while the orders may use it up: with 20 patients, orders
        // of 8, 7 and 5 pass and a Check of 20 does not.
        Check(wishes.Check < wishes.AllCus && wishes.CusOrder.Sum() <= wishes.AllCus, "there are more wishes than patients");
        // Orders 201 to 203 and 301 to 303 are the groups and need no station of their own. Any
        // other order must be in open, and each one that is not gives its own fault.
        foreach (var order in wishes.List_ID_Order.Where(order => order is not ((> 200 and < 204) or (> 300 and < 304)) && !open.Contains(order)))
        {
            Fault($"nothing provides order {order} yet");
        }
    }

    private void Check(bool holds, string fault)
    {
        if (!holds)
        {
            Fault(fault);
        }
    }

    /// <summary>Looks through all rows for rewards.</summary>
    private void CheckRewards(object? value)
    {
        // Must come before the test for IEnumerable, which a dictionary also passes. It would then
        // yield key-value pairs, which are structs, and the walk would end there without seeing
        // the rows.
        if (value is IDictionary map)
        {
            CheckRewards(map.Values);
        }
        else if (value is IEnumerable list and not string)
        {
            foreach (var each in list)
            {
                CheckRewards(each);
            }
        }
        else if (value is GameRewardItem reward)
        {
            // The cast accepts any number, so IsDefined is what finds a type without a member.
            Check(Enum.IsDefined((REWARD_TYPE)reward.type), $"there is no reward of type {reward.type}");
        }
        else if (value?.GetType() is { IsClass: true } type && type.Assembly == typeof(GameRewardItem).Assembly)
        {
            // Only classes from the game's own assembly are opened, so null, strings and numbers
            // end the walk. Visited objects are not remembered: the data must be a tree, as
            // deserialized JSON is.
            foreach (var field in type.GetFields())
            {
                CheckRewards(field.GetValue(value));
            }
            // Properties are limited to reward lists, so other getters are not run.
            foreach (var rewards in type.GetProperties().Where(static property => property.PropertyType == typeof(List<GameRewardItem>)))
            {
                CheckRewards(rewards.GetValue(value));
            }
        }
    }
}
