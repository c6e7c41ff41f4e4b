/*
 * Checks the reports to a service that must first say whether it is available. Until it says yes,
 * reports wait in the game; afterwards they are sent in order. The nested Service lets a test
 * decide when and how that answer comes, and records checks, events and properties. Start builds a
 * game on the shared preference store and installs the service, and the tests then complete Answer
 * and run the game briefly so that it takes the answer in.
 */
namespace Lumaren.Game.Tests.Services;

/// <summary>The service that tells players apart may be there late. Whoever reads its reports relies on these names.</summary>
public sealed class AppAnalyticsTests : IDisposable
{
    /// <summary>
    /// Outlives a single game, so a second one started on it continues the session count.
    /// </summary>
    private readonly PreferenceStore _progress = new();
    private readonly Service _service = new();
    /// <summary>
    /// Not readonly, because one test replaces the game; Dispose ends whichever is current.
    /// </summary>
    private HeadlessGame _game;

    public AppAnalyticsTests() => _game = Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Reports_wait_for_the_service_as_many_as_there_is_room_for()
    {
        // Set before the service has answered, this property is lost rather than kept: after the
        // answer there is no iaa_count until it is set again.
        AppAnalytics.SetIAACount(3);
        // There is room for 500 reports. Of the 600 made here, 0 to 499 are kept and the last 100
        // are dropped, so the oldest win.
        for (var i = 0; i < 600; i++)
        {
            AppAnalytics.TrackPatient("CusServe", i);
        }
        Assert.Empty(_service.Events);

        _service.Answer.SetResult(true);
        // The answer is only taken in while the game runs.
        _game.Run(seconds: 0.1);
        Assert.Equal(Enumerable.Range(0, 500).Select(static i => i.ToString()), _service.Events.Select(static each => each.Parameters["Cus_Index"]));
        Assert.False(_service.Properties.ContainsKey("iaa_count"));
        AppAnalytics.SetIAACount(4);
        Assert.Equal(("4", "1"), (_service.Properties["iaa_count"], _service.Properties["SESSION_COUNT"]));
        // Comes from AB_TEST in the service's remote configuration, which is fetched once the
        // service is there.
        Assert.Equal("blue", GameSetting.AB_Test);

        // The old game must end before the next one starts. The store and the completed answer
        // stay, so the new game counts session 2 and need not wait.
        _game.Dispose();
        _game = Start();
        _game.Run(seconds: 0.1);
        Assert.Equal("2", _service.Properties["SESSION_COUNT"]);
    }

    [Fact]
    public void After_a_vain_look_the_next_report_lets_the_game_look_again()
    {
        _service.Answer.SetResult(false);
        _game.Run(seconds: 1);
        // Still one look after a whole second: the game does not keep asking by itself.
        Assert.Equal(1, _service.Checks);
        // A TaskCompletionSource can be completed only once, so a second answer needs a new one.
        _service.Answer = new();
        _service.Answer.SetResult(true);
        // This report sets off the second look and is not lost by it: it arrives as the one event.
        AppAnalytics.TrackPatient("CusServe", 1);
        _game.Run(seconds: 0.1);
        Assert.Equal((2, 1), (_service.Checks, _service.Events.Count));
    }

