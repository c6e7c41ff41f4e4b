/*
 * Runs one theory over a table of visits, each made of up to two steps: Prepare sets something up
 * on this device, and Take collects it or looks at it after PlayElsewhere has brought newer
 * progress. For visits with a Take the login is held up meanwhile, so that Take works on the older
 * copy before the newer one can arrive. The flags of a visit tell the theory what SyncMemory must
 * say and whether the player must be asked. The helpers at the end work the game's screens, or
 * play the friend and the other device against the same server.
 */
using Lumaren.Server;
using Lumaren.Server.Calendar;
using Lumaren.Server.Tests;
using Lumaren.Server.Tests.Teams;

namespace Lumaren.Sync.Tests;

/// <summary>
/// The player has gone on elsewhere, and finds here what he has left. Before the newer progress comes, he takes what waits in both, or
/// only looks around. That is no reason to ask him whose progress counts; a deed is one.
/// </summary>
public sealed class OlderCopyTests : OnlineTests
{
    private const string Login = "user_login_by_device_id";

    /// <summary>
    /// Meet logs in with this and Help opens a line with it, so both speak for the same friend.
    /// </summary>
    private static readonly string s_friend = new('f', 64);
    /// <summary>
    /// Static fields are set in the order of the text: s_race, s_rush and the default of
    /// Visit.Begins read this one, so it must stay above them and above s_visits.
    /// </summary>
    private static readonly DateTime s_sunday = new(2026, 3, 1, 12, 0, 0);
    private static readonly Weekend s_race = VillageCalendar.LastRace(s_sunday);
    private static readonly Weekend s_rush = VillageCalendar.LastRush(s_sunday);

    /// <summary>
    /// The keys are the names in the test's data, by which the theory finds its visit again. An
    /// entry without Take only needs the device to start.
    /// </summary>
    private static readonly Dictionary<string, Visit> s_visits = new()
    {
        // The line to his team brings these by itself.
        ["help for the team"] = new(static test => test.Help()),
        ["a team whose name was taken"] = new(static test => test.Found("Owls")),
        ["a team of which he has not heard"] = new(static test => test.Found("Larks", isHeard: false)),

        ["a milestone of the race"] = new(static test => test.Race(EventRacingManager.Goals[0]), static test => test.Watch("EventRacing", gifts: 1)) { Begins = s_race.Begin.AddHours(1) },
        ["the prize of the race"] = new(static test => test.Race(points: 1), static test => test.Watch("EventRacing", gifts: 1)) { Begins = s_race.End.AddMinutes(-10), Ends = s_race.End.AddMinutes(5) },
        ["the prizes of the rush"] = new(static _ => EventEmergencyRushManager.RunWon(500), static test => test.Watch("EventEmergencyRush", gifts: 2))
        {
            Begins = s_rush.End.AddMinutes(-10),
            Ends = s_rush.End.AddMinutes(5),
        },

        ["an achievement"] = new(static _ => Player.achievement.SetScore(2, 40), static test => test.Open(AchievementController.Awards, "Common/Claim")),
        ["a page of patients"] = new(static _ => PatientData.SetListUnlockedPatient([2, 4, 1, 5]), static test => test.Open(AchievementController.Patients, "Common/Claim")),
        ["a rank of the wardrobe"] = new(static _ => Player.fashion.countItemCollect = FashionCollection.PieceOf(1), static test =>
        {
            UIController.Instance.InitUIFashionQuest();
            test.Tap("ClaimRank1", "Common/Claim");
        }),
        ["the thanks for his rating"] = new(Take: static test => test.Open("Rate", "Common/Claim")),
        ["the free gem"] = new(Take: static test =>
        {
            UIController.Instance.InitUIStore(null);
            test.Game.Run(1);
            // The button is found by the tile that holds it, not by a name. First throws if there
            // is no such tile, which fails the visit.
            test.Game.World.Roots.SelectMany(static root => root.FindAll<Button>()).First(static button => button.Object.Parent is FreeGemTile).Click();
        }),

        ["a task of the day"] = new(static _ => Player.happiness.SetTask(3, taskId: 9, goal: 3), static test => test.Open("Happiness", "Task3")) { IsNote = true },
        ["a surprise"] = new(Take: static test =>
        {
            test.Open("MysteriousGift");
            test.Game.Press(Key.Back);
        })
        { IsNote = true },
        ["a mini-game"] = new(Take: static test => test.Tap("Play", "Skip")) { Level = 10, IsNote = true },
        ["the third gift of a fashion week"] = new(
            static _ => (Player.fashionWeek.EmeraldRank, Player.fashionWeek.IntroFashionweek, Player.fashionWeek.AutoShowFashionweekIAP) = (3, 1, 2),
            static test => test.Open("EventFashionWeek", "Tier3", "Common/Claim"))
        { Begins = new(2026, 3, 12, 12, 0, 0) },

        // The day may end before he can do them again.
        ["a task that is done by going there"] = new(static _ => Player.happiness.SetTask(2, taskId: 5, goal: 1), static test => test.Open("Happiness", "Task2")) { IsDeed = true },
        ["an achievement for a task"] = new(
            static _ =>
            {
                // The same score as in "an achievement", where the player is not asked. The task
                // under way, with a goal of 1, is what makes the same claim a deed here.
                Player.achievement.SetScore(2, 40);
                Player.happiness.SaveHappinessState(new() { ID = 3, CurrentTask = 5, Goal = 1, State = HappinessTaskState.Doing });
            },
            static test => test.Open(AchievementController.Awards, "Common/Claim"))
        { IsDeed = true },
    };

