/*
 * Brings two hospitals together under one name and checks which one goes on, who is asked, and
 * what each device and server still has. The device in _device runs and the one in _other is
 * stopped; Go swaps them, so the static values of CloudDevice then speak of the other one. Many
 * tests begin with Visit, after which the guest's device runs and Ada's waits. They then sign in,
 * answer or press Back, let time pass, and compare the question, the level and the login type,
 * which is 1 for a name and 0 for a guest.
 */
using Lumaren.Server;
using Lumaren.Server.Accounts;

namespace Lumaren.Sync.Tests;

/// <summary>Ada has won eight levels at home, and comes to a device on which somebody else has played, or nobody yet.</summary>
public sealed class MeetingTests : OnlineTests, IDisposable
{
    /// <summary>Where nobody plays now.</summary>
    private CloudDevice _other = null!;

    /// <summary>
    /// Releases the device that waits at the end, whichever of both that is after the swaps. Each
    /// test has to set _other before it ends, through Visit or by itself.
    /// </summary>
    public void Dispose() => _other.Dispose();

    /// <summary>
    /// An empty answer stands for the Back key: the guest stays at 5 and home at 9. KeepServer
    /// brings 9 here, and KeepLocal takes 5 to the account, so that home has 5 as well.
    /// </summary>
    [Theory]
    [InlineData("", 5, 9, 0)]
    [InlineData("KeepServer", 9, 9, 1)]
    [InlineData("KeepLocal", 5, 5, 1)]
    public void Whoever_signs_in_where_somebody_else_has_played_may_leave_both_hospitals_as_they_are(string answer, int here, int atHome, int loginType)
    {
        Visit(level: 5);
        var guest = DataLoginUtils.SyncUserId;
        SignIn(isNew: false);
        Assert.Equal((true, 5), (IsAsked, CloudDevice.World.Level));

        // Whoever is gone before he has answered has never come in.
        _device.Start();
        Assert.Equal((false, 5, guest), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncUserId));
        SignIn(isNew: false);
        if (answer.Length > 0)
        {
            Game.Tap(answer);
        }
        else
        {
            Game.Press(Key.Back);
        }
        Game.Run(seconds: 12);
        _device.Start();
        Assert.Equal((false, here, loginType), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        Assert.Equal(loginType == 0, guest == DataLoginUtils.SyncUserId);
        _device.LoseSave();
        _device.Start();
        Assert.Equal(here, CloudDevice.World.Level);
        Go();
        Assert.Equal(atHome, CloudDevice.World.Level);
    }

    /// <param name="answer">Which hospital Ada plays on with.</param>
    /// <param name="lost">This answer of the server doesn't arrive, and she is asked again.</param>
    /// <param name="again">What she says then.</param>
    [Theory]
    [InlineData("KeepServer", null, null, 9, 7)]
    [InlineData("KeepLocal", null, null, 7, 9)]
    [InlineData("KeepServer", "user_login_by_cloud_username", "KeepServer", 9, 7)]
    [InlineData("KeepServer", "user_login_by_cloud_username", "KeepLocal", 7, 9)]
    [InlineData("KeepLocal", "user_login_by_cloud_username", "KeepLocal", 7, 9)]
    [InlineData("KeepLocal", "user_sync_data", null, 7, 9)]
    public void What_gives_way_stays_by_a_second_name(string answer, string? lost, string? again, int level, int other)
    {
        Visit(level: 7);
        SignIn(isNew: false);
        // With null nothing is lost. In the fourth row the server may already have acted on
        // KeepServer when she decides for KeepLocal, and the later answer has to hold.
        _device.Server.LosesAnswerTo = lost;
        Game.Tap(answer);
        Game.Run(seconds: 12);
        if (again is not null)
        {
            Game.Tap("Common/OK");
            Game.Run(seconds: 2);
            Game.Tap(again);
            Game.Run(seconds: 12);
        }
        Assert.Equal((false, level), (IsAsked, CloudDevice.World.Level));

        // Nobody is asked at home.
        Go();
        Assert.Equal((false, level), (IsAsked, CloudDevice.World.Level));
        List<int> beside = [];
        // The first name is left out and the others are tried one after another, to find the
        // hospital that gave way.
        foreach (var name in new AccountTable(_server.Database!, TimeProvider.System).PlayedNames().Skip(1))
        {
            APIServerManager.Instance.LogOutFB(static _ => { });
            Game.Run(seconds: 12);
            _device.Start();
            SignIn(isNew: false, name);
            beside.Add(CloudDevice.World.Level);
        }
        Assert.Contains(other, beside);
    }

