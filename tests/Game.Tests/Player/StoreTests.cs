/*
 * Follows values from the stores to their saved texts and to the changes that wait to be
 * synchronised. A DataManagerBase keeps numbers, strings and floats in separate maps, saved under
 * its name with _i, _s or _f. DataSyncUtils.dictDataSync uses the same names and holds changed
 * values in ch and deleted keys in del. Where a second start matters, two games get the same
 * PreferenceStore in turn; elsewhere the tests write texts through Preferences, beneath the
 * stores, and check what the stores make of them.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class StoreTests
{
    [Fact]
    public void A_default_that_is_read_becomes_a_stored_value_and_a_plain_read_stores_nothing()
    {
        using var game = HeadlessGame.Start();
        var store = new DataManagerBase("box");
        Assert.Equal(0, store.GetInt("cups"));
        Assert.False(store.HasKey("cups"));

        // Reading with a default writes it, so the 9 offered next comes too late and 5 stays.
        Assert.Equal(5, store.GetInt("cups", 5));
        Assert.Equal(5, store.GetInt("cups", 9));
        Assert.Equal("""{"cups":5}""", Preferences.GetText("box_i"));
        // The default counts as a change to be sent, just like a value that was set.
        Assert.Equal(5, DataSyncUtils.dictDataSync["box_i"].ch["cups"]);
    }

    [Fact]
    public void What_was_written_is_there_in_the_next_game()
    {
        var progress = new PreferenceStore();
        // The first game is disposed before the second starts, so only the saved texts can carry
        // the values over.
        using (HeadlessGame.Start(progress: progress))
        {
            var data = DataManager.GetDataModel();
            data.currency.CurrentGem = 12;
            data.common.SetFloat("music_volume", 0.25f);
            // Quotes, an umlaut and a character outside Latin show whether escaping survives the
            // way to the text and back.
            data.social.teamName = "Nordlicht \"ü\" 雪";
            DataManager.Instance.GetDataWorldmap(1).Level = 7;
            data.achievement.AddScore(5, 3);
        }
        using (HeadlessGame.Start(progress: progress))
        {
            var data = DataManager.GetDataModel();
            Assert.Equal(12, data.currency.CurrentGem);
            Assert.Equal(0.25f, data.common.GetFloat("music_volume"));
            Assert.Equal("Nordlicht \"ü\" 雪", data.social.teamName);
            Assert.Equal(7, GameData.OnGetLevel());
            Assert.Equal(3, data.achievement.GetAchievementData(5).Score);
            // Achievements have no map suffix: each record stands under its id and repeats it
            // inside.
            Assert.Equal("""{"5":{"id":5,"sc":3,"lv":0,"re":0}}""", Preferences.GetText("achievement"));
        }
    }

    [Theory]
    [InlineData("""{"level":3""")]
    [InlineData("")]
    public void A_text_that_cannot_be_read_is_kept_aside_and_the_last_good_one_comes_back(string damaged)
    {
        var progress = new PreferenceStore();
        using (HeadlessGame.Start(progress: progress))
        {
            DataManager.Instance.GetDataWorldmap(1).Level = 30;
            DataManager.GetDataModel().achievement.AddScore(2, 9);
        }
        using (HeadlessGame.Start(progress: progress))
        {
            // A start that reads the texts finds them good.
            Assert.Equal(30, GameData.OnGetLevel());
            Assert.Equal(9, DataManager.GetDataModel().achievement.GetAchievementData(2).Score);
        }
        // Written between two games, after a start has read the good texts, so that there is a
        // last good one to go back to.
        progress.Set("world1_i", damaged);
        progress.Set("achievement", "�");
        using (HeadlessGame.Start(progress: progress))
        {
            Assert.Equal(30, GameData.OnGetLevel());
            // This saves world1_i anew, and the damaged text must still be found under its own key
            // afterwards.
            DataManager.Instance.GetDataWorldmap(1).Level++;
            Assert.Equal(9, DataManager.GetDataModel().achievement.GetAchievementData(2).Score);
            Assert.Equal(damaged, Preferences.GetText("world1_i_damaged"));
        }
    }

    /// <summary>Whatever stands in the stores, the player comes to the map and can begin a level.</summary>
    [Theory]
    [InlineData("world1_i", """{"level":-5,"HospitalUnlocked":10000,"WorldmapKeys":-3}""")]
    [InlineData("world1_i", """{"level":10000}""")]
    [InlineData("currency_i", """{"player_heart":999999,"player_gem":-5}""")]
    [InlineData("currency_s", """{"KeyTimeHeart":"soon","KeyTimeInfinity":"9999/12/31 23:59:59"}""")]
    [InlineData("hospital1_s", """{"Doctor1":"nobody"}""")]
    [InlineData("hospital1_f", """{"DeviceSlot7":-1}""")]
    [InlineData("achievement_s", """{"list_unlocked_patient":"[1,"}""")]
    [InlineData("CurrentHosp", "0")]
    [InlineData("CurrentHosp", "9")]
    public void Values_that_cannot_be_do_not_stop_the_game(string key, string value)
    {
        var progress = new PreferenceStore();
        // Stored before the start, as if an earlier game had left it behind.
        progress.Set(key, value);
        using var game = HeadlessGame.Start(progress: progress);
        // One case ends at 9999/12/31 23:59:59, the last second a DateTime can hold, where adding
        // another 60 would overflow.
        HeartController.AddTimeSecondsInfinity(60, raiseEvents: true);
        GameStart.OpenDownloads();
        game.Run(seconds: 10);
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        // Whatever was stored, 999999 lives included, the number must lie between 1 and the limit.
        Assert.InRange(HeartController.GetCurrentHeart(), 1, HeartController.GetMaxHeart());

        GameStart.PlayLevel();
        game.Run(seconds: 1);
        // Drawn as well, since a value used just for the picture might otherwise never be touched.
        game.World.Draw(new DrawBatch());
        Assert.NotEmpty(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void Deleting_reaches_every_map_that_holds_the_key()
    {
        using var game = HeadlessGame.Start();
        var store = new DataManagerBase("box");
        store.SetInt("key", 1);
        store.SetString("key", "one");
        // The key stands in the map of numbers and in that of strings, and one call removes both.
        // The float map never held it and gets no entry.
        store.Delete("key");
        // A key that no map holds leaves no trace in the deletions.
        store.Delete("other");
        Assert.False(store.HasKey("key"));
        Assert.Equal(["key"], DataSyncUtils.dictDataSync["box_i"].del);
        // Deleting also withdraws the change that was waiting, so the key is not sent as both set
        // and deleted.
        Assert.Empty(DataSyncUtils.dictDataSync["box_i"].ch);
        Assert.Equal(["key"], DataSyncUtils.dictDataSync["box_s"].del);
        Assert.False(DataSyncUtils.dictDataSync.ContainsKey("box_f"));
    }

    [Fact]
    public void What_belongs_to_the_device_is_never_sent()
    {
        using var game = HeadlessGame.Start();
        var common = DataManager.GetDataModel().common;
        common.SetString("country", "CH");
        common.SetString("player_name", "Mira");
        // Both were set in the same store, but "country" is missing from the changes.
        Assert.Equal(["player_name"], DataSyncUtils.dictDataSync["common_s"].ch.Keys);
    }

    [Fact]
    public void A_restore_from_the_cloud_is_read_by_every_store()
    {
        using var game = HeadlessGame.Start();
        var data = DataManager.GetDataModel();
        // Values are set first so that the stores already hold some of their own when the texts
        // beneath them are replaced.
        data.social.TeamID = 1;
        data.eventEmergencyRush.SetInt("score", 1);
        DataManager.Instance.GetDataWorldmap(1).Level = 2;
        Preferences.SetText("social_i", """{"TeamID":44}""");
        Preferences.SetText("EventEmergencyRush_i", """{"score":7}""");
        Preferences.SetText("world1_i", """{"level":12}""");
        // Makes the stores read again, so that the restored 44, 7 and 12 replace the values set
        // above.
        data.LoadAllDatas();
        Assert.Equal(44, data.social.TeamID);
        Assert.Equal(7, data.eventEmergencyRush.GetInt("score"));
        Assert.Equal(12, GameData.OnGetLevel());
    }

    [Fact]
    public void The_access_token_stays_out_of_every_stored_text()
    {
        using var game = HeadlessGame.Start();
        Preferences.SetText("social_s", """{"fbToken":"old secret","fbName":"Mira"}""");
        var social = DataManager.GetDataModel().social;
        // Reading still yields the token found in an old text, but the text is then rewritten
        // without it, and the name beside it stays.
        Assert.Equal("old secret", social.fbToken);
        Assert.Equal("""{"fbName":"Mira"}""", Preferences.GetText("social_s"));
        social.fbToken = "new secret";
        Assert.Equal("new secret", social.fbToken);
        // A newly set token must not wait among the changes either.
        Assert.DoesNotContain(DataSyncUtils.dictDataSync, pair => pair.Value.ch.ContainsKey("fbToken"));
    }

    [Fact]
    public void Upgrades_are_records_of_their_hospital_and_come_back_from_their_short_form()
    {
        using var game = HeadlessGame.Start();
        var hospital = DataManager.Instance.GetDataHospital(2);
        // Without a stored record, an upgrade answers with level 1 and no effects, not with level
        // 0.
        Assert.Equal(new(3, 1, 0, 0), hospital.dataUpgrade.GetUpgradeData(3));
        hospital.dataUpgrade.SetData(new(3, 2, 5, 6));
        Assert.Equal("""{"3":{"id":3,"lvl":2,"eff":5,"effgp":6}}""", Preferences.GetText("upgrade_hospital2"));
        // The short form drops the names and relies on the order id, lvl, eff, effgp.
        Assert.Equal("""{"3":[3,2,5,6]}""", hospital.dataUpgrade.UpgradeDataToJson());
        // Entry 4 has three values instead of four and is left out, so the result equals the text
        // with upgrade 3 alone.
        Assert.Equal(Preferences.GetText("upgrade_hospital2"), DataSyncUtils.GetUpgradeNewDataJson("""{"3":[3,2,5,6],"4":[4,1,0]}"""));
        Assert.DoesNotContain("upgrade_", DataSyncUtils.ToJson(), StringComparison.Ordinal);
    }
}