    private readonly HandClock _clock = new();

    /// <summary>
    /// Every visit runs without earlier play. Those with a deed are left out of the second round,
    /// because they lead to the question either way and it would show nothing new.
    /// </summary>
    public static IEnumerable<object[]> Visits =>
        [.. s_visits.Select(static visit => new object[] { visit.Key, false }), .. s_visits.Where(static visit => !visit.Value.IsDeed).Select(static visit => new object[] { visit.Key, true })];

    private static DataModel Player => DataManager.GetDataModel();

    /// <summary>
    /// Server and test share this clock, so setting _clock.Now moves the time of both.
    /// </summary>
    private protected override ServerOptions Options => new() { Time = _clock };

    /// <param name="name">What he finds here.</param>
    /// <param name="hasPlayed">He has played here as well, when there was no connection.</param>
    [Theory]
    [MemberData(nameof(Visits))]
    public void Only_whoever_has_played_on_both_devices_is_asked(string name, bool hasPlayed)
    {
        var visit = s_visits[name];
        _clock.Now = new(visit.Begins, TimeSpan.Zero);
        // The date is worked out anew at each call: it follows later jumps of _clock and also runs
        // on with the game's own time.
        _device.Date = () => _clock.Now.AddSeconds(Clock.RealTime);
        _device.Start();
        CloudDevice.World.Level = visit.Level;
        Game.Run(seconds: 6);
        _device.Start();
        visit.Prepare?.Invoke(this);
        Game.Run(seconds: 8);
        // Preparing must not count as play. Otherwise the checks below could not tell whether Take
        // or the offline play had set the mark.
        Assert.False(SyncMemory.Now.hasPlayed);

        // One level more marks the other copy: with 70 here and 71 there, the level at the end
        // shows which of them the game holds.
        PlayElsewhere(visit.Level + 1);
        if (hasPlayed)
        {
            // The gem is added and the device stopped while the server is away, so this progress
            // exists only here. The server must not come back before the stop.
            _device.Server.IsAway = true;
            CloudDevice.Purse.CurrentGem++;
            _device.Stop();
            _device.Server.IsAway = false;
        }
        _clock.Now = new(visit.Ends ?? visit.Begins, TimeSpan.Zero);
        if (visit.Take is null)
        {
            _device.Start();
        }
        else
        {
            // The network comes some seconds late.
            _device.Server.LosesAnswerTo = Login;
            _device.Start(seconds: 3);
            _device.Server.Holds = Login;
            Game.Run(seconds: 9);
            UIController.Instance.ClearAllPopWindows();
            Game.Run(seconds: 1);
            // Starting and waiting alone must not change the mark, so that a change seen after
            // Take comes from Take.
            Assert.Equal(hasPlayed, SyncMemory.Now.hasPlayed);
            visit.Take(this);
            Game.Run(seconds: 6);
            // A gift sets the mark although it leads to no question. For the free gem without
            // earlier play this is true, yet the end is (false, 71); for a surprise it stays
            // false.
            Assert.Equal(hasPlayed || !visit.IsNote, SyncMemory.Now.hasPlayed);
            UIController.Instance.ClearAllPopWindows();
            _device.Server.Release();
            Game.Run(seconds: 12);
        }
        var isAsked = hasPlayed || visit.IsDeed;
        // Nobody answers the question here, so a player who is asked still has the old level:
        // (true, 70) for a deed, (false, 71) for a mere gift.
        Assert.Equal((isAsked, isAsked ? visit.Level : visit.Level + 1), (IsAsked, CloudDevice.World.Level));
    }

