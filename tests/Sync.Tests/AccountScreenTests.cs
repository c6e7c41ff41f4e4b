/*
 * Plays through signing in, signing out and deleting an account as the player sees it, with a real
 * game server behind the game. Tests press keys, tap buttons and let the game run for some
 * seconds, then read the game's static state, its popups or the server's database. Trouble is set
 * on the device's Server: it can be away, lose or hold the answer to one question, or answer
 * nonsense. The helpers work on the device in _device, so a test that changes devices has to swap
 * that field.
 */
using System.Net;
using Lumaren.Server;
using Lumaren.Server.Accounts;

namespace Lumaren.Sync.Tests;

public sealed class AccountScreenTests : OnlineTests
{
    /// <summary>
    /// SyncLoginType is 1 while the player is signed in with a name and 0 while the device plays
    /// for itself.
    /// </summary>
    [Fact]
    public void Progress_follows_a_name_to_another_device_and_waits_there_after_signing_out()
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        // The piggy bank pauses.
        GameSetting.CheckLevel = 1;
        SignIn(isNew: true);
        // The gift of the first time.
        Assert.Equal((9, 20), Progress);
        Assert.Equal(1, DataLoginUtils.SyncLoginType);
        // Gives the progress time to reach the server, the one place from which the second device
        // can get it.
        Game.Run(seconds: 6);

        using var other = new CloudDevice(_server.Address);
        (_device, var first) = (other, _device);
        other.Start();
        SignIn(isNew: false);
        Assert.Equal((9, 20), Progress);
        Assert.Equal(1, GameSetting.CheckLevel);
        // Played under the name but not yet pushed when the server goes away. Signing out now
        // would lose it, so the first attempt must leave level 12 in place; the second, with the
        // server back, ends at a new game's level 1 without gems.
        CloudDevice.World.Level = 12;

        other.Server.IsAway = true;
        SignOut();
        Assert.Equal(12, CloudDevice.World.Level);
        other.Server.IsAway = false;
        Game.Run(seconds: 20);
        UIController.Instance.ClearAllPopWindows();
        SignOut();
        Assert.Equal((1, 0), Progress);
        Assert.Equal(0, DataLoginUtils.SyncLoginType);

