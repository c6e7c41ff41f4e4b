/*
 * Follows the start of the game up to the map: the wait for analytics, the choice of the file of
 * switches, the question for consent and the sorting of players by campaign. Each test gets a
 * fresh headless game, whose server and analytics are replaced by doubles before OpenDownloads is
 * called. The server double notes what was asked, the analytics double what was sent, and its
 * answer stays open until a test sets it.
 */
namespace Lumaren.Game.Tests.StartUp;

public sealed class GateTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly ServerDouble _server = new();
    private readonly AnalyticsDouble _analytics = new();

    public GateTests()
    {
        (Connection.Server, Analytics.Service) = (_server, _analytics);
        _server.Files[DownloadHandle.Url_FileConfigDev] = _server.Files["/other.json"] = ServerDouble.Text("{}");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Nobody_waits_longer_than_ten_seconds_for_analytics()
    {
        GameStart.OpenDownloads();
        // Analytics has not answered: after 9.8 seconds the game still waits, after 10.3 it has
        // asked for the usual switches.
        _game.Run(9.8);
        Assert.DoesNotContain(DownloadHandle.Url_FileConfigDev, _server.Asked);
        _game.Run(0.5);
        Assert.Contains(DownloadHandle.Url_FileConfigDev, _server.Asked);
        Assert.Contains("StartVersion_" + GameVersion.Text, _analytics.Sent);
        Assert.DoesNotContain("RemoteConfigComplete", _analytics.Sent);

        // An answer that comes too late does no harm: the map opens and the switches are not asked
        // for again.
        _analytics.Answer.SetResult(new Dictionary<string, string>());
        _game.Run(2);
        Assert.True(GameUtils.InSceneMap());
        Assert.Single(_server.Asked, DownloadHandle.Url_FileConfigDev);
    }

    [Theory]
    [InlineData("ON", "/other.json")]
    [InlineData("on", DownloadHandle.Url_FileConfigDev)]
    public void Some_players_try_other_switches(string state, string expected)
    {
        // The keys carry the version without its dots, so 1.2.3 would give StateABTest123 and
        // FileConfig_123. The state has to be ON in capitals.
        var version = GameVersion.Text.Replace(".", "");
        _analytics.Answer.SetResult(new Dictionary<string, string> { ["StateABTest" + version] = state, ["FileConfig_" + version] = "/other.json" });
        GameStart.OpenDownloads();
        _game.Run(2);
        Assert.Contains(expected, _server.Asked);
        Assert.Contains("RemoteConfigComplete", _analytics.Sent);
    }

    [Theory]
    [InlineData("""{ "gdpr": 1 }""", "Common/Yes", false)]
    [InlineData("""{ "gdpr": "1" }""", "Common/Yes", false)]
    [InlineData("{}", "Common/No", true)]
    [InlineData("""{ "gdpr": 0 }""", null, false)]
    [InlineData("<html>", null, false)]
    public void Players_are_asked_for_consent_until_they_give_it(string answer, string? button, bool isAskedAgain)
    {
        // Answered at once, since the wait for analytics alone would outlast the four seconds
        // below.
        _analytics.Answer.SetResult(new Dictionary<string, string>());
        _server.Files[DownloadHandle.Url_FileConfigGDPR] = ServerDouble.Text(answer);
        GDPRController.Service = new ConsentCard.Service();
        GameStart.OpenDownloads();
        _game.Run(4);
        // The card comes for a gdpr of 1, as number or text, and when the entry is missing. A 0 or
        // an answer that is no JSON brings none.
        Assert.Equal(button is not null, World.Find<ConsentCard>() is not null);
        if (button is not null)
        {
            _game.Tap(button);
            _game.Run(1);
            Assert.Null(World.Find<ConsentCard>());
            // No leaves nothing stored, and this missing entry is what makes the game ask again.
            Assert.Equal(isAskedAgain, !Preferences.Has("GDPR"));

            // Whoever wants to think again is asked at once.
            GDPRController.ShowConsentFormBeforeAction();
            _game.Run(1);
            _game.Tap("Common/Yes");
            Assert.True(Preferences.Has("GDPR"));
        }
    }

    [Theory]
    [InlineData("", TYPE_USER.ORGANIC)]
    [InlineData("winter_buyers", TYPE_USER.IAP)]
    [InlineData("winter_viewers", TYPE_USER.IAA)]
    [InlineData("buyers_and_viewers", TYPE_USER.IAA)]
    [InlineData("winter", default(TYPE_USER))]
    public void A_campaign_tells_how_players_support_the_game(string campaign, TYPE_USER expected)
    {
        (ConnectDB.tblType.list_campaign_iap_and, ConnectDB.tblType.list_campaign_iaa_and) = (["buyers"], ["viewers"]);
        GameSecrets.Current.Campaign = campaign;
        // A campaign matches when it contains a listed word. If it contains words of both lists,
        // as buyers_and_viewers does, IAA wins.
        GetTypeUsers.Classify();
        Assert.Equal((int)expected, DataManager.GetDataModel().common.GetInt("TypeUserInstall"));
        Assert.Equal(expected == TYPE_USER.IAA, _analytics.Sent.Contains("UserIAA"));
    }

    /// <summary>Analytics that answers when the test wants it to.</summary>
    private sealed class AnalyticsDouble : IAnalytics
    {
        public TaskCompletionSource<IReadOnlyDictionary<string, string>> Answer { get; } = new();

        public List<string> Sent { get; } = [];

        public void Send(string eventName, IReadOnlyDictionary<string, string> parameters) => Sent.Add(eventName);

        /// <summary>
        /// Hands out the same task at each call, so one SetResult answers whoever is waiting.
        /// </summary>
        public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Answer.Task;
    }
}
