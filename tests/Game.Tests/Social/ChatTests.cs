/*
 * Plays the team chat from the player's side: lines said and lost, help given and asked for,
 * newcomers let in or turned away, and waits ended by ads or gems. Open joins the team and opens
 * the chat by its map button, and Say writes a line and sends it. The other players act through
 * Friend and Line, or their deeds are raised as events. Tests switch the device's server off, deaf
 * or cut in between, and run the game for a while after each change, because nothing is shown
 * until it has run. Several rely on clicks coming too early to be meant.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Player.Sync;

namespace Lumaren.Game.Tests.Social;

public sealed class ChatTests : TeamGame
{
    private static ChatController Chat => ChatController.instance!;

    /// <summary>
    /// Single fails unless exactly one text field is on, so this works only while the chat is open
    /// and no other field is.
    /// </summary>
    private TextField Field => Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Single(static each => each.IsOn);

    /// <summary>
    /// The same line is said twice, first without a server. It must stay in the field then, and
    /// leave it once it has really been sent.
    /// </summary>
    [Fact]
    public async Task A_line_leaves_the_field_once_it_is_in_the_chat_and_the_field_stays_ready()
    {
        Open();
        Assert.True(Field.IsWriting);
        Device.Server.IsAway = true;
        Say("Hello, sh1t!");
        Assert.Equal("Hello, sh1t!", Field.Text);
        Device.Server.IsAway = false;
        // Gives the game time to find the server again.
        Game.Run(11);

        Say("Hello, sh1t!");
        Assert.Equal(("", true), (Field.Text, Field.IsWriting));
        // One entry shows that the failed attempt has left nothing behind. The word is masked in
        // the chat, while the field kept it as written.
        Assert.Equal(["Hello, ****!"], SocialDataManager.listCurrentChatMessage.Where(static line => line.Type == MESSAGE_TYPE.CHAT).Select(static line => line.msg));
        Assert.False(MapButtonController.Instance!.imgNoticeSocial.Active);

        // There is a pause after each line.
        Assert.False(Chat.btnChat.Button.Interactable);
        Game.Run(6);
        Assert.True(Chat.btnChat.Button.Interactable);

        // What comes while the chat is closed lights the map's button.
        UIController.Instance.CloseCurrentPopup();
        Game.Run(1);
        // Hear is awaited so that the line has gone through the server before the game runs on.
        await Line.Say("team_chat_send_message", new { msg = "Who is there?" });
        await Line.Hear("team_chat_send_message_result");
        Game.Run(0.5);
        Assert.True(MapButtonController.Instance!.imgNoticeSocial.Active);
        // When the line that caused the notice is taken away, the notice goes out with it.
        EventManager.RaiseTeamHasRemoveEvent([SocialDataManager.listCurrentChatMessage[^1].request_id]);
        Assert.False(MapButtonController.Instance!.imgNoticeSocial.Active);
    }

    /// <summary>
    /// The line is in the chat once when the connection is back, so it is neither lost nor sent
    /// twice.
    /// </summary>
    [Fact]
    public void A_line_that_comes_back_only_after_a_lost_connection_leaves_the_field_too()
    {
        Open();
        Device.Server.IsDeaf = true;
        Say("Hello!");
        Assert.Equal("Hello!", Field.Text);
        Device.Server.IsDeaf = false;
        Game.Run(1);
        Assert.Equal(("", 1), (Field.Text, Chat.Lines.Count(static line => line.Type == MESSAGE_TYPE.CHAT)));

        // What was written meanwhile stays.
        Game.Run(5);
        // Six seconds have passed since the connection came back, which is as long as the first
        // test waits for the pause after a line.
        Device.Server.IsDeaf = true;
        Say("Who is there?");
        Field.Text = "Nobody?";
        Device.Server.IsDeaf = false;
        Game.Run(1);
        // The second line has arrived, yet the field keeps its new text, since that is no longer
        // what was sent.
        Assert.Equal(("Nobody?", 2), (Field.Text, Chat.Lines.Count(static line => line.Type == MESSAGE_TYPE.CHAT)));
    }

    /// <summary>
    /// The field goes on filling while the sent line is under way, and what was sent must then be
    /// cut from its front. "Hello!!!!!!!!" and " And more " leave "And more ": the space after the
    /// cut goes, the one at the end stays. Lines with a masked word come back different from what
    /// stands in the field, so the returned text alone does not tell what to cut.
    /// </summary>
    [Theory]
    [InlineData("Hello!", "And more", "And more")]
    [InlineData("Hello, sh1t! ", "And more ", "And more ")]
    [InlineData("Hello!!!!!!!!", " And more ", "And more ")]
    [InlineData("Oh sh1t", "And more", "And more")]
    public void Whoever_writes_on_at_once_does_not_say_the_last_line_again(string line, string more, string left)
    {
        Open();
        Game.Write(line);
        Device.Server.IsDeaf = true;
        Game.Press(Key.Enter);
        Game.Write(more);
        Game.Run(2);
        Device.Server.IsDeaf = false;
        Game.Run(1);
        Assert.Equal(left, Field.Text);
    }

    /// <summary>
    /// Saying, helping and asking each bring the warning while the line is cut, and none of them
    /// uses anything up.
    /// </summary>
    [Fact]
    public async Task Nothing_is_said_or_given_over_a_cut_line_and_the_player_hears_why()
    {
        Open();
        // Puts a request into the chat, without which there is no button to help.
        await Line.Ask("team_send_request_heart", new { });
        Game.Run(0.5);
        Device.Server.IsCut = true;
        Game.Run(0.5);
        foreach (var deed in (Action[])[() => Say("Hello!"), () => Game.Tap("HelpTeam"), () => Game.Tap("ui/coin")])
        {
            deed();
            Game.Run(0.5);
            Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIWarning"));
            // The next deed needs the chat uncovered.
            UIController.Instance.CloseCurrentPopup();
            Game.Run(1);
        }
        Assert.Equal("Hello!", Field.Text);

        Device.Server.IsCut = false;
        Game.Run(1);
        // Counted after the failed tap. Help that still pays shows that the request was not spent
        // on the cut line.
        var coins = CloudDevice.World.CurrentCoin;
        Game.Tap("HelpTeam");
        Game.Run(1);
        Assert.True(CloudDevice.World.CurrentCoin > coins);
    }

    /// <summary>
    /// The socket is opened anew while the server refuses it. Nothing here opens it again
    /// afterwards, so within the twenty seconds the game must try by itself.
    /// </summary>
    [Fact]
    public void A_line_that_is_refused_at_first_opens_again_and_until_then_the_player_hears_that_nobody_answers()
    {
        Open();
        Device.Server.RefusesGreeting = true;
        GameSocketManager.Instance.InitSocket();
        Game.Run(1);
        Say("Hello!");
        Assert.Equal((true, "Hello!"), (MapFixture.IsOpen("Map/UIWarning"), Field.Text));
        UIController.Instance.CloseCurrentPopup();
        Device.Server.RefusesGreeting = false;
        Game.Run(20);
        Say("Hello!");
        Assert.Equal(("", "Hello!"), (Field.Text, Chat.Lines[^1].msg));
    }

    /// <summary>Whoever has begun with some level has no line at all.</summary>
    [Fact]
    public void Whoever_has_no_line_hears_that_nobody_answers()
    {
        Open();
        // Takes the socket's object away altogether, so there is nothing that could connect again.
        GameSocketManager.Instance.Object.Destroy();
        Game.Run(0.1);
        Say("Hello!");
        Assert.Equal((true, "Hello!"), (MapFixture.IsOpen("Map/UIWarning"), Field.Text));
    }

    [Fact]
    public async Task One_tap_helps_and_pays_once()
    {
        Open();
        await Line.Ask("team_send_request_heart", new { });
        Game.Run(0.5);
        var coins = CloudDevice.World.CurrentCoin;
        // Both taps go to a remembered place, because looking for the button by name throws once
        // it is gone, as the last line of the test expects.
        var place = Game.PlaceOf("HelpTeam");
        Game.TapAt(place);
        Game.TapAt(place);
        Game.Run(1);
        // Two payments would add the reward twice.
        Assert.Equal(coins + GameConfigManager.Instance.tableSocial.rewardHelpHeart, CloudDevice.World.CurrentCoin);
        Assert.Throws<InvalidOperationException>(() => Game.Tap("HelpTeam"));
    }

    /// <summary>
    /// Tapping a button in the chat must leave both the keyboard and the cursor with the field.
    /// </summary>
    [Fact]
    public async Task Whoever_helps_or_looks_at_something_else_writes_on_where_he_was()
    {
        Open();
        await Line.Ask("team_send_request_heart", new { });
        Game.Run(0.5);
        Game.Write("Helo");
        // The cursor now stands between "Hel" and "o", so the "l" that is written after helping
        // makes "Hello". A cursor that jumped to the end would make "Helol".
        Game.Press(Key.Left);
        Game.Tap("HelpTeam");
        Game.Run(0.1);
        Game.Write("l");
        Assert.Equal("Hello", Field.Text);

        // What lies over the chat has the keyboard, and the back key closes it alone.
        Game.Tap("Stickers");
        Game.Run(1);
        Game.Write("x");
        // Closes the stickers but not the chat. The "x" went to them, so it is missing from the
        // field below.
        Game.Press(Key.Back);
        Game.Run(1);
        Game.Press(Key.End);
        Game.Write("!");
        Assert.Equal("Hello!", Field.Text);

        Game.Press(Key.Back);
        Game.Press(Key.Back);
        Game.Run(1);
        Assert.Null(SocialManager.Instance);
    }

    /// <summary>
    /// When a line goes away, the next one moves under the pointer. A tap meant for the first must
    /// not pay for the second.
    /// </summary>
    [Fact]
    public async Task Whoever_helps_with_lives_gives_no_coins_because_the_lines_move()
    {
        Open();
        // Enough to pay for the help, so that coins which stay are not explained by an empty
        // purse.
        CloudDevice.World.AddCoin(1000, raiseEvents: false);
        await Line.Ask("team_send_request_heart", new { });
        await Line.Ask("team_send_request_boost", new { });
        Game.Run(1);
        var (coins, lives) = (CloudDevice.World.CurrentCoin, Chat.Lines.Single(static line => line.Type == MESSAGE_TYPE.HEART));
        var place = PlaceOfHelp(lives);
        EventManager.RaiseTeamHasRemoveEvent([lives.request_id]);
        Game.Run(0.1);
        // The button for coins now stands exactly where the one for lives was, or the tap below
        // would test nothing.
        Assert.Equal(place, PlaceOfHelp(Chat.Lines[^1]));
        Game.TapAt(place);
        // After this second the button has stood long enough for a tap on it to count.
        Game.Run(1);
        Assert.Equal(coins, CloudDevice.World.CurrentCoin);
        // Now they are meant.
        Game.TapAt(place);
        Game.Run(1);
        Assert.Equal(coins - GameConfigManager.Instance.tableSocial.helpCoinAmount, CloudDevice.World.CurrentCoin);

        // Both lines have a button of the same name, so it is picked by the message that its item
        // shows. Single fails if the line has no such button.
        Vector2 PlaceOfHelp(MessageData line) => Game.World.Camera.ToWindow(Game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>())
            .Single(each => each.IsOn && each.Object is { Name: "HelpTeam", Parent.Parent: MessageItemBase item } && item.data == line).Object.Position);
    }

    /// <summary>
    /// The request runs out while it is on the screen, and the tap tells the player so.
    /// </summary>
    [Fact]
    public async Task Whoever_wants_to_help_too_late_hears_it()
    {
        Open();
        await Line.Ask("team_send_request_boost", new { });
        Game.Run(1);
        TimeUtils.SyncServerTime(Chat.Lines[^1].GetExpiredTime());
        // The game has not run since the clock was moved, so the button still offers help.
        Assert.Contains(Game.World.Roots.SelectMany(static root => root.FindAll<Label>()), static label => label.IsOn && label.Text == "Help\n-100");
        Game.Tap("HelpTeam");
        Game.Run(0.1);
        Assert.Contains(Game.World.Roots.SelectMany(static root => root.FindAll<Label>()), static label => label.IsOn && label.Term == "Social/request_is_expried");
    }

    [Fact]
    public void Whoever_has_asked_for_lives_waits_and_can_watch_an_ad_instead_once_all_have_come()
    {
        Open();
        Game.Tap("ui/heart");
        Game.Run(1);
        // Searches by name among all buttons, because this one must be found while it cannot be
        // pressed.
        var ask = Game.World.Roots.SelectMany(static root => root.FindAll<Button>()).Select(static each => each.Object).OfType<PushButton>().Single(static each => each.Name == "ui/heart");
        Assert.Equal((false, ButtonColour.Off), (ask.Button.Interactable, ask.Colour));
        // The rest of the label is a time that runs, so its beginning alone is compared.
        Assert.StartsWith("Again\u00a0in 0", ask.Label.Text, StringComparison.Ordinal);

        // Written straight into the line, in place of three answers from the team.
        SocialDataManager.listCurrentChatMessage[^1].accepted_number = 3;
        Game.Run(1);
        Assert.Equal((true, ButtonColour.Blue), (ask.Button.Interactable, ask.Colour));
        Assert.StartsWith("Ask\u00a0sooner 0", ask.Label.Text, StringComparison.Ordinal);
    }

    /// <summary>
    /// Lives and coins have separate waits. The second tap on the coins comes 0.3 seconds after the
    /// first and must neither ask again nor open the window for paying.
    /// </summary>
    [Fact]
    public void Whoever_asks_for_lives_can_ask_for_coins_at_once_and_two_clicks_ask_once()
    {
        Open();
        foreach (var thing in (ReadOnlySpan<string>)["ui/heart", "ui/coin", "ui/coin"])
        {
            Game.Tap(thing);
            Game.Run(0.3);
        }
        Assert.Equal([MESSAGE_TYPE.HEART, MESSAGE_TYPE.BOOST], SocialDataManager.listCurrentChatMessage.TakeLast(2).Select(static line => line.Type));
        Assert.Null(World.Find<UISpeedUp>());
    }

    /// <summary>
    /// The event gives the coin button another meaning. The first tap comes right after it and is
    /// ignored; the second comes a second later and opens the window.
    /// </summary>
    [Fact]
    public void Whoever_clicks_again_as_the_answer_is_late_does_not_click_on_what_it_has_changed()
    {
        Open();
        Game.Run(1);
        var now = TimeUtils.StableServerTime;
        EventManager.RaiseGetTimeRequestEvent(now.AddHours(1), now, now);
        foreach (var isRead in (ReadOnlySpan<bool>)[false, true])
        {
            Game.Tap("ui/coin");
            Game.Run(1);
            Assert.Equal(isRead, World.Find<UISpeedUp>() is not null);
        }
    }

    /// <summary>
    /// After the ad a second request goes out at once, which makes two in the chat.
    /// </summary>
    [Fact]
    public void An_ad_ends_the_wait_for_lives_and_no_gem_is_asked_for()
    {
        Ads.Service = new VillageAds();
        Open();
        Game.Tap("ui/heart");
        Game.Run(1);
        // Opened by hand with a wait of eight hours, so the test need not bring about that wait.
        UIController.Instance.Open<UISpeedUp>("Prefabs/UI/Social/UISpeedUp", static popup => popup.SetUI(TimeUtils.StableServerTime.AddHours(8), type: 0));
        Game.Run(1);
        // Tap throws when there is no such button to hit, so gems are not on offer here.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("SpeedUpGems"));
        Game.Tap("SpeedUpAds");
        // Covers the length of the ad, after which its reward can be claimed.
        Game.Run(6);
        Game.Tap("Common/Claim");
        Game.Run(1);
        Assert.Null(World.Find<UISpeedUp>());
        Game.Tap("ui/heart");
        Game.Run(0.5);
        Assert.Equal(2, SocialDataManager.listCurrentChatMessage.Count(static line => line.Type == MESSAGE_TYPE.HEART));
    }

    /// <summary>
    /// The second tap on the coins opens the window for paying, as the first request has begun a
    /// wait.
    /// </summary>
    [Fact]
    public void Whoever_has_asked_for_coins_waits_or_pays_once_for_not_waiting()
    {
        DataManager.GetDataModel().currency.AddGem(100, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        Open();
        Game.Tap("ui/coin");
        Game.Run(1);
        Game.Tap("ui/coin");
        Game.Run(1);
        var gems = DataManager.GetDataModel().currency.CurrentGem;
        var price = UISpeedUp.CalculateSpeedUpCost(8 * 3600);
        Assert.Equal(6, price);
        var place = Game.PlaceOf("SpeedUpGems");
        // The second tap falls where the button was. One payment takes 6 gems, two would take 12.
        Game.TapAt(place);
        Game.TapAt(place);
        Game.Run(1);
        Assert.Equal(gems - price, DataManager.GetDataModel().currency.CurrentGem);
        // The wait has been paid off, so this asks anew instead of opening the window.
        Game.Tap("ui/coin");
        Game.Run(0.5);
        Assert.Equal(2, SocialDataManager.listCurrentChatMessage.Count(static line => line.Type == MESSAGE_TYPE.BOOST));
    }

    [Fact]
    public async Task The_map_shows_at_once_that_others_have_given_something()
    {
        Open();
        Game.Tap("ui/heart");
        Game.Run(1);
        var letters = MailManage.datas!.Count;
        // The name request_id is taken from the property, and the server reads it under that name.
        await Line.Ask("team_accept_request_heart", new { SocialDataManager.listCurrentChatMessage[^1].request_id });
        Game.Run(1);
        Assert.Equal((letters + 1, true), (MailManage.datas!.Count, MapButtonController.Instance!.objNoticeMail.Active));

        // It may also have come while there was no line.
        MailManage.datas!.Clear();
        // The list is emptied here but not on the server. Opening the chat again must fetch all of
        // it, so the count is back at one more than before and not at one.
        UIController.Instance.CloseCurrentPopup();
        Game.Run(1);
        MapButtonController.Instance!.ClickButtonSocial();
        Game.Run(1);
        Assert.Equal(letters + 1, MailManage.datas!.Count);
    }

    /// <summary>The next one who waits moves up to where the first one was.</summary>
    [Fact]
    public async Task A_double_click_turns_away_one_newcomer_and_not_the_next()
    {
        Open();
        // With this type of team, whoever joins has to wait to be let in.
        await Friend.Ask("team_edit", form: [("team_name", "Owls"), ("team_type", "1")]);
        await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
        // The friend leaves after handing the team over, so he can come back as the first of two
        // newcomers.
        await Friend.Ask("team_leave");
        Game.Run(1);
        using var other = await Meet("other");
        await Friend.Ask("team_join", form: ("team_id", "1"));
        await other.Ask("team_join", form: ("team_id", "1"));
        Game.Run(1);
        Assert.Equal(2, Waiting());
        var first = Game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>()).First(static each => each.IsOn && each.Object.Name == "TurnAway");
        var place = Game.World.Camera.ToWindow(first.Object.Position);
        // Three taps at one place within 0.6 seconds turn away a single newcomer. The last
        // interval is longer, so that the next tap counts as a new one.
        foreach (var interval in (ReadOnlySpan<double>)[0.3, 0.3, 1])
        {
            Game.TapAt(place);
            Game.Run(interval);
        }
        Assert.Equal(1, Waiting());
        // Now he is meant.
        Game.TapAt(place);
        Game.Run(1);
        Assert.Equal(0, Waiting());

        static int Waiting() => Chat.Lines.Count(static line => line.Type == MESSAGE_TYPE.REQUEST_JOIN);
    }

    /// <summary>
    /// The device starts three times with the same newcomer waiting. Only the first start has
    /// anything unread, and his line stays single and last, even though the chat line was said
    /// after he came.
    /// </summary>
    [Fact]
    public async Task Whoever_waits_stands_once_in_the_chat_below_what_was_said_and_is_news_once()
    {
        Open();
        await Friend.Ask("team_edit", form: [("team_name", "Owls"), ("team_type", "1")]);
        await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(1);
        using var other = await Meet("other");
        await other.Ask("team_join", form: ("team_id", "1"));
        await Line.Say("team_chat_send_message", new { msg = "Hello!" });
        await Line.Hear("team_chat_send_message_result");
        Game.Run(1);
        for (var start = 0; start < 3; start++)
        {
            Device.Start();
            Game.Run(2);
            Assert.Equal(start == 0, SocialDataManager.HasUnread);
            MapButtonController.Instance!.ClickButtonSocial();
            Game.Run(1);
            Assert.Equal([MESSAGE_TYPE.CHAT, MESSAGE_TYPE.REQUEST_JOIN], Chat.Lines.TakeLast(2).Select(static line => line.Type));
            Assert.Single(Chat.Lines, static line => line.Type == MESSAGE_TYPE.REQUEST_JOIN);
        }

        // Whoever waits no longer is no news either.
        await other.Ask("team_create", form: ("team_name", "Larks"));
        Device.Start();
        Game.Run(2);
        Assert.Equal((MESSAGE_TYPE.CHAT, false), (SocialDataManager.listCurrentChatMessage[^1].Type, SocialDataManager.HasUnread));
    }

    [Fact]
    public async Task Whoever_gets_the_team_while_he_reads_its_chat_sees_who_has_been_waiting()
    {
        Open();
        await Friend.Ask("team_edit", form: [("team_name", "Owls"), ("team_type", "1")]);
        using var other = await Meet("other");
        await other.Ask("team_join", form: ("team_id", "1"));
        // The request is older than the player's leadership, so the chat has to bring it when the
        // lead changes.
        await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(2);
        Game.Tap("LetIn");
        Game.Run(1);
        // The friend, the player and the newcomer.
        Assert.Equal(3, Team.memberDatas!.Count);
    }

    /// <summary>
    /// Twelve lines come 0.05 seconds apart, faster than one scroll could settle.
    /// </summary>
    [Fact]
    public void Whoever_reads_the_newest_line_goes_on_doing_so_however_quickly_others_talk()
    {
        Open();
        for (var line = 1; line <= 12; line++)
        {
            EventManager.RaiseNewMsgRecieveEvent(new() { request_id = 1000 + line, user_id = -1, request_type = (int)MESSAGE_TYPE.CHAT, msg = Words.Digits(line) });
            Game.Run(0.05);
        }
        Assert.False(Chat.btnNewMsg.Active);
        Game.Run(1);
        var list = Chat.Object.FindAll<ScrollView>().First();
        // The list must be longer than its view; otherwise it would stand at the newest line
        // without having scrolled.
        Assert.InRange(list.Range.Y, 1, float.MaxValue);
        Assert.Equal(0, list.VerticalPosition);
    }

    /// <summary>
    /// Each coming or going may make the game ask for the team again. Five hundred of them at once
    /// must lead to one question and a list of bounded length.
    /// </summary>
    [Fact]
    public void Somebody_who_comes_and_goes_without_a_pause_freezes_no_open_chat()
    {
        Open();
        var questions = 0;
        Log.Written += Count;
        for (var line = 1; line <= 500; line++)
        {
            EventManager.RaiseNewMsgRecieveEvent(new() { request_id = 1000 + line, user_id = 77, request_type = (int)(line % 2 == 1 ? MESSAGE_TYPE.MEMBER_JOIN : MESSAGE_TYPE.MEMBER_LEFT) });
        }
        Game.Run(1);
        // The event is static, so a counter left on it would outlive this test.
        Log.Written -= Count;
        // The ids run from 1001 to 1500. The list keeps 400 lines and drops from the old end,
        // since the last one is still 1500.
        Assert.Equal((400, 1500, 1), (Chat.Lines.Count, Chat.Lines[^1].request_id, questions));

        void Count(string level, string text) => questions += text.Contains("team_me", StringComparison.Ordinal) ? 1 : 0;
    }

    private void Open()
    {
        // The level is raised before joining and before the button on the map is used.
        DataManager.Instance.GetDataWorldmap(1).Level = 30;
        Join();
        MapButtonController.Instance!.ClickButtonSocial();
        Game.Run(1);
    }

    /// <summary>
    /// Replaces whatever stands in the field instead of typing after it.
    /// </summary>
    private void Say(string text)
    {
        Field.StartWriting();
        Field.Text = text;
        Game.Press(Key.Enter);
        Game.Run(0.5);
    }
}
