/*
 * Plays the game on a simulated device against a test server and checks what remains of progress,
 * account and time after lost saves, silent servers, damaged files, wrong clocks and play
 * elsewhere. A test sets values through the static members of CloudDevice, lets time pass with
 * Game.Run so that they can be sent, and then starts the device again. After LoseSave only the
 * server's copy is left, so what is read then proves what had arrived there.
 */
using System.Globalization;
using Lumaren.Server;
using Lumaren.Server.Tests;

namespace Lumaren.Sync.Tests;

public sealed class CloudTests : OnlineTests
{
    [Fact]
    public void A_lost_save_finds_its_progress_again()
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        CloudDevice.Purse.CurrentGem = 77;
        DataManager.GetDataModel().achievement.AddScore(4, 30);
        DataManager.Instance.GetDataHospital(1).dataDecorate.SetData(new(3, 1, 1));
        _device.Game.Run(seconds: 6);

        _device.LoseSave();
        _device.Start();
        Assert.Equal((9, 77), (CloudDevice.World.Level, CloudDevice.Purse.CurrentGem));
        Assert.Equal(30, DataManager.GetDataModel().achievement.GetAchievementData(4).Score);
        Assert.Equal(1, DataManager.Instance.GetDataHospital(1).dataDecorate.GetDecorateData(3).Unlock);
        Assert.True(GameUtils.InSceneMap());
    }

    [Fact]
    public void Who_only_looks_has_not_played()
    {
        _device.Start();
        var revision = SyncMemory.Now.revision;
        // Two empty revisions would be equal too, so the last check means something only if there
        // is one now.
        Assert.NotEmpty(revision);
        _device.Game.Run(seconds: 60);
        _device.Start();
        Assert.Equal((revision, false), (SyncMemory.Now.revision, SyncMemory.Now.hasPlayed));
    }

    [Fact]
    public void What_was_done_without_a_server_comes_later_and_a_lost_answer_makes_no_stranger()
    {
        _device.Start();
        // The device is not told that its 50 gems came in, so it may later meet its own copy on
        // the server and must not take it for somebody else's.
        _device.Server.LosesAnswerTo = "user_sync_data";
        CloudDevice.Purse.CurrentGem = 50;
        _device.Game.Run(seconds: 5);
        _device.Server.IsAway = true;
        // Less than the 50 sent before, so a rule that keeps the larger purse would fail at the
        // end.
        CloudDevice.Purse.CurrentGem = 20;
        _device.Game.Run(seconds: 60);

        // Killed, started without a server, and long after that it is there again.
        _device.Start(seconds: 60);
        Assert.Equal(20, CloudDevice.Purse.CurrentGem);
        _device.Server.IsAway = false;
        _device.Game.Run(seconds: 20);
        Assert.False(SyncMemory.Now.hasPlayed);
        _device.LoseSave();
        Assert.Equal(20, GemsAfter(_device.Start()));
    }

    [Fact]
    public void A_server_that_is_back_is_asked_once_and_at_once()
    {
        _device.Server.IsAway = true;
        _device.Start(seconds: 58);
        Assert.False(APIServerManager.Instance.isLogin);
        // Counted before the server returns, so that attempts during its absence don't matter and
        // exactly one login may be added.
        var asked = _device.Server.Logins;
        SupportChat.Service = new HelpBook.Service();
        _device.Server.IsAway = false;
        _device.Game.Run(seconds: 5.5);
        Assert.True(APIServerManager.Instance.isLogin);
        Assert.NotNull(((HelpBook.Service)SupportChat.Service).User);
        _device.Game.Run(seconds: 60);
        Assert.Equal(asked + 1, _device.Server.Logins);
    }

    [Fact]
    public void A_late_answer_for_an_account_that_was_left_is_dropped()
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        _device.Game.Run(seconds: 6);
        var left = DataLoginUtils.SyncUserId;
        // The answer is held back until Release, so it arrives when its account has already been
        // given up.
        _device.Server.Holds = "user_login_by_device_id";
        APIServerManager.Instance.DoLogin();
        _device.Game.Run(seconds: 1);
        APIServerManager.Instance.DoDeleteData();
        _device.Game.Run(seconds: 1);
        var account = DataLoginUtils.SyncUserId;
        _device.Server.Release();
        _device.Game.Run(seconds: 10);
        // If both numbers were the same, the next check could not tell whose answer was taken. The
        // late one would bring back the old number and level 9.
        Assert.NotEqual(left, account);
        Assert.Equal((account, 1), (DataLoginUtils.SyncUserId, CloudDevice.World.Level));
    }

    [Fact]
    public void A_number_that_is_none_keeps_nothing_else_from_being_saved()
    {
        _device.Start();
        // JSON has no number for NaN, so writing this value can fail. The gems must be saved all
        // the same.
        DataManager.GetDataModel().common.SetFloat("strange", float.NaN);
        CloudDevice.Purse.CurrentGem = 50;
        _device.Game.Run(seconds: 15);
        _device.LoseSave();
        Assert.Equal(50, GemsAfter(_device.Start()));
    }

    /// <summary>
    /// Four rows keep account 1: text cut short, an empty file, no file at all, and a secret of a
    /// single character. The last secret is well formed but not this player's, and with it he gets
    /// account 2.
    /// </summary>
    [Theory]
    [InlineData("{ \"sec", 1)]
    [InlineData("", 1)]
    [InlineData(null, 1)]
    [InlineData("{ \"secret\": \"x\" }", 1)]
    [InlineData("{ \"secret\": \"0123456789abcdef0123456789abcdef0123456789abcdef0123456789abcdef\" }", 2)]
    public void Whose_credentials_are_damaged_or_gone_stays_who_he_is_and_only_a_strange_secret_makes_a_new_account(string? damage, int account)
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        var file = Path.Combine(GameFolders.Data, "credentials.json");
        File.Delete(file);
        if (damage is not null)
        {
            File.WriteAllText(file, damage);
        }
        _device.Start();
        Assert.Equal((account, true), (DataLoginUtils.SyncUserId, APIServerManager.Instance.isLogin));
        Assert.Equal(9, CloudDevice.World.Level);
    }

    /// <summary>
    /// Twenty absences of 25 seconds make 500 seconds. One alone would pass within the 40 seconds
    /// allowed below, but the game has to notice that they add up.
    /// </summary>
    [Theory]
    [InlineData(1, 9 * 60 * 60)]
    [InlineData(20, 25)]
    public async Task After_a_long_sleep_or_many_short_absences_the_game_asks_for_the_time(int times, int seconds)
    {
        var clock = new HandClock();
        await using var server = await GameServer.Start(new() { Time = clock });
        _device.Server = new(server.Address);
        var away = TimeSpan.Zero;
        // The date jumps by the time away while the game's own time does not, as when a computer
        // sleeps. It starts in 2020, whatever the server's clock says.
        _device.Date = () => new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero).AddSeconds(Clock.RealTime) + away;
        _device.Start();
        for (var time = 0; time < times; time++)
        {
            away += TimeSpan.FromSeconds(seconds);
            clock.Now += TimeSpan.FromSeconds(seconds);
            _device.Game.Run(seconds: 10);
            clock.Now += TimeSpan.FromSeconds(10);
        }
        Assert.InRange((clock.Now.UtcDateTime - TimeUtils.StableServerTime).TotalSeconds, -40, 40);
    }

    [Fact]
    public void Whoever_opens_the_lid_finds_what_he_has_won_elsewhere_before_he_can_press_Play()
    {
        var away = TimeSpan.Zero;
        _device.Date = () => new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero).AddSeconds(Clock.RealTime) + away;
        _device.Start();
        CloudDevice.World.Level = 5;
        _device.Game.Run(seconds: 6);
        for (var level = 6; level < 9; level++)
        {
            PlayElsewhere(level);
            away += TimeSpan.FromHours(9);
            // Nine hours have passed for the device but only a fifth of a second for the game, and
            // by then the new level must be there.
            _device.Game.Run(seconds: 0.2);
            Assert.Equal(level, CloudDevice.World.Level);
            _device.Game.Run(seconds: 8);
        }
    }

    /// <summary>
    /// The first value is text, and the second is above int.MaxValue, 2147483647. Neither fits into
    /// the purse.
    /// </summary>
    [Theory]
    [InlineData("\"many\"")]
    [InlineData("3000000000")]
    public void A_copy_that_cannot_be_read_whole_changes_nothing(string gems)
    {
        _device.Start();
        (CloudDevice.Purse.CurrentGem, CloudDevice.World.Level) = (77, 9);
        // The world part can be read and comes before the purse. If parts were applied one by one,
        // it could already have changed the level when the purse fails.
        Assert.False(DataSyncUtils.SaveData(Json.Write(new Dictionary<string, string> { ["world1_i"] = "{}", ["currency_i"] = $$"""{ "player_gem": {{gems}} }""" })));
        Assert.Equal((77, 9), (CloudDevice.Purse.CurrentGem, CloudDevice.World.Level));
    }

    /// <summary>
    /// The dates lie ten seconds after the earliest and about an hour before the latest that a
    /// DateTimeOffset can hold, so reckoning a little further back or ahead overflows.
    /// </summary>
    [Theory]
    [InlineData("0001-01-01T00:00:10Z")]
    [InlineData("9999-12-31T23:00:00Z")]
    public void A_clock_that_is_far_off_spoils_no_later_day(string date)
    {
        var begin = DateTimeOffset.Parse(date, CultureInfo.InvariantCulture);
        _device.Date = () => begin.AddSeconds(Clock.RealTime);
        _device.Server.IsAway = true;
        _device.Start();
        CloudDevice.World.Level = 9;
        DailyBonusManager.SaveDailyBonusState();
        _device.Date = null;
        _device.Server.IsAway = false;
        _device.Start(seconds: 20);
        // In the second row the saved bonus day is thousands of years ahead, and yet the bonus
        // check has to give true today.
        Assert.Equal((9, true), (CloudDevice.World.Level, DailyBonusManager.GetTimeDailyBonus()));
    }

    [Fact]
    public async Task After_a_visit_to_another_server_no_old_progress_comes_back()
    {
        await using var elsewhere = await GameServer.Start();
        _device.Start();
        CloudDevice.Purse.CurrentGem = 50;
        _device.Game.Run(seconds: 6);
        var home = _device.Server;
        var account = DataLoginUtils.SyncUserId;

        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        Assert.Equal(50, CloudDevice.Purse.CurrentGem);
        CloudDevice.Purse.CurrentGem = 10;
        _device.Game.Run(seconds: 6);

        _device.Server = home;
        _device.Start();
        Assert.Equal((10, account), (CloudDevice.Purse.CurrentGem, DataLoginUtils.SyncUserId));
    }

    [Theory]
    [InlineData("<html>Please log in</html>")]
    [InlineData("""{ "status": "0", "data": { "user_id": 5, "need_pull": 1, "all_da""")]
    [InlineData("""{ "status": "0", "data": { "user_id": "x", "need_pull": 1, "all_data": "{ \"world1_i\": 5 }" } }""")]
    [InlineData("""{ "status": 1, "data": [], "msg": {} }""")]
    public void A_wrong_answer_changes_nothing_and_what_is_left_goes_when_the_player_leaves(string nonsense)
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        _device.Game.Run(seconds: 6);
        _device.Server.Nonsense = nonsense;
        CloudDevice.World.Level = 10;
        _device.Game.Run(seconds: 30);
        _device.Start(seconds: 30);
        Assert.Equal(10, CloudDevice.World.Level);

        _device.Server.Nonsense = null;
        _device.Game.Run(seconds: 20);
        CloudDevice.World.Level = 11;
        // No time passes between the deed and the end, so quitting itself must send level 11. The
        // lost save then leaves no other source for it.
        _device.Game.World.Quit();
        _device.LoseSave();
        _device.Start();
        Assert.Equal(11, CloudDevice.World.Level);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_played_on_two_devices_is_asked_and_each_answer_holds(bool keepsOwn)
    {
        _device.Start();
        CloudDevice.World.Level = 5;
        _device.Game.Run(seconds: 6);
        PlayElsewhere(level: 7);
        // Now both sides have something the other lacks, level 7 there and 66 gems here, so
        // neither can simply replace the other.
        CloudDevice.Purse.CurrentGem = 66;

        // Nobody is asked in a level, whose end would count for somebody else.
        GameStart.PlayLevel();
        _device.Game.Run(seconds: 20);
        Assert.False(IsAsked);
        UIController.Instance.OpenMap();
        _device.Game.Run(seconds: 20);
        Assert.True(IsAsked);

        // Meanwhile the other device goes on, so an answer to the old question is not enough.
        PlayElsewhere(level: 8);
        _device.Game.Tap("KeepLocal");
        _device.Game.Run(seconds: 12);
        Assert.True(IsAsked);
        _device.Game.Tap(keepsOwn ? "KeepLocal" : "KeepServer");
        _device.Game.Run(seconds: 12);
        // The chosen copy counts whole and nothing is mixed: with the server's, level 8 comes with
        // 0 gems, not with the 66 from here.
        Assert.Equal(keepsOwn ? (5, 66) : (8, 0), Progress);
        Assert.True(GameUtils.InSceneMap());

        _device.LoseSave();
        _device.Start();
        Assert.Equal(keepsOwn ? (5, 66) : (8, 0), Progress);
    }

    [Fact]
    public void Nobody_is_asked_while_a_gift_opens_over_the_map()
    {
        const int WithGift = 10;
        _device.Start();
        CloudDevice.World.Level = 5;
        _device.Game.Run(seconds: 6);
        PlayElsewhere(level: 7);
        CloudDevice.Purse.CurrentGem = 66;
        GameStart.PlayLevel();
        _device.Game.Run(seconds: 3);
        CloudDevice.World.Level = WithGift;
        UIController.Instance.OpenMap();
        for (var second = 0; !IsAsked; second++)
        {
            // Ends the wait with a failure if no question comes within about 40 seconds.
            Assert.InRange(second, 0, 40);
            _device.Game.Run(seconds: 1);
            if (RewardBox.Instance.Exists())
            {
                Assert.False(IsAsked);
                _device.Game.TapAt(new(10, 300));
            }
        }
        _device.Game.Run(seconds: 1);
        _device.Game.Tap("KeepLocal");
        _device.Game.Run(seconds: 1);
        Assert.False(IsAsked);
    }

    private static (int, int) Progress => (CloudDevice.World.Level, CloudDevice.Purse.CurrentGem);

    /// <summary>
    /// Takes the device only for the order of things: the argument, a call of Start, is finished
    /// before the purse is read.
    /// </summary>
    private static int GemsAfter(CloudDevice _) => CloudDevice.Purse.CurrentGem;
}
