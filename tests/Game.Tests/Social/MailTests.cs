/*
 * Follows letters from a real server to the player's purse: the notice on the map, the letter box,
 * the gift, and what happens when answers are lost, late or unreadable. Each test has its own
 * server with a clock that is moved by hand, and a device that talks to it. InitializeAsync starts
 * both and leaves the player on the map with a single welcome letter waiting. Some tests claim
 * that letter by its buttons, while others show a made-up one in the open box or hand it straight
 * to MailGift.Take. Starting the device again stands for leaving the game and coming back.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Mails;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Social;

public sealed class MailTests : IAsyncLifetime
{
    /// <summary>
    /// What the welcome letter gives. The tests compare the whole purse with it, so a gift given
    /// twice would show as 10.
    /// </summary>
    private const int Gems = 5;

    private readonly HandClock _clock = new();

    /// <summary>
    /// Set in InitializeAsync, which xUnit awaits before each test, so the tests do not see the
    /// null.
    /// </summary>
    private GameServer _server = null!;
    private CloudDevice _device = null!;

    private HeadlessGame Game => _device.Game;

    public async Task InitializeAsync()
    {
        // No holiday, so that only the welcome waits.
        _server = await GameServer.Start(new() { Time = _clock });
        // The device needs the address, so the server has to be running first.
        _device = new(_server.Address);
        _device.Start();
        (CloudDevice.World.Level, CloudDevice.World.TotalCard) = (2, 0);
        UIController.Instance.OpenMapAnew(1);
        Game.Run(seconds: 12);
    }

    public async Task DisposeAsync()
    {
        // The device goes first, while there is still a server for it to talk to.
        _device.Dispose();
        await _server.DisposeAsync();
    }

    /// <summary>
    /// The gift is claimed with two taps and must come once. Afterwards the empty letter box
    /// answers with a warning.
    /// </summary>
    [Fact]
    public void A_letter_shows_itself_on_the_map_is_read_and_its_gift_comes_once()
    {
        Assert.True(HasNotice);
        OpenMailbox();
        Game.Tap("ClaimMail");
        Game.Tap("ClaimMail");
        Game.Run(seconds: 4);
        Assert.Equal(Gems, CloudDevice.Purse.CurrentGem);
        Game.Tap("Common/Claim");
        Game.Run(seconds: 4);
        UIController.Instance.ClearAllPopWindows();
        // The map is built anew, so its notice is worked out again and not just left as it was.
        UIController.Instance.OpenMapAnew(1);
        Game.Run(seconds: 12);
        Assert.False(HasNotice);

        Game.Tap("Mail");
        Game.Run(seconds: 2);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIWarning"));
    }

    [Fact]
    public void Letters_that_are_taken_or_come_while_the_settings_are_open_are_seen_there_and_on_the_map()
    {
        Tap("Settings");
        Tap("Mail/Title");
        // From now on this is another list than the one that is shown.
        MailManage.Fetch();
        Game.Run(seconds: 1);
        Tap("ClaimMail");
        Game.Run(seconds: 3);
        Tap("Common/Claim");
        Game.Run(seconds: 4);
        // The notice on the map and the list in the settings must agree, although the list was
        // fetched anew in between.
        Assert.Equal((false, 0), (HasNotice, MailManage.instance!.lstEmailItem.Count));

        // This clock does not run by itself. It is moved on so that the new letter is dated later
        // than what came before.
        _clock.Now += TimeSpan.FromMinutes(1);
        new MailTable(_server.Database!, _clock).PutEverywhere(new(7, new((int)EMAIL_TYPE.NORMAL, "Ottilie", "Snow", "It snows.", ""), _clock.Now, null));
        Tap("Settings/Title");
        Tap("Mail/Title");
        Assert.Equal((true, 1), (HasNotice, MailManage.instance!.lstEmailItem.Count));
    }

    [Fact]
    public void How_many_letters_wait_can_be_asked_without_them()
    {
        var count = 0;
        UIController.Instance.Ask<APIHasMailResult>(APIHasMailResult.Question, reply => count = reply.mailCount);
        Game.Run(seconds: 1);
        Assert.Equal(1, count);
    }

    /// <summary>
    /// The server has heard the claim but the game has not heard the answer. The gift must still be
    /// there after a new start, and come in full.
    /// </summary>
    [Fact]
    public void A_gift_whose_answer_was_lost_can_be_asked_for_again()
    {
        OpenMailbox();
        _device.Server.LosesAnswerTo = "email_user_claim_gift";
        Game.Tap("ClaimMail");
        Game.Run(seconds: 2);
        Assert.Equal(0, CloudDevice.Purse.CurrentGem);

        _device.Start();
        OpenMailbox();
        Game.Tap("ClaimMail");
        Game.Run(seconds: 4);
        Assert.Equal(Gems, CloudDevice.Purse.CurrentGem);
    }

    /// <summary>
    /// The player claims a gift and leaves for a level. An answer that comes there is kept until he
    /// is on the map; one that does not come gives nothing and does not disturb him either.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_gift_whose_answer_comes_while_the_player_is_in_a_level_waits_for_him(bool comes)
    {
        OpenMailbox();
        _device.Server.Holds = "email_user_claim_gift";
        Game.Tap("ClaimMail");
        Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        UIController.LoadLevel();
        UIController.Instance.CreatLoadingSceneGameplay(UIController.Instance.BeginLevel);
        Game.Run(seconds: 6);
        if (comes)
        {
            _device.Server.Release();
        }
        // Thirty seconds without an answer are long enough for a warning to appear, if one were to
        // come.
        Game.Run(seconds: comes ? 1 : 30);
        Assert.Equal((0, false, false), (CloudDevice.Purse.CurrentGem, MapFixture.IsOpen("Map/UIIAPReward"), MapFixture.IsOpen("Map/UIWarning")));
        UIController.Instance.OpenMap();
        Game.Run(seconds: 6);
        Assert.Equal((comes ? Gems : 0, comes), (CloudDevice.Purse.CurrentGem, MapFixture.IsOpen("Map/UIIAPReward")));
    }

    /// <summary>
    /// Losing the save must not part the gems from the note that they were taken. Gems with the
    /// letter still waiting, or neither gems nor letter, would both fail here.
    /// </summary>
    [Fact]
    public void Gift_and_note_of_it_are_one_whichever_progress_counts()
    {
        OpenMailbox();
        Game.Tap("ClaimMail");
        Game.Run(seconds: 8);
        _device.LoseSave();
        _device.Start();
        Assert.Equal((Gems, false), (CloudDevice.Purse.CurrentGem, HasNotice));
    }

    [Fact]
    public void A_long_letter_is_scrolled_to_its_end()
    {
        OpenMailbox();
        var letter = MailManage.instance!._mailDetail;
        letter.ShowMailDetail(new() { content = string.Join(' ', Enumerable.Repeat("Snow", 200)), sent_by = "Ottilie", gift = """[{ "type": 2, "quantity": 1 }]""" });
        Game.Run(seconds: 0.1);
        var view = letter.Object.FindAll<ScrollView>().Single(static view => view.Vertical);
        // The sender stands below the text. He is in view when his distance from the middle of the
        // view is less than half its height, which holds only after the wheel has turned.
        var seen = (Box)view.Object;
        var sender = letter.Object.FindAll<Label>().Single(static label => label.Text == "Ottilie");
        foreach (var isAtEnd in (bool[])[false, true])
        {
            Assert.Equal(isAtEnd, Math.Abs(seen.ToLocal(sender.Object.Position).Y) < seen.Size.Y / 2);
            view.Turn(-100);
            Game.Run(seconds: 2);
        }
    }

    [Fact]
    public void A_life_can_be_taken_as_soon_as_there_is_room_for_it()
    {
        OpenMailbox();
        MailManage.instance!._mailDetail.ShowMailDetail(new() { id = 7, email_type = (int)EMAIL_TYPE.GIFT, gift = """[{ "type": 3, "quantity": 1 }]""" });
        var claim = Game.World.Roots.SelectMany(static root => root.FindAll<Button>()).Single(static button => button.Object.Name == "ClaimMail");
        // Five lives are full, so the button goes off, on and off again while the same letter
        // stays open.
        foreach (var lives in (int[])[5, 4, 5])
        {
            HeartController.SetNumHeart(lives);
            Game.Run(seconds: 0.1);
            Assert.Equal((lives < 5, lives == 5), (claim.Interactable, Game.World.Roots.SelectMany(static root => root.FindAll<Label>()).Any(static label => label is { IsOn: true, Term: "Heart_full" })));
        }
    }

    /// <summary>
    /// The letter ends after three seconds and the rounds are five apart, so the first sees it
    /// valid and the second sees it ended.
    /// </summary>
    [Fact]
    public void A_letter_that_ends_while_it_is_open_says_so_and_gives_nothing_more()
    {
        OpenMailbox();
        MailManage.instance!._mailDetail.ShowMailDetail(new()
        {
            id = 7,
            email_type = (int)EMAIL_TYPE.GIFT,
            gift = """[{ "type": 2, "quantity": 1 }]""",
            expire_time = DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime.AddSeconds(3)),
        });
        var ended = I18nExtension.GetTextI18n("Offer/Ended");
        foreach (var isOver in (bool[])[false, true])
        {
            var letter = MailManage.instance._mailDetail.Object;
            Assert.Equal(isOver, letter.FindAll<Label>().Any(label => label.Text == ended));
            Assert.Equal(!isOver, letter.FindAll<Button>().Single(static button => button.Object.Name == "ClaimMail").Interactable);
            Game.Run(seconds: 5);
        }
    }

    [Fact]
    public void Without_a_server_the_letter_box_says_what_is_missing()
    {
        _device.Server.IsAway = true;
        // Gives the game time to notice that the server is gone.
        Game.Run(seconds: 60);
        Game.Tap("Mail");
        Game.Run(seconds: 2);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIWarning"));
    }

    [Fact]
    public void Some_letters_set_what_the_player_has_and_where()
    {
        CloudDevice.World.CurrentCoin = 9000;
        HeartController.SetNumHeart(4);
        // Coins are set and not added, or there would be 9500. Lives are filled up: 4 and 3 make
        // 5, the most there is room for.
        MailGift.Take(Setting("""{ "reward": [{ "type": 1, "quantity": 500 }, { "type": 2, "quantity": 0 }, { "type": 3, "quantity": 3 }, { "type": 6, "quantity": 9 }], "map": [{ "level": 60 }] }"""));
        Assert.Equal((500, 0, 5, 9), (CloudDevice.World.CurrentCoin, CloudDevice.Purse.CurrentGem, HeartController.GetCurrentHeart(), CloudDevice.Purse.GetBoost(BOOST_TYPE.Rocket)));
        // A level also decides which hospitals are open and which one the player is in: at 60 it
        // is the second.
        Assert.Equal((60, 2, 2), (CloudDevice.World.Level, CloudDevice.World.HospitalUnlocked, GameSetting.IDHospital));
        Assert.Equal(1, DataManager.Instance.GetDataHospital(1).CompleteStar3);
        Assert.True(DataManager.Instance.GetItemDecorUnlock(1, 34));
        // Moving to the other map takes a while, and the scene is known only after it.
        Game.Run(seconds: 8);
        Assert.Equal("MapHos2", GameSetting.CurrentSceneMap);

        // The next letter names no level, so the player stays.
        MailGift.Take(Setting("""{ "reward": [{ "type": 2, "quantity": 7 }] }"""));
        Game.Run(seconds: 8);
        Assert.Equal((60, 7), (CloudDevice.World.Level, CloudDevice.Purse.CurrentGem));

        // And back again, past a hospital that closes.
        MailGift.Take(Setting("""{ "reward": [{ "type": 2, "quantity": 7 }], "map": [{ "level": 12 }] }"""));
        Game.Run(seconds: 8);
        // Going back to level 12 closes the second hospital and takes the player to the first.
        Assert.Equal((12, 1, "MapHos1"), (CloudDevice.World.Level, CloudDevice.World.HospitalUnlocked, GameSetting.CurrentSceneMap));
        // All that the first letter has placed still counts, for the village and for the award.
        Assert.Equal((ConnectDB.dictDecorate.Count, ConnectDB.dictDecorate.Count), (DataManager.Instance.GetDataHospital(1).TotalStars, DataManager.GetDataModel().achievement.GetAchievementData(11).Score));
    }

    /// <summary>
    /// A hospital closed by a letter must open again, with its celebration, when the player gets
    /// there once more.
    /// </summary>
    [Fact]
    public void Letters_close_no_hospital_for_good()
    {
        MailGift.Take(Setting("""{ "map": [{ "level": 150 }] }"""));
        Game.Run(seconds: 8);
        LookInto(1);
        Assert.Equal((typeof(UnlockNewHos), 3), (RewardBox.Instance?.GetType(), CloudDevice.World.HospitalUnlocked));

        MailGift.Take(Setting("""{ "map": [{ "level": 40 }] }"""));
        Game.Run(seconds: 8);
        Assert.Equal(1, CloudDevice.World.HospitalUnlocked);
        // One level further, at 41, the second hospital is due again.
        CloudDevice.World.Level++;
        LookInto(1);
        Assert.Equal((typeof(UnlockNewHos), 2), (RewardBox.Instance?.GetType(), CloudDevice.World.HospitalUnlocked));

        void LookInto(int hospital)
        {
            UIController.Instance.ClearAllPopWindows();
            // The hospital is set before the map is opened, so that setting and scene agree.
            GameSetting.IDHospital = hospital;
            UIController.Instance.OpenMapAnew(hospital);
            Game.Run(seconds: 8);
        }
    }

    /// <summary>
    /// At home the player is at level 9. A letter elsewhere that puts him at level 1 changes
    /// nothing there, and he is not asked. One that puts him at 5 makes the game ask which progress
    /// counts, and until he answers he is still at 5.
    /// </summary>
    [Theory]
    [InlineData(1, false, 9)]
    [InlineData(5, true, 5)]
    public async Task A_letter_at_a_friends_that_brings_the_player_to_another_level_counts_only_there(int level, bool isAsked, int atHome)
    {
        var clock = new HandClock();
        await using var elsewhere = await GameServer.Start(new() { Time = clock });
        CloudDevice.World.Level = 9;
        // Gives the home server time to hear of level 9 before the player goes elsewhere.
        Game.Run(seconds: 6);
        var home = _device.Server;
        _device.Server = new(elsewhere.Address, "elsewhere");
        _device.Start();
        // With two dollar signs only doubled braces are filled in, so the single ones stay part of
        // the JSON.
        var letter = new Letter((int)EMAIL_TYPE.FORCESET, "School", "A new term", "We all begin together.", $$"""{ "reward": [{ "type": 2, "quantity": 7 }], "map": [{ "level": {{level}} }] }""");
        clock.Now += TimeSpan.FromMinutes(1);
        new MailTable(elsewhere.Database!, clock).PutEverywhere(new(7, letter, clock.Now, null));
        OpenMailbox();
        Game.Tap("ClaimMail");
        Game.Run(seconds: 12);
        Assert.Equal(level, CloudDevice.World.Level);

        _device.Server = home;
        _device.Start();
        Assert.Equal((isAsked, atHome), (MapFixture.IsOpen("Social/UIConfirmLogin"), CloudDevice.World.Level));
    }

    /// <summary>
    /// One text breaks off, one has a number where a list belongs, and one is a bare number. Each
    /// gives an empty list and no exception, and a date that cannot be read gives null.
    /// </summary>
    [Theory]
    [InlineData("""[{ "type": 2 """)]
    [InlineData("""{ "reward": 5 }""")]
    [InlineData("5")]
    public void A_gift_that_cannot_be_read_is_none(string gift)
    {
        var mail = new EmailData { id = 7, email_type = (int)EMAIL_TYPE.GIFT, gift = gift };
        Assert.Empty(mail.ParseRewards());
        Assert.Null(new EmailData { expire_time = "soon" }.TryParseExpireTime());
    }

    private static bool HasNotice => MapButtonController.Instance!.objNoticeMail.Active;

    /// <summary>
    /// The id is the length of the gift's text, so letters whose gifts differ in length get
    /// different ids. The levels 150 and 40 are enough for that.
    /// </summary>
    private static EmailData Setting(string gift) => new() { id = gift.Length, email_type = (int)EMAIL_TYPE.FORCESET, gift = gift };

    private void OpenMailbox() => Tap("Mail");

    /// <summary>
    /// The two seconds let a window open or close before the next tap.
    /// </summary>
    private void Tap(string button)
    {
        Game.Tap(button);
        Game.Run(seconds: 2);
    }
}