    [Theory]
    [InlineData("KeepServer", 9)]
    [InlineData("KeepLocal", 6)]
    public void An_answer_that_no_server_hears_changes_nothing_and_can_be_taken_back(string answer, int level)
    {
        Visit(level: 5);
        SignIn(isNew: false);
        _device.Server.IsAway = true;
        Game.Tap(answer);
        Game.Run(seconds: 2);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIWarning"));
        // He plays on as a guest, so KeepLocal later means level 6 and no longer the 5 he was
        // asked about first.
        CloudDevice.World.Level = 6;
        _device.Server.IsAway = false;
        _device.Start();
        Assert.Equal((false, 6, 0), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncLoginType));

        SignIn(isNew: false);
        Game.Press(Key.Back);
        Game.Run(seconds: 2);
        Assert.Equal((false, 6), (IsAsked, CloudDevice.World.Level));
        SignIn(isNew: false);
        Game.Tap(answer);
        Game.Run(seconds: 12);
        Assert.Equal((false, level, 1), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
    }

    [Fact]
    public void Whose_password_changes_while_he_is_asked_stays_a_guest_and_signs_in_anew()
    {
        Visit(level: 5);
        SignIn(isNew: false);
        // The password changes on the server behind the open question, so the sign-in that follows
        // the answer comes with an old one and must be refused.
        new AccountTable(_server.Database!, TimeProvider.System).SetPassword("Ada", "other");
        Game.Tap("KeepLocal");
        Game.Run(seconds: 12);
        Assert.Equal((false, 5, 0), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Social/UISignIn"));
    }

    [Fact]
    public void After_a_new_password_everybody_follows_who_has_only_slept()
    {
        Visit(level: 1);
        SignIn(isNew: false);
        new AccountTable(_server.Database!, TimeProvider.System).SetPassword("Ada", "other");
        _device.Start();
        SignIn(isNew: false, password: "other");
        CloudDevice.World.Level = 12;
        Game.Run(seconds: 6);

        Go();
        // This device still has the old password and falls back to a guest with its own 9. Since
        // it has done nothing new, the 12 made elsewhere may replace that without a question.
        Assert.Equal((9, 0), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        SignIn(isNew: false, password: "other");
        Assert.Equal((false, 12, 1), (IsAsked, CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
    }

    [Fact]
    public void Whoever_was_led_back_to_the_first_level_has_a_hospital_all_the_same()
    {
        Visit(level: 1);
        // The level alone looks like a new game; the twelve upgrades show that somebody has played
        // here.
        CloudDevice.World.CountUpgrade = 12;
        Game.Run(seconds: 6);
        SignIn(isNew: false);
        Assert.True(IsAsked);
    }

    [Fact]
    public void An_evening_without_a_server_is_not_lost_to_a_richer_one()
    {
        Visit(level: 1);
        SignIn(isNew: false);
        // Each device has its own line to the server. Level 11 stays here unsent, while the other
        // device can still send its 12.
        _device.Server.IsAway = true;
        CloudDevice.World.Level = 11;
        Go();
        CloudDevice.World.Level = 12;
        Game.Run(seconds: 6);

        _other.Server.IsAway = false;
        Go();
        Assert.Equal((true, 11), (IsAsked, CloudDevice.World.Level));
        Game.Press(Key.Back);
        Game.Run(seconds: 2);
        // Back gives no way out here. After a sign-in it leaves him a guest, but here both copies
        // belong to the same name and one must be chosen.
        Assert.True(IsAsked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_closes_the_game_right_after_a_deed_or_in_a_level_follows_the_next_device_without_a_question(bool isInLevel)
    {
        Visit(level: 1);
        SignIn(isNew: false);
        CloudDevice.World.Level = 10;
        if (isInLevel)
        {
            GameStart.PlayLevel();
            Game.Run(seconds: 12);
            GameController.Instance!.PlayGame();
        }
        // Quit has to send level 10 itself, as no time passes after the deed, or as a level is
        // still running. Otherwise the next device would start from an older copy and both would
        // differ.
        Game.World.Quit();
        Go();
        CloudDevice.World.Level = 11;
        Game.World.Quit();
        Go();
        Assert.Equal((false, 11), (IsAsked, CloudDevice.World.Level));
    }

    [Fact]
    public async Task Whoever_gives_up_his_hospital_on_one_server_is_asked_on_the_other()
    {
        await using var elsewhere = await GameServer.Start();
        _other = new(elsewhere.Address);
        _device.Start();
        CloudDevice.World.Level = 9;
        Game.Run(seconds: 6);
        Go();
        CloudDevice.World.Level = 7;
        SignIn(isNew: true, "Ida");

        var home = _other.Server;
        _other.Server = new(elsewhere.Address, "elsewhere");
        Go();
        SignIn(isNew: false, "Ida");
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        Assert.Equal((false, 7), (IsAsked, CloudDevice.World.Level));
        _device.Server = home;
        _device.Start();
        // The first server still has the 9, and it was given up only on the other one, so the 7
        // may not replace it unasked.
        Assert.True(IsAsked);
    }

    /// <summary>
    /// At home there is a 9. A 7 from the friend's server is further behind but played, so she is
    /// asked; an 11 is ahead and goes in unasked; a 1 is nothing to keep, and the 9 comes back.
    /// </summary>
    [Theory]
    [InlineData(7, true, 7)]
    [InlineData(11, false, 11)]
    [InlineData(1, false, 9)]
    public async Task What_another_device_has_kept_at_a_friends_replaces_nothing_at_home_that_has_come_further(int level, bool isAsked, int atHome)
    {
        await using var elsewhere = await GameServer.Start();
        _other = new(_server.Address);
        _device.Start();
        CloudDevice.World.Level = 9;
        Game.Run(seconds: 6);
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        PlayElsewhere(level);
        _device.Start();
        Assert.Equal((false, level), (IsAsked, CloudDevice.World.Level));

        _device.Server = home;
        _device.Start();
        Assert.Equal((isAsked, atHome), (IsAsked, CloudDevice.World.Level));
    }

    /// <summary>Both devices have a hospital at home, and at a friend's they play for the same name. There one of both takes the other's place.</summary>
    [Theory]
    [InlineData(false, null)]
    [InlineData(false, "user_login_by_cloud_username")]
    [InlineData(true, null)]
    public async Task What_has_taken_another_ones_place_at_a_friends_replaces_none_at_home_unasked(bool isTurned, string? lost)
    {
        await using var elsewhere = await GameServer.Start();
        _other = new(_server.Address);
        var home = _device.Server;
        // Two rounds leave the first device with 11 at home and the second with 9. Both then point
        // to the friend's server, and the first one runs.
        foreach (var level in (int[])[11, 9])
        {
            _device.Start();
            CloudDevice.World.Level = level;
            Game.Run(seconds: 6);
            _device.Server = new(elsewhere.Address, "elsewhere");
            Go();
        }
        Go();
        SignIn(isNew: true);
        Go();
        SignIn(isNew: false);
        _device.Server.LosesAnswerTo = lost;
        Game.Tap("KeepLocal");
        Game.Run(seconds: 2);
        if (lost is not null)
        {
            Game.Tap("Common/OK");
            Game.Run(seconds: 2);
            Game.Tap("KeepLocal");
        }
        Game.Run(seconds: 12);

        // If turned, the second device, which made the name with its 9, does not hear that the 11
        // has taken that place. It plays on to 12 and puts that in the place of the 11, so each
        // hospital has replaced the other once.
        _other.Server.IsAway = isTurned;
        Go();
        if (isTurned)
        {
            CloudDevice.World.Level = 12;
            _device.Server.IsAway = false;
            Game.Run(seconds: 20);
            Game.Tap("KeepLocal");
            Game.Run(seconds: 12);
            Go();
        }
        var there = isTurned ? 12 : 11;
        Assert.Equal((false, there), (IsAsked, CloudDevice.World.Level));
        // However often that happens, the revision does not grow.
        Assert.Single(SyncMemory.Now.revision.Split(' '), static line => line.StartsWith("other-", StringComparison.Ordinal));
        _device.Server = home;
        _device.Start();
        Assert.Equal((true, there), (IsAsked, CloudDevice.World.Level));
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        // Home gives back what this device had there: the second device its 9, or, if turned, the
        // first its 11, because one more Go has changed which of them runs.
        Assert.Equal(isTurned ? 11 : 9, CloudDevice.World.Level);
    }

    [Theory]
    [InlineData(true, null)]
    [InlineData(false, null)]
    [InlineData(false, "user_sync_data")]
    public async Task Whoever_leaves_a_friends_server_finds_his_hospital_at_home_and_the_other_one_there(bool deletes, string? lostAtHome)
    {
        await using var elsewhere = await GameServer.Start();
        _other = new(_server.Address);
        _device.Start();
        CloudDevice.World.Level = 9;
        // Null loses nothing. Otherwise level 9 is sent on quitting, but the device never learns
        // that it arrived.
        _device.Server.LosesAnswerTo = lostAtHome;
        Game.World.Quit();
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        SignIn(isNew: true);
        CloudDevice.World.Level = 11;
        Game.Run(seconds: 6);
        if (deletes)
        {
            APIServerManager.Instance.DeleteAccount(static _ => { });
        }
        else
        {
            APIServerManager.Instance.LogOutFB(static _ => { });
        }
        Game.Run(seconds: 12);
        Assert.Equal(1, CloudDevice.World.Level);

        (_device.Server, var there) = (home, _device.Server);
        _device.Start();
        Assert.Equal((false, 9), (IsAsked, CloudDevice.World.Level));
        // A deleted account has no name left to sign in with, so only after signing out can the 11
        // be fetched again.
        if (!deletes)
        {
            _device.Server = there;
            _device.Start();
            SignIn(isNew: false);
            Game.Tap("KeepServer");
            Game.Run(seconds: 12);
            Assert.Equal((11, 1), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        }
    }

    [Fact]
    public async Task Whoever_has_signed_in_is_no_guest_after_a_lost_answer_or_a_journey()
    {
        Visit(level: 5);
        SignIn(isNew: false);
        _device.Server.LosesAnswerTo = "user_login_by_cloud_username";
        Game.Tap("KeepServer");
        Game.Run(seconds: 2);
        Game.Tap("Common/OK");
        Game.Run(seconds: 2);
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        Assert.Equal((9, 1), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));

        await using var elsewhere = await GameServer.Start();
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        // The friend's server does not know the name, so he plays there as a guest with the level
        // he brought.
        Assert.Equal((9, 0), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        _device.Server = home;
        for (var times = 0; times < 2; times++)
        {
            _device.Start();
            Assert.Equal((9, 1), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
            Assert.False(UIController.Instance.IsActivePopup("Prefabs/UI/Social/UISignIn"));
        }
    }

    /// <summary>Ada signs in at home. Then she comes to the other device, where somebody has reached this level.</summary>
    private void Visit(int level)
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        SignIn(isNew: true);
        _other = new(_server.Address);
        Go();
        CloudDevice.World.Level = level;
        Game.Run(seconds: 6);
    }

    /// <summary>Ends the game here, and starts that of the other device.</summary>
    private void Go()
    {
        // The values of the game are static, so one device has to stop before the other one
        // starts.
        _device.Stop();
        (_device, _other) = (_other, _device);
        _device.Start();
    }
}
