/*
 * Covers the letter to the makers, the question for a rating, the gift after an update, the notice
 * of a new version and the privacy policy. Each test works on a map that has run for two seconds,
 * opens a window with Open or builds the start screen itself, then taps as a player would and
 * looks at purse, preferences and open windows. Pages are not really opened: the browser is a list
 * that collects their addresses.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.StartUp;

/// <summary>What the game tells of itself: that there is a new version, and that it would like to be liked.</summary>
public sealed class NewsTests : IDisposable
{
    private readonly MapFixture _map = new(level: 33);
    private readonly List<Uri> _pages = [];

    public NewsTests()
    {
        _map.Game.Run(seconds: 2);
        WebPages.Browser = _pages.Add;
        Connection.Server = new WebServer(Task.FromResult(new Uri("http://127.0.0.1:1")));
    }

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData("help@lumaren.example", 1)]
    [InlineData("", 0)]
    [InlineData("help@lumaren.example\n", 0)]
    [InlineData("help@lumaren.example,spy@lumaren.example", 0)]
    [InlineData("help@lumaren.example?bcc=spy@lumaren.example", 0)]
    public void Letters_to_those_who_make_the_game_go_to_one_plain_address(string address, int letters)
    {
        (GameConstan.MailSupport, DataLoginUtils.SyncFullName) = (address, "Tom&Ada");
        GameSetting.ContactUs();
        // A line break, a comma or a question mark could add receivers or fields to the letter, so
        // such an address gets no letter and, below, no button either.
        Assert.Equal(letters, _pages.Count);
        Open("UISetting");
        Assert.Equal(letters == 1, SettingController.Instance!.btnLetter.Active);
        // The & in the name has to arrive as %26, or it would end the body and begin another field
        // of the address.
        Assert.All(_pages, static page => Assert.Matches("^mailto:help@lumaren.example[?]subject=Lumaren_Feedback.&body=[^&]*Tom%26Ada[^&]*$", page.AbsoluteUri));
    }

    [Fact]
    public void The_game_asks_at_its_level_and_then_after_enough_levels_until_the_player_says_yes()
    {
        RateController.Time = "";
        Assert.True(RateController.CanAutoShowPopup());
        // Asking has an effect: the first call uses up the first occasion, so the second says no.
        Assert.False(RateController.CanAutoShowPopup());
        GameSetting.streakWinRate = GameConfigManager.Instance.tableGameConfig.StreakWinLevelRate;
        Assert.True(RateController.CanAutoShowPopup());
        // The count starts over with the question, so as many levels have to be won again before
        // the next one.
        Assert.Equal(0, GameSetting.streakWinRate);

        var gems = Purse.CurrentGem;
        Open("UIRate");
        var title = UIController.Instance.currentPopup!.Get<RateController>()!.txtTitle;
        Assert.Equal("Rate/Gift_title", title.Term);
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);
        // The window first offers a gift. Claiming it brings 10 gems and turns the same window
        // into the question itself.
        Assert.Equal((gems + 10, "Rate/Title"), (Purse.CurrentGem, title.Term));
        Connection.IsThere = false;
        _map.Game.Tap("RateYes");
        // Without a network Yes leads to a warning and opens no page, which the single page below
        // confirms.
        Assert.True(MapFixture.IsOpen("Map/UIWarning"));
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Connection.IsThere = true;
        _map.Game.Tap("RateYes");
        Assert.Equal("http://127.0.0.1:1/pages/Store.html#en", Assert.Single(_pages).AbsoluteUri);

        // After a Yes even a long streak does not bring the question back.
        GameSetting.streakWinRate = 100;
        Assert.False(RateController.CanAutoShowPopup());
    }

    /// <summary>Without a network both answers refuse.</summary>
    [Fact]
    public void Whoever_cannot_answer_closes_the_question_beside_it_but_not_the_gift_before()
    {
        Connection.IsThere = false;
        Open("UIRate");
        TapBeside();
        // While the gift is unclaimed, a tap beside the card does not close it.
        Assert.True(MapFixture.IsOpen("Map/UIRate"));
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);
        TapBeside();
        Assert.False(MapFixture.IsOpen("Map/UIRate"));

        // The gift was claimed at the first opening, so this time the window can be closed at
        // once.
        Open("UIRate");
        TapBeside();
        Assert.False(MapFixture.IsOpen("Map/UIRate"));

        void TapBeside()
        {
            _map.Game.TapAt(new(8, 300));
            _map.Game.Run(seconds: 1);
        }
    }

    [Fact]
    public void A_new_version_is_new_until_its_gift_was_taken()
    {
        GameSetting.strVersion = GameVersion.Text;
        Preferences.Delete("CurrentVersion");
        // Without a stored version the player is new and has nothing to be thanked for.
        Assert.False(UIThankUpdate.CanAutoShowPopup());

        Preferences.SetText("CurrentVersion", "0.9.0");
        Assert.True(UIThankUpdate.CanAutoShowPopup());
        var gems = Purse.CurrentGem;
        Open("UIThankUpdate");
        // Opening the window does not use up the gift; taking it does.
        Assert.True(UIThankUpdate.CanAutoShowPopup());
        // Back is pressed twice in a row, and the gift must still come once: 10 gems, not 20.
        _map.Game.Press(Key.Back);
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 4);
        Assert.Equal((gems + 10, false, false), (Purse.CurrentGem, UIThankUpdate.CanAutoShowPopup(), MapFixture.IsOpen("Map/UIThankUpdate")));
    }

    [Theory]
    [InlineData("OFF", "99.0.0", "NO", false, false)]
    [InlineData("ON", "0.1.0", "NO", false, false)]
    [InlineData("ON", "", "NO", false, false)]
    [InlineData("ON", "v99.0", "NO", false, false)]
    [InlineData("ON", "99.0-beta", "YES", false, false)]
    [InlineData("ON", "99", "NO", true, true)]
    [InlineData("ON", "99.0.0", "NO", true, true)]
    [InlineData("ON", "99.0.0", "yes", true, false)]
    public void An_announced_version_comes_before_the_game(string state, string version, string force, bool isTold, bool mayWait)
    {
        (GameSetting.strState, GameSetting.strVersion, GameSetting.strForce) = (state, version, force);
        // The start screen is placed by hand in the main menu, where it reads the three settings
        // from above.
        _map.Game.World.Scenes.Load(SceneName.SCENE_MAINMENU);
        World.Place(Templates.Make("Prefabs/UI/Map/UIStart")!, UIController.Instance.Object);
        _map.Game.Run(seconds: 1);
        var told = UIController.Instance.Object.FindAll<UIUpdateVersion>().FirstOrDefault();
        // A notice needs the state ON and a readable version above the game's own: 99 will do,
        // v99.0 and 99.0-beta will not. When the update is forced, in small letters too, the
        // button for later is hidden.
        Assert.Equal((isTold, mayWait), (told is not null, told?.btnUpdateLater.Active ?? false));
        if (isTold)
        {
            // The warning lies above the loading picture, so that it can be closed.
            Connection.IsThere = false;
            _map.Game.Tap("Update");
            _map.Game.Run(seconds: 1);
            _map.Game.Tap("Common/OK");
            _map.Game.Run(seconds: 1);
            Assert.False(MapFixture.IsOpen("Map/UIWarning"));
        }
        if (mayWait)
        {
            _map.Game.Tap("UpdateLater");
        }
        _map.Game.Run(seconds: 3);
        // A forced update keeps the player in the menu. Otherwise the map opens, either by itself
        // or after the tap on later.
        Assert.Equal(!isTold || mayWait, GameUtils.InSceneMap());
    }

    [Fact]
    public void Who_agrees_with_the_use_of_his_data_goes_on_to_the_map()
    {
        (GameSetting.strState, GameSetting.strVersion, GameSetting.strForce) = ("ON", "99.0.0", "YES");
        // The forced update holds the start in the menu, so the map can open here through the
        // consent alone.
        _map.Game.World.Scenes.Load(SceneName.SCENE_MAINMENU);
        World.Place(Templates.Make("Prefabs/UI/Map/UIStart")!, UIController.Instance.Object);
        _map.Game.Run(seconds: 1);
        UIController.Instance.InitUIPrivacyPolicy();
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("PrivacyPolicy");
        Assert.Contains("/pages/Policy.html", Assert.Single(_pages).AbsoluteUri, StringComparison.Ordinal);
        _map.Game.TapAt(new(5, 5));
        _map.Game.Run(seconds: 1);
        // A tap beside the window does not close it: the player has to agree.
        Assert.True(MapFixture.IsOpen("Map/UIPrivacyPolicy"));
        _map.Game.Tap("Privacy/Agree");
        _map.Game.Run(seconds: 3);
        Assert.Equal((1, true), (Preferences.GetInt("PrivacyPolicy"), GameUtils.InSceneMap()));
    }

    private void Open(string screen)
    {
        UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/" + screen);
        // Gives the window a second to appear before a test taps in it.
        _map.Game.Run(seconds: 1);
    }
}
