/*
 * Plays the teams page as a player sees it: founding, searching, joining, leaving, removing
 * members and handing the team over. Tests set the level, open the page with Open, and tap buttons
 * by name, with Game.Run after a step so that answers and windows can come. Troubles are switched
 * on at Device.Server: answers held, lost or replaced, the line deaf or cut, or no server at all.
 * Results are read from the page, the team's data, the purse and the text of the warning.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Social;

public sealed class TeamScreenTests : TeamGame
{
    /// <summary>
    /// Looked up on each use, since Device.Start begins the game anew and the tests compare gems
    /// across such starts.
    /// </summary>
    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static int Price => GameConfigManager.Instance.tableGameConfig.GemCreateTeam;

    [Fact]
    public void Before_teams_open_there_are_the_boards_and_a_word_on_when()
    {
        // Level 25 is too low for teams, while the 30 that Open takes by default is enough.
        Open(level: 25);
        Assert.True(SocialManager.Instance!.objLock.Active);
        Game.Tap("Social/Tab_rank");
        Game.Run(0.5);
        Assert.Equal(SocialPage.Rank, SocialManager.Instance!.Page);
        // Tap throws when there is no such button to tap, which shows that the boards offer no way
        // to join.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("JoinTeam"));

        // Whoever was in a team before teams opened so late keeps it.
        Join();
        Game.Run(0.5);
        Assert.Equal((SocialPage.Chat, true), (SocialManager.Instance!.Page, SocialManager.CanShowButton()));
    }

    [Fact]
    public void The_own_team_can_be_asked_for_its_place_in_the_world()
    {
        Join();
        TeamData? own = null;
        Team.Ask<APIGetRankTeamResult>(APIGetRankTeamResult.Question, reply => own = reply.datas);
        Game.Run(seconds: 0.2);
        // "Owls" is the only team on this server and therefore first.
        Assert.Equal(("Owls", 1), (own?.name, own?.rank));
    }

    [Fact]
    public async Task A_save_that_nobody_has_played_fills_no_other_game_with_medals()
    {
        // The medals are JSON within a JSON string, hence the backslashes. The keys run from 2 to
        // 1001 and name medal 1 each time. With the null under key 1 that makes 1001 entries, of
        // which the page may show a single medal.
        var medals = string.Join(',', Enumerable.Range(2, 1000).Select(static number => $$"""\"{{number}}\":{\"id\":1,\"lv\":1}"""));
        // The server takes this save without complaint, so it is the reader's game that has to
        // cope with it.
        Assert.Equal("0", (string?)(await Friend.Push($$"""{ "achievement": { "ch": "{\"1\":null,{{medals}}}" } }"""))["status"]);
        Join();
        UIController.Instance.InitUIMemberAbout(Team.teamData, new() { id = 1 });
        Game.Run(0.5);
        Game.Tap("Social/Achievements");
        Game.Run(0.5);
        Assert.Single(World.Find<MemberAbout>()!.objAchie.Items.Children);
    }

    [Fact]
    public void Without_a_server_a_tap_says_so()
    {
        Device.Server.IsAway = true;
        DataManager.Instance.GetDataWorldmap(1).Level = 30;
        // Not through Open, which insists that the page opens. Here a warning must come in its
        // place.
        MapButtonController.Instance!.ClickButtonSocial();
        Game.Run(1);
        Assert.Equal((I18nExtension.GetTextI18n("Social/Server_error"), null), (Warning, SocialManager.Instance));
    }

    [Fact]
    public void Founding_a_team_costs_gems_once_the_server_has_agreed()
    {
        // Enough for two teams, so that paying twice by mistake would be possible and would show.
        Purse.AddGem(2 * Price, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        var gems = Purse.CurrentGem;
        Open();
        // Too short, a blank at the front, and "Owls" written with a zero. Each has its own
        // warning, and none may cost gems.
        foreach (var (name, warning) in (ReadOnlySpan<(string, string)>)[("ab", "Social/TeamName_Notice1"), (" abc", "Social/TeamName_Notice2"), ("0wls", "Social/Name_Notice")])
        {
            Found(name);
            Assert.Equal((I18nExtension.GetTextI18n(warning), gems), (Warning, Purse.CurrentGem));
            UIController.Instance.CloseCurrentPopup();
            Game.Run(0.5);
            // Another one can be written at once.
            Game.Write("!");
            // The field still holds the refused name and takes letters without a tap, so "ab"
            // becomes "ab!".
            Assert.Equal(name + "!", Find<TextField>("Line").Text);
        }

        Found("Cocoa Club");
        Assert.Equal((gems - Price, "Cocoa Club", SocialPage.Chat), (Purse.CurrentGem, Team.teamData!.name, SocialManager.Instance!.Page));
        Assert.Equal(("Cocoa Club", "We help"), (SocialManager.Instance!.txtTeamName.Text, Team.teamData.description));

        // The leader reads the new name as everybody does: no letter turns the line around.
        UIController.Instance.InitUIEditTeam();
        Game.Run(1);
        // U+202E reverses the direction of the letters after it. It has to be gone from the stored
        // name and from the title, which leaves "Tea Cub".
        Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Last(static field => field.Object.Parent!.Name == "TeamName").Text = "Tea \u202ECub";
        World.Find<EditController>()!.SetArea(TeamArea.Europe);
        Game.Tap("SaveTeam");
        Game.Run(1);
        Assert.Equal(("Tea Cub", "Tea Cub", (int)TeamArea.Europe), (Team.teamData!.name, SocialManager.Instance!.txtTeamName.Text, Team.teamData!.idArea));
    }

    [Fact]
    public void A_team_whose_founder_hears_no_answer_is_paid_when_he_next_hears_of_it()
    {
        Purse.AddGem(2 * Price, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        var gems = Purse.CurrentGem;
        Open();
        // The server founds the team, but the game never hears so. It must not take the gems on a
        // guess.
        Device.Server.LosesAnswerTo = "team_create";
        Found("Cocoa Club");
        Assert.Equal(gems, Purse.CurrentGem);

        // At the next start the game learns that it is in the team it tried to found, and pays
        // then. The start after that must find nothing left to pay.
        Device.Start();
        Game.Run(2);
        Assert.Equal(("Cocoa Club", gems - Price), (Team.teamData!.name, Purse.CurrentGem));
        Device.Start();
        Game.Run(2);
        Assert.Equal(gems - Price, Purse.CurrentGem);
    }

    [Fact]
    public void Whoever_founds_his_team_again_as_he_has_heard_no_answer_is_in_it_and_pays_once()
    {
        Purse.AddGem(2 * Price, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        var gems = Purse.CurrentGem;
        Open();
        // As before the team exists after the first try, though the game shows a server error and
        // keeps the gems.
        Device.Server.LosesAnswerTo = "team_create";
        Found("Cocoa Club");
        Assert.Equal((I18nExtension.GetTextI18n("Social/Server_error"), gems), (Warning, Purse.CurrentGem));
        UIController.Instance.CloseCurrentPopup();
        Game.Run(0.5);
        // The second try meets a founder who is already in his team. It has to end in that team's
        // chat with one price paid, not in a refusal.
        Found("Cocoa Club");
        Assert.Equal(("Cocoa Club", gems - Price, SocialPage.Chat), (Team.teamData!.name, Purse.CurrentGem, SocialManager.Instance!.Page));
    }

    [Fact]
    public void A_founder_pays_also_if_the_game_hears_late_that_he_was_in_no_team()
    {
        Purse.AddGem(2 * Price, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        var gems = Purse.CurrentGem;
        Open();
        // Two answers are held here. "team_me" is asked while the player is in no team,
        // "team_create" after it.
        Device.Server.Holds = "team_me";
        Team.LoadTeamDatas(null, raiseEvent: false);
        Game.Run(0.2);
        // Taken before Holds names the next question, so that the older answer can be let go by
        // itself.
        var tellLate = Device.Server.Release;
        Device.Server.Holds = "team_create";
        Found("Cocoa Club");
        // The old news of having no team arrives while the founding is still open. It must not
        // make the game forget that the team has yet to be paid for.
        tellLate();
        Game.Run(0.2);
        Device.Server.Release();
        Game.Run(1);
        Assert.Equal(("Cocoa Club", gems - Price), (Team.teamData!.name, Purse.CurrentGem));
    }

    [Fact]
    public void The_button_for_a_new_team_shows_first_whether_the_gems_are_enough_then_whether_the_name_is()
    {
        Purse.AddGem(Price, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        Open();
        // Nothing is written yet, so the colour speaks only of the gems. The tap with an empty
        // name then gets a warning, not a dead button.
        Assert.Equal(ButtonColour.Violet, Colour());
        Found("");
        Assert.Equal(I18nExtension.GetTextI18n("Social/TeamName_Notice1"), Warning);
        UIController.Instance.CloseCurrentPopup();
        Game.Run(0.5);

        var name = Find<TextField>("Line");
        name.Text = "abcd";
        name.StartWriting();
        // Erasing takes "abcd" to "abc", which is long enough, and then to "ab", which turns the
        // button off.
        foreach (var colour in (ReadOnlySpan<ButtonColour>)[ButtonColour.Violet, ButtonColour.Off])
        {
            Game.Press(Key.Erase);
            Assert.Equal(colour, Colour());
        }

        ButtonColour Colour() => ((PushButton)Find<Button>("CreateTeam").Object).Colour;
    }

    [Fact]
    public void Empty_lists_say_why()
    {
        // A refusal and an empty list must read differently: status "1" is an error of the server,
        // status "0" with "[]" means that there is nothing to show.
        const string Refusal = """{ "status": "1", "data": "" }""";
        Open();
        foreach (var (tab, empty) in (ReadOnlySpan<(string, string)>)[("Social/Tab_join", "Social/Join_empty"), ("Social/Tab_rank", "Social/Rank_empty")])
        {
            foreach (var (answer, word) in (ReadOnlySpan<(string, string)>)[(Refusal, "Social/Server_error"), ("""{ "status": "0", "data": "[]" }""", empty)])
            {
                Device.Server.Nonsense = answer;
                Game.Tap(tab);
                Game.Run(1);
                Assert.True(IsWritten(word), word);
                // Leaves the tab, so that the next tap opens it again and asks for the next
                // answer.
                Game.Tap("Social/Tab_create");
                Game.Run(0.5);
            }
        }
        UIController.Instance.InitUIFindTeam();
        Game.Run(1);
        Assert.True(IsWritten("Social/Find_empty"));
        // Written without a tap on the field, which has to be listening as soon as the window is
        // open.
        Game.World.Input.Post(new TextEvent("Nobody"));
        Game.Run(0.1);
        Game.Tap("FindTeam");
        Game.Run(1);
        Assert.True(IsWritten("Social/No_team_found"));

        Game.Tap("ResetSearch");
        var name = FindTeamController.Instance!.Object.FindAll<TextField>().Single();
        // Resetting empties the field, keeps it ready for writing and brings back the first hint
        // in place of "No_team_found".
        Assert.Equal(("", true, true), (name.Text, name.IsWriting, IsWritten("Social/Find_empty")));
        name.Text = "Nobody";
        Device.Server.Nonsense = Refusal;
        Game.Tap("FindTeam");
        Game.Run(1);
        Assert.True(IsWritten("Social/Server_error"));

        bool IsWritten(string term) => Game.World.Roots.SelectMany(static root => root.FindAll<Label>())
            .Any(label => label.IsOn && label.Text == I18nExtension.GetTextI18n(term));
    }

    [Fact]
    public void The_keyboard_leaves_a_field_before_which_a_warning_has_opened()
    {
        Join();
        Open();
        // First the chat's field with the line cut, then the field of the team search with no
        // server. Both must behave alike.
        Device.Server.IsCut = true;
        Game.Run(0.5);
        Warns();
        UIController.Instance.InitUIFindTeam();
        Game.Run(1);
        Device.Server.IsAway = true;
        Warns();

        void Warns()
        {
            Game.Write("Owls");
            Game.Press(Key.Enter);
            Game.Run(0.5);
            Assert.True(MapFixture.IsOpen("Map/UIWarning"));
            // Written while the warning is open, the "?" must not land in the field behind it.
            // Back closes the warning, and the field still reads "Owls".
            Game.Write("?");
            Game.Press(Key.Back);
            Game.Run(0.5);
            Assert.Equal((false, "Owls"), (MapFixture.IsOpen("Map/UIWarning"), Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Last(static field => field.IsOn).Text));
        }
    }

    [Fact]
    public void Members_come_in_on_their_chat_also_while_its_tab_takes_a_break()
    {
        // Puts the chat on its break before the page is ever opened. Coming in still lands on the
        // chat. Only a return by its tab shows the notice that replaces it.
        GameConfigManager.Instance.tableSocial.StateChat = 0;
        Join();
        Open();
        Assert.NotNull(ChatController.instance);
        Game.Tap("Social/Tab_rank");
        Game.Run(0.5);
        Game.Tap("Social/Tab_chat");
        Game.Run(0.5);
        Assert.Equal((null, true), (ChatController.instance, SocialManager.Instance!.objChatComingSoon.Active));
    }

    [Fact]
    public async Task Whoever_joins_and_is_removed_again_sees_the_pages_that_fit_him()
    {
        Open();
        Game.Tap("Social/Tab_join");
        Game.Run(0.5);
        Game.Tap("JoinTeam");
        Game.Run(0.5);
        Assert.Equal((SocialPage.Chat, "Owls"), (SocialManager.Instance!.Page, Team.teamData!.name));

        await Friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(1);
        Assert.Equal((SocialPage.Create, TypeNotice.KickedMember), (SocialManager.Instance!.Page, NoticeSocial.Instance!.Type));
        // That is told once, and not closed by a click on something else.
        Game.TapAt(new(20, 20));
        Game.Run(1);
        Game.Tap("TeamYes");
        Game.Run(1);

        // Whoever was removed before has to ask.
        Game.Tap("Social/Tab_join");
        Game.Run(0.5);
        Game.Tap("JoinTeam");
        Game.Run(0.5);
        // The same tap that joined at once before now only sends a request, so the page stays on
        // Join.
        Assert.Equal((SocialPage.Join, I18nExtension.GetTextI18n("Social/Member_Notice")), (SocialManager.Instance!.Page, Warning));

        // Nobody waits for a team that cannot take him.
        UIController.Instance.CloseCurrentPopup();
        Game.Run(1);
        // Asks for 99 stars, which turns the player down outright where he could send a request
        // before.
        await Friend.Ask("team_edit", form: [("team_name", "Owls"), ("require_star", "99")]);
        Game.Tap("JoinTeam");
        Game.Run(0.5);
        Assert.Equal(I18nExtension.GetTextI18n("Social/No_place"), Warning);
    }

    [Fact]
    public async Task Whoever_leaves_needs_no_word_but_whoever_was_removed_hears_it_the_next_time_on_the_map()
    {
        Join();
        UIController.Instance.InitNoticeSocial("Social/LeaveTeam2", TypeNotice.LeaveTeam);
        Game.Run(1);
        Game.Tap("TeamYes");
        Game.Run(2);
        // The game must tell its own leaving from a removal, since both end with the player in no
        // team.
        Assert.Null(NextNotice());

        // Whoever could not leave is still a member, who can be removed.
        Join();
        UIController.Instance.InitNoticeSocial("Social/LeaveTeam2", TypeNotice.LeaveTeam);
        Game.Run(1);
        // The leaving fails here. If the game took it as done, the removal that follows would pass
        // for the player's own wish and go untold.
        Device.Server.IsAway = true;
        Game.Tap("TeamYes");
        Game.Run(1);
        Device.Server.IsAway = false;
        UIController.Instance.ClearAllPopWindows();
        Game.Run(1);
        // No game time passes before the new start, so the game learns of the removal from the
        // server as it starts.
        await Friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Device.Start();
        Assert.Equal(TypeNotice.KickedMember, NextNotice());
        Device.Start();
        // Told once: the start after that brings no second notice.
        Assert.Null(NextNotice());

        // Waits up to 20 seconds of game time for a notice and gives null if none comes. Other
        // popups may stand in its way, so Back closes one each second. The loop looks for the
        // notice before it presses Back, so that it does not close the very thing it waits for.
        TypeNotice? NextNotice()
        {
            const int Seconds = 20;
            for (var second = 0; second < Seconds && NoticeSocial.Instance is null; second++)
            {
                if (!UIController.Instance.IsNoActivePopup())
                {
                    Game.Press(Key.Back);
                }
                Game.Run(1);
            }
            return NoticeSocial.Instance?.Type;
        }
    }

    [Fact]
    public async Task Whoever_was_removed_unheard_learns_it_from_the_page_of_his_team()
    {
        Join();
        Open();
        // Only the live line is deaf. Opening the team's tab puts a question to the server, and
        // its answer shows that the player is out.
        Device.Server.IsDeaf = true;
        await Friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(0.5);
        Game.Tap("Social/Tab_team");
        Game.Run(1);
        Assert.Equal((SocialPage.Create, 0), (SocialManager.Instance!.Page, DataManager.Instance.m_DataSocial.TeamID));
    }

    [Fact]
    public async Task A_member_whom_the_leader_removes_is_gone_before_the_server_tells_who_is_left()
    {
        Join();
        // Removing members is for the leader, so the friend hands the team over first.
        await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(0.5);
        Open();
        Game.Tap("Social/Tab_team");
        Game.Run(1);
        Game.TapAt(Game.World.Camera.ToWindow(Find<Button>("MemberDetails").Object.Position));
        Game.Tap("ShowMember");
        Game.Run(1);
        UIController.Instance.CloseCurrentPopup();
        Game.Run(1);
        // Whoever has looked at somebody needs the other buttons no more.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("RemoveMember"));

        Game.TapAt(Game.World.Camera.ToWindow(Find<Button>("MemberDetails").Object.Position));
        Game.Tap("RemoveMember");
        Game.Run(1);
        Assert.Equal(Team.memberDatas!.Single(static member => member.id != DataLoginUtils.SyncUserId).name, NoticeSocial.Instance!.txtName.Text);
        // Keeps the new list of members from arriving. The row has to go by what the game knows
        // itself, leaving just the player's own.
        Device.Server.Holds = "team_get_info";
        Game.Tap("TeamYes");
        Game.Run(1);
        Assert.Single(Game.World.Roots.SelectMany(static root => root.FindAll<Button>()), static each => each.IsOn && each.Object.Name == "MemberDetails");
        Device.Server.Release();
    }

    [Fact]
    public void A_leader_reaches_the_last_member_of_a_long_list()
    {
        Join();
        Open();
        Game.Tap("Social/Tab_team");
        Game.Run(1);
        var me = DataLoginUtils.SyncUserId;
        var page = SocialManager.Instance!.aboutMyTeam;
        // Nine members with the player as owner, numbered from his own, so the last is his number
        // plus 8. That makes the list longer than what fits on the page.
        page.SetData(new() { id = 1, owner_id = me }, [.. Enumerable.Range(me, 9).Select(static id => new MemberData { id = id })]);
        // Zero is the lower end of the list.
        page.Object.FindAll<ScrollView>().Single().VerticalPosition = 0;
        Game.Run(0.1);
        // Rows share the button's name, so the right one is known by the member its row belongs
        // to.
        var last = page.Object.FindAll<Button>().Single(button => button is { IsOn: true, Object: { Name: "MemberDetails", Parent: ItemMember row } } && row.member.id == me + 8);
        Game.TapAt(Game.World.Camera.ToWindow(last.Object.Position));
        // This tap is the check itself: it throws if the menu of the last row cannot be reached.
        Game.Tap("HandOver");
    }

    [Fact]
    public async Task A_leader_hands_the_team_over_before_he_leaves_it()
    {
        Join();
        await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(0.5);
        Open();
        // The page is older than the friend's membership.
        UIController.Instance.InitInfoMyTeam(new() { id = Team.teamData!.id, owner_id = DataLoginUtils.SyncUserId, member = 1 });
        Game.Run(1);
        Game.Tap("LeaveTeam");
        Game.Run(1);
        Assert.Equal(TypeNotice.None, NoticeSocial.Instance!.Type);
        Game.Tap("TeamYes");
        Game.Run(1);
        InfoMyTeam.Instance!.OnHide(true);
        Game.Run(1);

        Game.Tap("Social/Tab_team");
        Game.Run(1);
        // The friend has been there longer.
        Game.TapAt(Game.World.Camera.ToWindow(Find<Button>("MemberDetails").Object.Position));
        Game.Tap("HandOver");
        Game.Run(1);
        Assert.Equal(Team.memberDatas!.Single(static member => member.id != DataLoginUtils.SyncUserId).name, NoticeSocial.Instance!.txtName.Text);
        // Handing over asks for the word to be written out. In capitals it does not match, and the
        // notice stays open for another try.
        NoticeSocial.Instance!.enterYes!.Text = I18nExtension.GetTextI18n("Social/Yes").ToUpperInvariant();
        Game.Tap("TeamYes");
        Game.Run(1);
        Assert.Equal(I18nExtension.GetTextI18n("Social/Try_Again1"), Warning);
        UIController.Instance.CloseCurrentPopup();
        Game.Run(1);
        // The field is listening again once the warning is closed. Selecting everything lets the
        // right word replace the wrong one.
        Game.Press(Key.SelectAll);
        Game.Write(I18nExtension.GetTextI18n("Social/Yes"));
        Game.Press(Key.Enter);
        Game.Run(1);
        Assert.NotEqual(DataLoginUtils.SyncUserId, Team.teamData!.owner_id);
        Assert.Null(NoticeSocial.Instance);
    }

    /// <summary>
    /// Fails with a null reference when no warning is open, so reading it also checks that there is
    /// one.
    /// </summary>
    private static string Warning => World.Find<WarningController>()!.txtContent.Text;

    private void Open(int level = 30)
    {
        // Set before the tap, because the level decides whether the page offers teams or only the
        // lock.
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        MapButtonController.Instance!.ClickButtonSocial();
        Game.Run(1);
        Assert.True(MapFixture.IsOpen("Social/UISocial"));
    }

    /// <summary>
    /// Fills in name and description and taps CreateTeam. Enter after the name leads on to the
    /// description, so the second text needs no tap. Selecting everything first replaces what an
    /// earlier try has left. It checks nothing itself, as some callers expect a warning and others
    /// a team.
    /// </summary>
    private void Found(string name)
    {
        Game.TapAt(Game.World.Camera.ToWindow(Find<TextField>("Line").Object.Position));
        foreach (var (text, end) in (ReadOnlySpan<(string, Key)>)[(name, Key.Enter), ("We help", Key.Tab)])
        {
            Game.Press(Key.SelectAll);
            Game.Write(text);
            Game.Press(end);
        }
        Game.Tap("CreateTeam");
        Game.Run(1);
    }

    /// <summary>The first one on the screen that has this name.</summary>
    private T Find<T>(string name) where T : TapTarget =>
        Game.World.Roots.SelectMany(static root => root.FindAll<T>()).First(each => each.IsOn && each.Object.Name == name);
}