    [Fact]
    public void Numbers_stay_numbers_and_every_report_says_what_kind_of_player_it_is()
    {
        _service.Answer.SetResult(true);
        _game.Run(seconds: 0.1);
        (DataManager.Instance.GetDataWorldmap(1).Level, DataLoginUtils.SyncUserId) = (12, 7);
        AppAnalytics.TrackWatchAds("Shop", "Coins", 0.25f);
        // Level, map and user arrive as numbers here, but the 0.25 arrives as text. The
        // earn_resource report below sends everything as text, even its level "12".
        Assert.Equal([12, 1, 7, "Shop", "Coins", "0.25"], _service.Events[^1].Parameters.Values);
        DataManager.GetDataModel().currency.AddGem(5, TYPE_ECONOMY.EARN, "Gift", "", raiseEvents: false);
        var (name, parameters) = _service.Events[^1];
        Assert.Equal("earn_resource", name);
        Assert.Equal(["12", "1", "7", "EARN", "Gift", "GEM", "5"], parameters.Values);
        Assert.Equal(("7", "12", "Normal"), (_service.Properties["player_id"], _service.Properties["max_level"], _service.Properties["type_user"]));

        DataManager.Instance.m_DataSocial.TeamID = 4;
        AppAnalytics.TrackTeamSticker(sticker: 3, kind: 2);
        AppAnalytics.TrackTeamAskBoost(1);
        AppAnalytics.TrackConstructions(5, "Fountain");
        UpgradeBonus.All[0].Take();
        UpgradeBonus.All[0].Take();
        // The last five events are exactly the five calls above, so none of them may send a second
        // report. The two bonuses differ only in NumAds, which goes from 1 to 2.
        Assert.Equal(
            ["TeamChatSticker: user_id 7, team_id 4, sticker_id 3, sticker_cate 2", "TeamAskBoost: user_id_req 7, team_id 4, boost_type 1", "constructions: Level 12, Gym_Id 1, User_id 7, construction_id 5, construction_name Fountain",
                "AdsNurseSpeed_Upgr: NumAds 1, level 12, restaurant_id 1, user_id 7", "AdsNurseSpeed_Upgr: NumAds 2, level 12, restaurant_id 1, user_id 7"],
            _service.Events[^5..].Select(static each => $"{each.Name}: {string.Join(", ", each.Parameters.Select(static one => $"{one.Key} {one.Value}"))}"));

        GameSetting.isUserTest = true;
        var count = _service.Events.Count;
        // A tester's purchase adds no event, so the count stays as it was.
        AppAnalytics.TrackIAPClickBuySuccess("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "gems1");
        Assert.Equal(count, _service.Events.Count);
    }

    [Fact]
    public void A_purchase_and_a_failed_one_tell_what_the_store_asked_for()
    {
        _service.Answer.SetResult(true);
        _game.Run(seconds: 0.1);
        // The same price is told in two ways: a purchase sends the whole number 25000 as "price",
        // a failure the unchanged 25000.5 as "Price".
        GameSetting.priceDictionary = new() { ["gems1"] = 25000.5f };
        AppAnalytics.TrackInAppPurchase("gems1");
        Assert.Equal(25000, _service.Events[^1].Parameters["price"]);
        AppAnalytics.TrackPurchaseFail("gems1", "UserCancelled");
        Assert.Equal(25000.5f, _service.Events[^1].Parameters["Price"]);
    }

    [Fact]
    public void A_won_level_tells_what_was_counted_and_a_lost_one_what_must_not_have_happened()
    {
        _service.Answer.SetResult(true);
        _game.Run(seconds: 0.1);
        (GameSetting.Type, GameSetting.totalSmile, GameSetting._CoinCusFinish, GameSetting.GoalLevel, GameSetting._CusOut) = (GoalType.Smiles, 14, 230, 12, true);
        // With the goal type Smiles a won level takes Goal from totalSmile, 14. A lost one takes
        // it from _CoinCusFinish, 230, although the type is the same. Only the lost one has
        // Cus_Leave, here true because of _CusOut.
        AppAnalytics.TrackGameWin();
        var won = _service.Events[^1].Parameters;
        Assert.Equal(("14", "12", false), (won["Goal"], won["Target"], won.ContainsKey("Cus_Leave")));
        AppAnalytics.TrackGameLose();
        var lost = _service.Events[^1].Parameters;
        Assert.Equal(("230", "True", "False"), (lost["Goal"], lost["Cus_Leave"], lost["NoTrash"]));
    }

    [Fact]
    public void An_ad_that_was_seen_tells_whose_it_was_and_what_it_has_earned()
    {
        _service.Answer.SetResult(true);
        _game.Run(seconds: 0.1);
        new VillageAds().ShowInterstitial("lose");
        _game.Run(seconds: 3);
        _game.Tap("ui/close-white");
        // Single also fails if the ad is reported twice.
        var impression = _service.Events.Single(static each => each.Name == "ad_impression").Parameters;
        Assert.Equal(["ad_source", "ad_unit_name", "ad_format", "ad_placement", "currency", "value"], impression.Keys);
        // The value is a number, even when it is zero; the other parameters are text.
        Assert.Equal(["Village", "Village_Interstitial", "Interstitial", "lose", "USD", 0.0], impression.Values);
    }

    private HeadlessGame Start()
    {
        var game = HeadlessGame.Start(progress: _progress);
        AppAnalytics.Service = _service;
        // Gives the game time to ask the service for the first time, so the tests begin with one
        // check already made.
        game.Run(seconds: 0.1);
        return game;
    }

    private sealed class Service : IAppAnalytics
    {
        public TaskCompletionSource<bool> Answer { get; set; } = new();

        public int Checks { get; private set; }

        /// <summary>
        /// A list, because order and repetition matter here: reports of the same name must not
        /// replace each other.
        /// </summary>
        public List<(string Name, IReadOnlyDictionary<string, object> Parameters)> Events { get; } = [];

        public Dictionary<string, string> Properties { get; } = [];

        public Task<bool> Check()
        {
            Checks++;
            return Answer.Task;
        }

        public void Send(string eventName, IReadOnlyDictionary<string, object> parameters) => Events.Add((eventName, parameters));

        public void SetProperty(string name, string value) => Properties[name] = value;

        public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() =>
            Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string> { ["AB_TEST"] = "blue" });
    }
}