    /// <summary>Opens what gives something by itself.</summary>
    private void Watch(string feature, int gifts)
    {
        MapFeatures.Get(feature).Open();
        for (var gift = 0; gift < gifts; gift++)
        {
            // Each gift gets its own eight seconds to appear before it is claimed; the rush gives
            // two, so its visit passes through here twice.
            Game.Run(seconds: 8);
            Game.Tap("Common/Claim");
        }
    }

    private void Open(string feature, params ReadOnlySpan<string> buttons)
    {
        MapFeatures.Get(feature).Open();
        Tap(buttons);
        Game.Run(seconds: 6);
    }

    /// <summary>
    /// Chosen when the first argument is a number. Unlike the other overload it does not wait after
    /// the tap; the theory runs the game on after Take.
    /// </summary>
    private void Open(int page, string button)
    {
        UIController.Instance.InitUIAchievement(page);
        Tap(button);
    }

    private void Tap(params ReadOnlySpan<string> buttons)
    {
        foreach (var button in buttons)
        {
            // The pause comes before each tap, so that a window opened by the previous button is
            // there: two buttons take three seconds.
            Game.Run(seconds: 1.5);
            Game.Tap(button);
        }
    }

    private void Race(int points)
    {
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        // The group must be joined before points are added, so the game gets a second for it.
        Game.Run(seconds: 1);
        EventRacingManager.AddScore(EventRacingManager.IDEvent, points);
        EventRacingManager.PushScore();
    }

    /// <summary>A friend asks the team for lives, and the player helps on his other device.</summary>
    private void Help()
    {
        using var friend = Meet();
        // Relies on the team that Meet has just founded having the number 1.
        SocialDataManager.Instance.Ask<APIResultBase>(new Question("team_join", ("team_id", 1)));
        Game.Run(seconds: 1);
        using var line = TestLine.Open(_server.Address, s_friend).Result;
        // This second line uses the player's own login, and so acts as his other device. It is
        // opened before the friend asks, because the request's number is taken from the message
        // heard on it.
        using var elsewhere = TestLine.Open(_server.Address, DataLoginUtils.Secret).Result;
        line.Ask("team_send_request_heart", new { }).Wait();
        var request = elsewhere.Hear("team_has_request_change_result").Result.GetProperty("data").GetProperty("request_id").GetInt32();
        elsewhere.Ask("team_accept_request_heart", new { request_id = request }).Wait();
    }

    /// <summary>He wants to found a team. A friend has been faster with "Owls".</summary>
    private void Found(string team, bool isHeard = true)
    {
        using var friend = Meet();
        CloudDevice.Purse.CurrentGem = 100;
        MapButtonController.Instance!.ClickButtonSocial();
        Game.Run(seconds: 1);
        Game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).First(static field => field.IsOn && field.Object.Name == "Line").Text = team;
        (_device.Server.LosesAnswerTo, _device.Server.Holds) = isHeard ? (null, null) : ("team_create", "team_me");
        Game.Tap("CreateTeam");
    }

    /// <summary>The friend leads the team "Owls".</summary>
    private TestDevice Meet()
    {
        var friend = new TestDevice(_server.Address, "friend", s_friend);
        friend.LogIn().Wait();
        friend.Ask("team_create", form: ("team_name", "Owls")).Wait();
        return friend;
    }

    /// <summary>What the player finds where he has left it.</summary>
    /// <param name="Prepare">What he has done for it, in both copies.</param>
    /// <param name="Take">What he does now. Some things need no hand.</param>
    private sealed record Visit(Action<OlderCopyTests>? Prepare = null, Action<OlderCopyTests>? Take = null)
    {
        /// <summary>
        /// The theory sets this level here and gives the other copy one more.
        /// </summary>
        public int Level { get; init; } = 70;

        public DateTime Begins { get; init; } = s_sunday;

        /// <summary>
        /// Null leaves the clock at Begins; a value moves it there after the play elsewhere and
        /// before the next start.
        /// </summary>
        public DateTime? Ends { get; init; }

        /// <summary>Nothing is given to him.</summary>
        public bool IsNote { get; init; }

        /// <summary>It could be lost.</summary>
        public bool IsDeed { get; init; }
    }
}
