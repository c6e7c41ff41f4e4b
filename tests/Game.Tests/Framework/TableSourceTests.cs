/*
 * Checks how the game chooses between downloaded and built-in tables, and what it does with
 * downloads that are damaged or incomplete. Download writes a table into the data folder in the
 * form that the current _stateDatabase expects, so the tests set the state first and note the
 * running version in "VersionApp". They then read the table through its loader, or open the map
 * and play a level with it. The last test covers the text encryption by itself.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Lumaren.Game.Tests.Framework;

public sealed class TableSourceTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(STATEDATABASE.DEV, "1.0", "built in")]
    [InlineData(STATEDATABASE.DEV, "same", "downloaded")]
    [InlineData(STATEDATABASE.LIVE, "same", "downloaded")]
    [InlineData(STATEDATABASE.LIVE, "1.0", "built in")]
    [InlineData(STATEDATABASE.LOCAL, "same", "built in")]
    public void A_table_comes_from_the_download_of_this_version_or_is_the_built_in_one(STATEDATABASE state, string version, string source)
    {
        GameSetting._stateDatabase = state;
        Preferences.SetText("VersionApp", version == "same" ? GameVersion.Text : version);
        Download("Country", """["here"]""");
        // The pattern matches a list with exactly this one entry, so a built-in list of countries
        // cannot pass for the download.
        Assert.Equal(source == "downloaded", TableReader.Read<List<string>>("Country") is ["here"]);
        Assert.NotEmpty(TableReader.Read<List<string>>("CountryT1"));
    }

    [Theory]
    [InlineData(STATEDATABASE.DEV)]
    [InlineData(STATEDATABASE.LIVE)]
    public void A_damaged_download_costs_a_line_in_the_log_and_nothing_else(STATEDATABASE state)
    {
        GameSetting._stateDatabase = state;
        Preferences.SetText("VersionApp", GameVersion.Text);
        Download("Game_config", "");
        Download("Country", "[ ]");
        // Written past Download, this text stays unencrypted in the LIVE state too, so there it is
        // damaged in two ways. The folder exists because Download has made it.
        File.WriteAllText(Path.Combine(GameFolders.Data, "Database", "Hospital.json"), """{ "1": [ { "ID": 1, """);
        Download("MiniGame", """{ "1": null, "2": { "ID": 2 } }""");
        var errors = new List<string>();
        void Hear(string level, string text) => errors.Add(text);
        Log.Written += Hear;
        var (config, hospitals) = (TableGameConfig.LoadLocalCfg(), TableHospitals.LoadLocalCfg());
        Assert.NotEmpty(TableReader.Read<List<string>>("Country"));
        // The tables of countries and small games must be read before Hear is taken off, since
        // their two errors belong to the four counted below.
        Assert.DoesNotContain(TableItemMiniGame.LoadLocalCfg().datas, static row => row is null);
        Log.Written -= Hear;
        Assert.Equal((5, 5), (config.MaxHeart, hospitals[1].Count));
        // One line for each of the four damaged tables.
        Assert.Equal(4, errors.Count);
    }

    /// <summary>Nobody pays for nothing, and the shop opens.</summary>
    [Theory]
    [InlineData("""{ "Gem": [ { "ID": 1, "ListRewardID": [1], "ListReward": [5] } ], "Heart": null }""", false)]
    [InlineData("""{ "Gem": [ { "ID": 1, "ListRewardID": [1], "ListReward": [5] }, { "ID": 2, "Price": 9 }, null ], "Heart": [ { "ID": 3 } ] }""", true)]
    [InlineData("""{ "Gem": [ { "ID": 1, "ListRewardID": [1], "ListReward": [5] }, { "ID": 2, "ListRewardID": [1, 2], "ListReward": [5, 0] } ], "Heart": [ { "ID": 3, "ListRewardID": [4], "ListReward": [-5] } ] }""", true)]
    public void A_delivered_shop_sells_only_what_holds_something(string delivered, bool isUsed)
    {
        GameSetting._stateDatabase = STATEDATABASE.DEV;
        Preferences.SetText("VersionApp", GameVersion.Text);
        Download("IAP_Type_1", delivered);
        var shop = TableStore.LoadLocalCfg();
        // In the first case "Heart" is null and the whole download is refused, even its good gem
        // offer. Otherwise only the offers without a full reward drop out: a quantity of 0 or -5
        // is enough to lose one.
        Assert.Equal(isUsed, shop.Gem.Count == 1);
        Assert.Equal(isUsed, shop.Heart.Count == 0);
        Assert.All(shop.Gem, static item => Assert.NotEmpty(item.Rewards));
    }

    /// <summary>The event stays closed then, and nobody misses a prize or pays for one.</summary>
    [Theory]
    [InlineData("null")]
    [InlineData("""{ "ID": 2 }""")]
    [InlineData("""{ "ID": 2, "List_Reward": [2, 999], "Num_Reward": [5, 1] }""")]
    [InlineData("""{ "ID": 2, "List_Reward": [2], "Num_Reward": [-5] }""")]
    public void Delivered_prizes_end_before_a_row_that_is_none(string row)
    {
        GameSetting._stateDatabase = STATEDATABASE.DEV;
        Preferences.SetText("VersionApp", GameVersion.Text);
        var rows = $$"""[ { "ID": 1, "List_Reward": [2], "Num_Reward": [5] }, {{row}}, { "ID": 3, "List_Reward": [2], "Num_Reward": [5] } ]""";
        Download("Event_Racing_Reward", $$"""{ "Milestones": {{rows}}, "TopBox": {{rows}} }""");
        Download("EventEmergencyRush", $$"""{ "TopBest": {{rows}}, "TopTotal": {{rows}} }""");
        var (race, rush) = (TableEventRacingReward.LoadLocalCfg(), TableEventEmergencyRushReward.LoadLocalCfg());
        // The list is cut at the bad row and not merely cleaned of it: the good row 3 behind it
        // goes as well, which leaves 1 and not 2.
        Assert.Equal((1, 1, 1, 1), (race.Milestones.Count, race.TopBox.Count, rush.TopBest.Count, rush.TopTotal.Count));
    }

    /// <summary>What the next level would miss is there as it is built in.</summary>
    [Theory]
    [InlineData("table_upgrade_1", "Device")]
    [InlineData("table_upgrade_1", "Nurse/1")]
    [InlineData("table_upgrade_1", "Nurse/1/Property1")]
    [InlineData("table_upgrade_1", "Doctor/0/Property1")]
    [InlineData("table_upgrade_1", "AutoDevice/1")]
    [InlineData("table_upgrade_1", "Device/0/Property1")]
    [InlineData("table_upgrade_1", "Device/0/Property2")]
    [InlineData("table_upgrade_1", "Revenue/6")]
    [InlineData("table_upgrade_1", "Revenue/0/Property2")]
    [InlineData("CusOrder_1", "1/CusOrder")]
    [InlineData("UnlockDoctor", "1")]
    [InlineData("StarDeco", "1")]
    [InlineData("ConfigBoxReward", "KeyGameWin")]
    [InlineData("ConfigBoxReward", "SmileMap/Goal")]
    public void A_row_or_value_that_a_delivered_table_lacks_keeps_neither_the_map_nor_a_level_from_opening(string table, string missing)
    {
        GameSetting._stateDatabase = STATEDATABASE.DEV;
        Preferences.SetText("VersionApp", GameVersion.Text);
        var rows = JsonNode.Parse(ConnectDB.LoadBuiltIn(table))!;
        var (node, path) = (rows, missing.Split('/'));
        // Walks down to the parent of the last name. For "Nurse/1/Property1" that is entry 1 of
        // "Nurse", and for "Device" it is the root itself.
        foreach (var name in path[..^1])
        {
            node = node is JsonArray list ? list[int.Parse(name, CultureInfo.InvariantCulture)]! : node[name]!;
        }
        if (node is JsonArray all)
        {
            // Later rows move up by one, and an index that is out of range throws.
            all.RemoveAt(int.Parse(path[^1], CultureInfo.InvariantCulture));
        }
        else
        {
            // Remove returns false for an unknown name, so a path that does not exist fails here
            // instead of testing an untouched table.
            Assert.True(node.AsObject().Remove(path[^1]));
        }
        Download(table, rows.ToJsonString());
        // The configuration has to be loaded after the download is written, or the game would go
        // on with what it read before.
        GameConfigManager.Instance.LoadLocalConfig();
        GameStart.OpenDownloads();
        _game.Run(seconds: 4);
        Assert.True(GameUtils.InSceneMap());
        GameStart.PlayLevel();
        _game.Run(seconds: 8);
        Assert.True(GameSetting.IsRunning);
    }

    [Theory]
    [InlineData("KeyReward", "[]")]
    [InlineData("SmileReward", "[]")]
    [InlineData("SmileReward", """[ { "Boost": 1 } ]""")]
    [InlineData("FaceBook", "[]")]
    public void Boxes_open_and_a_sign_in_pays_whatever_a_delivered_table_lacks(string draw, string rows)
    {
        GameSetting._stateDatabase = STATEDATABASE.DEV;
        Preferences.SetText("VersionApp", GameVersion.Text);
        var table = JsonNode.Parse(ConnectDB.LoadBuiltIn("RewardConfig"))!;
        // Only this one draw is replaced; the rest of the table stays as built in.
        table[draw] = JsonNode.Parse(rows);
        Download("RewardConfig", table.ToJsonString());
        GameConfigManager.Instance.LoadLocalConfig();
        GameStart.OpenDownloads();
        _game.Run(seconds: 4);
        // There is no result to look at: paying out only has to end without an exception.
        LoginFBController.GiveReward();
        DataManager.GetDataModel().currency.currentStepSmile = 1;
        Assert.All([KeyReward.Draw(), SmileReward.Draw()], Assert.NotEmpty);
    }

    [Theory]
    [InlineData("")]
    [InlineData("Grüße aus dem Schnee ❄ 雪")]
    [InlineData("""{ "coins": [1, 2, 3] }""")]
    public void An_encrypted_text_comes_back_with_its_password_only(string text)
    {
        var secret = EncryptUtils.EncryptText(text, "snow");
        Assert.Equal(text, EncryptUtils.DecryptText(secret, "snow"));
        // This matters for the last case, the only text that holds the word.
        Assert.DoesNotContain("coins", secret);
        Assert.NotEqual(secret, EncryptUtils.EncryptText(text, "rain"));
    }

    private static void Download(string table, string text)
    {
        var folder = Directory.CreateDirectory(Path.Combine(GameFolders.Data, "Database")).FullName;
        // A LIVE table is expected to be encrypted and is written that way; in the other states
        // the text goes into the file as it is.
        var live = GameSetting._stateDatabase == STATEDATABASE.LIVE;
        File.WriteAllText(Path.Combine(folder, table + ".json"), live ? EncryptUtils.EncryptStringDefault(text) : text);
    }
}