        // The first device never signed out, so it still plays for the name and has to fetch the
        // 12 that the other one reached.
        first.Start();
        _device = first;
        Assert.Equal(12, CloudDevice.World.Level);
    }

    /// <summary>
    /// The name for signing in and the name that others see are two things: renaming the player to
    /// "Captain" must not change what the cards say.
    /// </summary>
    [Fact]
    public async Task Whoever_signs_out_reads_the_name_by_which_he_comes_back()
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        SignIn(isNew: true, "Ada");
        PlayerProfile.Name = "Captain";
        GameUtils.SendProfile();
        Assert.Equal(("Ada", "Ada, "), NamesOnCards());
        Game.Run(seconds: 6);

        // What is restored, or was before on another device, brings none of its own.
        _device.LoseSave();
        _device.Start();
        Assert.Equal(("Ada", "Ada, "), NamesOnCards());

        await using var elsewhere = await GameServer.Start();
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        // On a server where this device has not signed in, the name from home must not show.
        Assert.Equal("", NamesOnCards().Account);
        SignIn(isNew: true, "Ida");
        Assert.Equal(("Ida", "Ida, "), NamesOnCards());
        // Back home the spelling typed there is gone after "Ida", and the name shows in lower
        // case.
        _device.Server = home;
        _device.Start();
        Assert.Equal(("ada", "ada, "), NamesOnCards());

        // An older server tells none.
        _device.Server.Nonsense = """{ "status": "0", "data": { "user_id": 1, "login_type": 1 } }""";
        _device.Start();
        // The answer holds no name at all, so the one known before has to stay; an empty name
        // would leave the player not knowing how to come back.
        Assert.Equal("ada", NamesOnCards().SignOut);
    }

    /// <summary>
    /// Without a lost answer, one sign-out brings the waiting name to the server first. With one,
    /// the first sign-out must fail with a warning and keep the player signed in, and the second
    /// must bring both the name and level 5.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("user_change_profile")]
    public void A_name_that_the_server_has_not_heard_of_stays_with_its_player_who_signs_out(string? lost)
    {
        _device.Start();
        SignIn(isNew: true);
        _device.Server.IsAway = true;
        PlayerProfile.Name = "Captain";
        GameUtils.SendProfile();
        Game.Run(seconds: 2);
        (_device.Server.IsAway, _device.Server.LosesAnswerTo) = (false, lost);
        if (lost is not null)
        {
            CloudDevice.World.Level = 5;
            SignOut();
            Assert.Equal((1, true), (DataLoginUtils.SyncLoginType, UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIWarning")));
            UIController.Instance.ClearAllPopWindows();
        }
        // Works in both cases with the setting untouched, since the lost answer was used up by the
        // attempt before.
        SignOut();
        Assert.Equal(0, DataLoginUtils.SyncLoginType);
        _device.Start();
        SignIn(isNew: false);
        Assert.Equal(("Captain", lost is null ? 1 : 5), (PlayerProfile.Name, CloudDevice.World.Level));
    }

    /// <summary>
    /// The first sign-in ends without an answer, and so without gems. The first round of the loop
    /// must make up for the gift, and the second shows that it does not grow to 40.
    /// </summary>
    [Fact]
    public void The_gift_of_the_first_time_comes_once_also_if_the_server_dies_before_it_answers()
    {
        _device.Start();
        _device.Server.LosesAnswerTo = "user_login_by_cloud_username";
        SignIn(isNew: true);
        Assert.Equal(0, CloudDevice.Purse.CurrentGem);
        for (var times = 0; times < 2; times++)
        {
            UIController.Instance.ClearAllPopWindows();
            SignIn(isNew: false);
            Assert.Equal(20, CloudDevice.Purse.CurrentGem);
        }
    }

    /// <summary>
    /// The popup that offered the gift is closed before the answer is there. If the answer is lost,
    /// the next start has to bring the gift; if it is merely late, its arrival does. The start at
    /// the end shows that it is not given again.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_gift_of_the_first_time_needs_no_open_invitation(bool isLost)
    {
        _device.Start();
        const string Question = "user_login_by_cloud_username";
        (_device.Server.LosesAnswerTo, _device.Server.Holds) = (isLost ? Question : null, isLost ? null : Question);
        SignIn(isNew: true);
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 1);
        Assert.Equal(0, CloudDevice.Purse.CurrentGem);
        if (isLost)
        {
            _device.Start();
        }
        else
        {
            _device.Server.Release();
            Game.Run(seconds: 3);
        }
        Assert.Equal((20, true), (CloudDevice.Purse.CurrentGem, UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIIAPReward")));
        _device.Start();
        Assert.Equal(20, CloudDevice.Purse.CurrentGem);
    }

    [Fact]
    public void What_a_login_tells_of_the_player_is_kept_and_a_name_may_begin_anew()
    {
        _device.Start();
        SignIn(isNew: true);
        _device.Server.Nonsense = """{ "status": "0", "data": { "user_id": 5, "ref_code": "ADA1", "avatar_url": "https://faces.example/ada" } }""";
        _device.Start();
        Assert.Equal(("ADA1", "https://faces.example/ada"), (DataLoginUtils.ReferralCode, DataManager.Instance.m_DataSocial.fbAvatarUrl));
        // A refused login with this flag takes the user id back to 0, but the referral code
        // learned before survives it.
        _device.Server.Nonsense = """{ "status": "1", "data": { "relogin_cloud_as_new": 1 } }""";
        APIServerManager.Instance.DoLogin();
        Game.Run(seconds: 1);
        Assert.Equal(("ADA1", 0), (DataLoginUtils.ReferralCode, DataLoginUtils.SyncUserId));
    }

    /// <summary>
    /// The new password makes the next login fail. The progress stays on the device, which is
    /// signed out and opens the sign-in popup; once closed with Back, it must not return within a
    /// minute.
    /// </summary>
    [Fact]
    public void Whose_password_is_set_anew_is_asked_for_it_once()
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        SignIn(isNew: true);
        new AccountTable(_server.Database!, TimeProvider.System).SetPassword("Ada", "other");
        _device.Start();
        Assert.Equal((9, 0), (CloudDevice.World.Level, DataLoginUtils.SyncLoginType));
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Social/UISignIn"));
        Game.Press(Key.Back);
        Game.Run(seconds: 60);
        Assert.False(UIController.Instance.IsActivePopup("Prefabs/UI/Social/UISignIn"));
    }

    /// <summary>
    /// The account exists with "secret", and the first attempt uses "secrte". The server refuses
    /// that one, so the field is emptied; the next attempt gets no answer, so its text stays. The
    /// cases differ in whether that text was right, and in which field is clicked before typing
    /// again. The key in back matters only after a click on the name.
    /// </summary>
    [Theory]
    [InlineData("secret", "")]
    [InlineData("secrte", "secret")]
    [InlineData("secrte", "secret", "SignIn/Password")]
    [InlineData("secrte", "secret", "SignIn/Name")]
    [InlineData("secrte", "secret", "SignIn/Name", Key.Tab)]
    public void Whoever_mistypes_his_password_writes_it_anew_and_what_nobody_has_looked_at_stays(string untried, string written, string? clicked = null, Key back = Key.Enter)
    {
        new AccountTable(_server.Database!, TimeProvider.System).SignIn("Ada", "secret", mayFound: true, IPAddress.Loopback, "a");
        _device.Start();
        AskToSignIn(password: "secrte");
        Game.Run(seconds: 1);
        var password = FieldOf("SignIn/Password");
        Game.Press(Key.Enter);
        Assert.Equal(("", true), (password.Text, password.IsWriting));

        _device.Server.IsAway = true;
        Game.Write(untried);
        Game.Press(Key.Enter);
        Game.Run(seconds: 40);
        Assert.Equal((untried, true), (password.Text, password.IsWriting));
        _device.Server.IsAway = false;
        if (clicked is not null)
        {
            Game.TapAt(Game.World.Camera.ToWindow(FieldOf(clicked).Object.Position));
        }
        if (clicked == "SignIn/Name")
        {
            Game.Press(back);
        }
        // Signing in takes exactly "secret", so the typing has to replace what stands there:
        // "secrtesecret" would be refused. In the first case nothing is written, and the text that
        // was kept must do.
        Game.Write(written);
        Game.Press(Key.Enter);
        Game.Run(seconds: 12);
        Assert.Equal(1, DataLoginUtils.SyncLoginType);
    }

    [Fact]
    public void A_corrected_new_name_gets_the_password_that_is_written_once_more()
    {
        _device.Start();
        AskToSignIn("Lna", "katze");
        Game.Run(seconds: 1);
        FieldOf("SignIn/Name").StartWriting();
        // Two erasures turn "Lna" into "L", and "ina" makes it "Lina". Tab then moves on to the
        // password.
        Game.Press(Key.Erase);
        Game.Press(Key.Erase);
        Game.Write("ina");
        Game.Press(Key.Tab);
        Game.Write("katze");
        Game.Press(Key.Enter);
        Game.Run(seconds: 1);
        // An unknown name is founded only when the player confirms it, so Enter alone is not
        // enough and this tap is the second step.
        Game.TapAt(_signIn);
        Game.Run(seconds: 12);
        // With mayFound false this cannot create the name, so a token proves that "Lina" already
        // exists with the password "katze".
        Assert.NotEmpty(new AccountTable(_server.Database!, TimeProvider.System).SignIn("Lina", "katze", mayFound: false, IPAddress.Loopback, "a").Token);
    }

    /// <summary>
    /// A second tap after 0.15 seconds belongs to a double click and must not count as consent to
    /// found an unknown name. The popup stays open and the player stays signed out.
    /// </summary>
    [Fact]
    public void Whoever_clicks_twice_founds_no_name_that_he_has_mistyped()
    {
        _device.Start();
        AskToSignIn();
        Game.Run(seconds: 0.15);
        Game.TapAt(_signIn);
        Game.Run(seconds: 12);
        Assert.Equal(0, DataLoginUtils.SyncLoginType);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Social/UISignIn"));
    }

    /// <summary>
    /// The device's login is asked first but answered after the player has signed in. That answer
    /// speaks of the state before, so it must not set SyncLoginType back to 0.
    /// </summary>
    [Fact]
    public void A_late_answer_to_the_device_does_not_sign_the_player_out()
    {
        _device.Start();
        _device.Server.Holds = "user_login_by_device_id";
        APIServerManager.Instance.DoLogin();
        Game.Run(seconds: 1);
        SignIn(isNew: true);
        _device.Server.Release();
        Game.Run(seconds: 5);
        Assert.Equal(1, DataLoginUtils.SyncLoginType);
    }

    /// <summary>
    /// A minute without a server passes silently. The warning comes when the player taps the
    /// sign-in button, and again when he opens the support chat.
    /// </summary>
    [Fact]
    public void Without_a_server_nobody_hears_of_it_before_he_needs_it()
    {
        const string Warning = "Prefabs/UI/Map/UIWarning";
        _device.Server.IsAway = true;
        _device.Start(seconds: 60);
        Assert.False(UIController.Instance.IsActivePopup(Warning));
        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.InitUILoginFB();
        Game.Run(seconds: 1);
        Game.Tap("LoginFBGo");
        Game.Run(seconds: 1);
        Assert.True(UIController.Instance.IsActivePopup(Warning));
        UIController.Instance.ClearAllPopWindows();
        SupportChat.Open();
        Game.Run(seconds: 1);
        Assert.True(UIController.Instance.IsActivePopup(Warning));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(25)]
    public void An_account_is_deleted_only_after_a_pause_and_a_word_and_nothing_of_it_comes_back(double slowness)
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        Game.Run(seconds: 6);
        var account = DataLoginUtils.SyncUserId;
        UIController.Instance.InitUIAccountProgress();
        Game.Run(seconds: 8);
        // After 8 seconds the button cannot be tapped yet, and after 12 it can, so the pause ends
        // somewhere between the two.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("ConfirmLoss"));
        Game.Run(seconds: 4);
        Game.Tap("ConfirmLoss");
        Game.Run(seconds: 1);
        // A wrong word must delete nothing, and the message about it has to be closed before the
        // word can be written again.
        Write("no");
        Game.Run(seconds: 0.1);
        Game.Tap("Account/DeleteNow");
        Game.Run(seconds: 2);
        Assert.Equal(9, CloudDevice.World.Level);
        Game.Tap("Common/OK");
        Game.Run(seconds: 1);
        Write("CONFIRM");
        Game.Run(seconds: 0.1);
        // Holds back the answer, not the deletion: the server's entries are gone while the game
        // still waits. Level 10 falls into that gap and must not be pushed, neither at once nor
        // during the 25 seconds of the slow case.
        _device.Server.Holds = "user_delete_data";
        Game.Tap("Account/DeleteNow");
        // What the player has done last is still to be pushed.
        CloudDevice.World.Level = 10;
        Game.Run(seconds: 0.5 + slowness);
        Assert.Empty(_server.Database!.Read("SELECT category FROM entries", static row => row.GetString(0)));
        _device.Server.Release();
        Game.Run(seconds: 3);
        Assert.Equal(1, CloudDevice.World.Level);
        Assert.NotEqual(account, DataLoginUtils.SyncUserId);
        Game.Tap("Account/NewGame");
        Game.Run(seconds: 5);
        Assert.True(GameUtils.InSceneMap());

        // Single throws unless exactly one such popup is open, so a missing popup fails here and
        // not at a later check.
        static void Write(string word) => World.Current.Roots.SelectMany(static root => root.FindAll<UIConfirmDeleteData>()).Single().enterYes.Text = word;
    }

    /// <summary>
    /// The wish to delete has to outlast the trouble. With closes the game is quit and started
    /// again, which shows that the wish is stored; without it, the same run has to ask the server
    /// again by itself.
    /// </summary>
    [Theory]
    [InlineData("IsAway", true)]
    [InlineData("IsAway", false)]
    [InlineData("Nonsense", true)]
    [InlineData("LosesAnswerTo", true)]
    [InlineData("LosesAnswerTo", false)]
    [InlineData("Holds", true)]
    public void Whoever_has_confirmed_that_his_account_goes_gets_that_as_soon_as_the_server_can_be_asked(string trouble, bool closes)
    {
        _device.Start();
        CloudDevice.World.Level = 9;
        Game.Run(seconds: 6);
        var account = DataLoginUtils.SyncUserId;
        _device.Server.IsAway = trouble == "IsAway";
        _device.Server.Nonsense = trouble == "Nonsense" ? "<html>Please log in</html>" : null;
        _device.Server.LosesAnswerTo = trouble == "LosesAnswerTo" ? "user_delete_data" : null;
        _device.Server.Holds = trouble == "Holds" ? "user_delete_data" : null;
        UIController.Instance.Open<UIConfirmDeleteData>("Prefabs/UI/Social/UIConfirmDelete", static popup => popup.enterYes.Text = "CONFIRM");
        Game.Run(seconds: 1);
        Game.Tap("Account/DeleteNow");
        Game.Run(seconds: 2);
        // Nothing is reset before the server has confirmed. The message about a later deletion
        // appears as soon as an attempt fails; while an answer is merely held back, no warning
        // shows yet.
        Assert.Equal(9, CloudDevice.World.Level);
        Assert.Equal(trouble == "Holds" ? null : "Account/Later", World.Find<WarningController>()?.txtContent.Term);

        // What is played meanwhile brings nothing back.
        (_device.Server.IsAway, _device.Server.Nonsense) = (false, null);
        CloudDevice.World.Level = 10;
        if (closes)
        {
            Game.World.Quit();
            _device.Start();
        }
        else
        {
            // During a level the deletion must wait, even though the server can be reached again.
            // It takes place once the map is open, and level 10 goes with it.
            GameStart.PlayLevel();
            Game.Run(seconds: 20);
            Assert.Equal(10, CloudDevice.World.Level);
            UIController.Instance.OpenMap();
            Game.Run(seconds: 12);
        }
        Assert.Equal((1, true), (CloudDevice.World.Level, UIController.Instance.IsActivePopup("Prefabs/UI/Social/UIAccountDeleted")));
        Assert.NotEqual(account, DataLoginUtils.SyncUserId);
        // The new id alone would not prove a deletion, so the server's table is searched for the
        // old one too.
        Assert.DoesNotContain(account, _server.Database!.Read("SELECT id FROM accounts", static row => row.GetInt32(0)));
        Game.Tap("Account/NewGame");
        Game.Run(seconds: 5);
        Assert.Equal((1, true), (CloudDevice.World.Level, GameUtils.InSceneMap()));
    }

    /// <summary>
    /// Level and gems; a new game stands at (1, 0), and the gift of the first time adds 20 gems.
    /// </summary>
    private static (int, int) Progress => (CloudDevice.World.Level, CloudDevice.Purse.CurrentGem);

    /// <summary>By which name he comes back, and whose account would be deleted.</summary>
    private (string SignOut, string Account) NamesOnCards()
    {
        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.InitUIWarningFB();
        UIController.Instance.InitUIAccountProgress();
        Game.Run(seconds: 1);
        // The sign-out card puts the name between curly quotes, so the part at index 1 is the
        // name. The other card shows name and clinic together; without the clinic "Ada, " remains,
        // or nothing if there is no name.
        var names = (World.Find<WarningLogoutFBController>()!.txtContent.Text.Split('“', '”')[1],
            World.Find<UIAccountProgress>()!.txtMapLocal.Text.Replace("Snowbell Clinic", "", StringComparison.Ordinal));
        UIController.Instance.ClearAllPopWindows();
        Game.Run(seconds: 1);
        return names;
    }

    /// <summary>
    /// Twelve seconds leave time for the last progress to be pushed before the device changes over.
    /// It does not check for success, since some tests expect the sign-out to fail.
    /// </summary>
    private void SignOut()
    {
        UIController.Instance.InitUIWarningFB();
        Game.Run(seconds: 1);
        Game.Tap("Common/Yes");
        Game.Run(seconds: 12);
    }
}
