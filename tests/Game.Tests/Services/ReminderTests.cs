/*
 * Checks which notices are planned when the player leaves, and that they are taken back on his
 * return. Pause(true) stands for leaving and Pause(false) for coming back. The nested Notices
 * records each wait in seconds, its text and what a tap does, and the nested Diary records which
 * taps are reported. The game reads its clock from _now, which a test can move forward.
 */
using Lumaren.Game.Tests.SeasonPass;

namespace Lumaren.Game.Tests.Services;

public sealed class ReminderTests : IDisposable
{
    private readonly HeadlessGame _game;
    private readonly Notices _notices = new();
    /// <summary>
    /// Nine in the evening, local time, so the first morning notice at nine is 12 hours away, or
    /// 43200 seconds.
    /// </summary>
    private DateTimeOffset _now = new(new DateTime(2030, 5, 1, 21, 0, 0, DateTimeKind.Local));

    public ReminderTests()
    {
        _game = HeadlessGame.Start(date: () => _now);
        // The service is in place before the Reminders object is, and the short run lets that
        // object start.
        Reminders.Service = _notices;
        World.Place(new SceneObject("Reminders") { new Reminders() });
        _game.Run(seconds: 0.1);
    }

    public void Dispose()
    {
        // It is static and would otherwise outlast the test that set it.
        Reminders.CallGame = null;
        _game.Dispose();
    }

    [Theory]
    [InlineData(3, 0, new[] { 14400.0 })]
    [InlineData(5, 3599, new double[0])]
    [InlineData(5, 3600, new[] { 2700.0 })]
    public void Whoever_leaves_hears_of_his_lives_and_every_morning_of_the_village(int lives, int endless, double[] first)
    {
        HeartController.SetNumHeart(lives);
        HeartController.AddTimeSecondsInfinity(endless, raiseEvents: false);
        _game.World.Pause(true);
        // Three lives give a notice after 14400 seconds. Five lives with 3600 endless seconds give
        // one after 2700, which is 900 before they end; with 3599 there is none. Then come
        // fourteen mornings, a day apart. Rounding absorbs the moment that passes while planning.
        Assert.Equal([.. first, .. Enumerable.Range(0, 14).Select(static day => 12 * 3600.0 + day * 86400)], _notices.Planned.Select(static each => Math.Round(each.Seconds)));
        Assert.Equal(14, _notices.Planned.Skip(first.Length).Select(static each => each.Text).Distinct().Count());

        _game.World.Pause(false);
        Assert.Empty(_notices.Planned);
        _game.World.Pause(true);
        // Quitting takes back what leaving had planned.
        _game.World.Quit();
        Assert.Empty(_notices.Planned);

        _game.World.Pause(false);
        SettingController.Open_Notification = 0;
        _game.World.Pause(true);
        Assert.Empty(_notices.Planned);
    }

    [Theory]
    [InlineData(24, 7200, 14)]
    [InlineData(25, 7200, 15)]
    [InlineData(25, 3599, 14)]
    public void A_full_piggy_bank_says_so_an_hour_before_it_goes(int level, int seconds, int notices)
    {
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        PiggyBankManager.Time.Start(seconds);
        _game.World.Pause(true);
        // Fourteen are the morning notices. The fifteenth needs level 25 and at least an hour
        // left: 7200 seconds give a notice after 3600, while 3599 are too few.
        Assert.Equal(notices, _notices.Planned.Count);
        Assert.Equal(notices == 15, _notices.Planned.Exists(static each => Math.Abs(each.Seconds - 3600) < 2));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_that_was_opened_says_nothing_though_its_time_goes_on(bool hasPaid)
    {
        DataManager.Instance.GetDataWorldmap(1).Level = 40;
        PiggyBankManager.Gem = PiggyBankManager.data.Rank2;
        PiggyBankManager.Time.Start(7200);
        if (hasPaid)
        {
            // Calls what a finished purchase would call, so no store is needed.
            PiggyBankManager.Sell(TYPE_POPUP.CLICK_OPEN).Bought!();
        }
        else
        {
            PiggyBankManager.BreakForAds();
        }
        _game.World.Pause(true);
        // The time is still running, so it is the opening that silences the notice, not an ended
        // countdown.
        Assert.Equal((true, 14), (PiggyBankManager.Time.IsRunning, _notices.Planned.Count));
    }

    [Fact]
    public void A_tapped_notice_calls_the_game_and_is_reported_with_what_it_was_about_also_if_another_says_the_same()
    {
        var calls = 0;
        Reminders.CallGame = () => calls++;
        var diary = new Diary();
        Analytics.Service = diary;
        DataManager.Instance.GetDataWorldmap(1).Level = 60;
        // The season ends in two hours, as does the race below, so both have a notice due in 3600
        // seconds.
        SeasonFixture.Begin(month: 2, days: 2 / 24.0);
        EventRacingManager.Begin(new()
        {
            id = 7,
            id_event = 1,
            time_from = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddDays(-1)),
            time_to = DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime().AddHours(2)),
        });
        List<Notice> ends = [];
        // Texts can differ from one planning to the next, so the game is left and entered up to 50
        // times until both notices say the same. Only then does the test show that a tap is not
        // matched by its text.
        for (var tries = 0; tries < 50 && ends.DistinctBy(static notice => notice.Text).Count() != 1; tries++)
        {
            _game.World.Pause(true);
            // FindAll makes a new list, so these notices can still be tapped after the return has
            // cleared Planned.
            ends = _notices.Planned.FindAll(static notice => Math.Abs(notice.Seconds - 3600) < 2);
            _game.World.Pause(false);
        }
        ends.ForEach(static notice => notice.Tapped());
        _game.Run(seconds: 0.1);
        Assert.Equal(["Event_Racing", "Event_SPP"], diary.Clicked);
        Assert.Equal(2, calls);
    }

    [Fact]
    public void Time_counts_only_while_the_player_is_there()
    {
        // Each step moves the clock and then switches between there and away: 60 seconds there,
        // 1000 away, 30 there, which makes 90.
        foreach (var seconds in (int[])[60, 1000, 30])
        {
            _now = _now.AddSeconds(seconds);
            _game.World.Pause(!_game.World.IsPaused);
        }
        Assert.Equal(90, DataManager.GetDataModel().common.GetInt("TimeOnline"));
    }

    private sealed record Notice(double Seconds, string Text, Action Tapped);

    private sealed class Notices : INotices
    {
        public List<Notice> Planned { get; } = [];

        public void Plan(TimeSpan wait, string text, Action tapped) => Planned.Add(new(wait.TotalSeconds, text, tapped));

        public void CancelAll() => Planned.Clear();
    }

    /// <summary>
    /// Hides the shared Diary inside this class. That one keeps only the last report of a name, but
    /// here two clicks of the same name must both be seen, in order.
    /// </summary>
    private sealed class Diary : IAnalytics
    {
        public List<string> Clicked { get; } = [];

        public void Send(string eventName, IReadOnlyDictionary<string, string> parameters)
        {
            if (eventName == "Notification_Clicked")
            {
                Clicked.Add(parameters["notification_enum"]);
            }
        }

        public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
    }
}
