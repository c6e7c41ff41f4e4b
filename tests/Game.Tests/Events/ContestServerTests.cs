/*
 * Plays races and rushes on a simulated device against a game server that is started for each
 * test, with a hand-set clock that jumps to before, during or after the weekend. Come sets the
 * time and restarts the game, Arrive moves the time in the open game and walks through its popups,
 * and Look opens one screen. Trouble is made through the device's server: IsAway cuts the
 * connection, Nonsense replaces its answers and Holds delays one. Results are read from the static
 * event managers, so they speak of the game that was started last.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Calendar;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Events;

/// <summary>Race and rush with a server that names their winners. What it refuses says nothing about the player's own place.</summary>
public sealed class ContestServerTests : IAsyncLifetime
{
    /// <summary>
    /// Here the server does answer, but with status 1 and no data. That is another case than
    /// IsAway.
    /// </summary>
    private const string Refusal = """{ "status": "1", "data": "" }""";

    private readonly HandClock _clock = new();
    /// <summary>
    /// Set in InitializeAsync, which xUnit awaits before the test method runs, so no test sees the
    /// null.
    /// </summary>
    private GameServer _server = null!;
    private CloudDevice _device = null!;

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start(new() { Time = _clock, HasVillage = true });
        // The date is worked out anew at each call from the hand clock plus Clock.RealTime, so
        // setting _clock moves the device and the server together.
        _device = new(_server.Address) { Date = () => _clock.Now.AddSeconds(Clock.RealTime) };
    }

    public async Task DisposeAsync()
    {
        // The device goes first, because it talks to the server that is stopped next.
        _device.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public void The_prizes_of_a_rush_wait_until_its_boards_are_there()
    {
        var rush = VillageCalendar.LastRush(_clock.Now.UtcDateTime);
        Come(rush.Begin.AddHours(1));
        _device.Server.IsAway = true;
        // The win comes while there is no connection, so the points can only be sent once IsAway
        // is false again. The 30 seconds below leave time for that, with the rush still running.
        EventEmergencyRushManager.RunWon(500);
        Look(static () => UIController.Instance.InitUIEventEmergencyRush());
        Assert.True(MapFixture.IsOpen("Map/UIWarning"));
        _device.Server.IsAway = false;
        _device.Game.Run(30);

        Come(rush.End.AddHours(1));
        // The rush is over, but the final board is refused. The prize must stay pending and the
        // player must be warned, instead of the prize being lost or paid without a rank.
        _device.Server.Nonsense = Refusal;
        Look(static () => UIController.Instance.InitUIEventEmergencyRush());
        Assert.Equal((true, true), (EventEmergencyRushManager.HasPrize, MapFixture.IsOpen("Map/UIWarning")));

        // With proper answers again, opening the same screen is enough to fetch the final rank and
        // claim the prize.
        _device.Server.Nonsense = null;
        Look(static () => UIController.Instance.InitUIEventEmergencyRush());
        Assert.True(EventEmergencyRushManager.GetRankFinal);
        Assert.Equal(1, EventEmergencyRushManager.Record.ClaimRewardBest);
    }

    [Fact]
    public void A_race_says_that_nobody_answers()
    {
        Come(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(1));
        _device.Server.Nonsense = Refusal;
        Look(static () => UIController.Instance.InitUIEventRacing());
        Assert.Equal((true, "EventRacing/Server_error_Racing"), (MapFixture.IsOpen("Map/UIWarning"), EventRacingController.Instance!.loadSocial.Label.Term));

        // The same screen, opened again with proper answers, must no longer show the notice in
        // loadSocial.
        _device.Server.Nonsense = null;
        Look(static () => UIController.Instance.InitUIEventRacing());
        Assert.False(EventRacingController.Instance!.loadSocial.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_result_opens_in_a_game_that_stays_open_too_and_pays_once(bool isRace)
    {
        var weekend = isRace ? VillageCalendar.LastRace(_clock.Now.UtcDateTime) : VillageCalendar.LastRush(_clock.Now.UtcDateTime);
        var screen = isRace ? "Map/UIEventRacing" : "Map/UIEventEmergencyRush";
        // The clock runs from ten minutes before the end to ten minutes after it. The result must
        // come up at five minutes after, but neither at 30 seconds nor again at ten minutes.
        Come(weekend.End.AddMinutes(-10));
        MapFeatures.All.ToList().ForEach(static feature => feature.Introduce());
        // It invites him.
        Arrive(weekend.End.AddMinutes(-8), screen);
        Earn(isRace);
        // Places may still change for a moment, and so there is none yet.
        Assert.False(Arrive(weekend.End.AddSeconds(30), screen));
        Assert.True(Arrive(weekend.End.AddMinutes(5), screen));
        // The gems are noted after the prize has been paid. The restart below must find the same
        // number, which shows that it does not pay again.
        var gems = CloudDevice.Purse.CurrentGem;
        Assert.True(IsPaid(isRace));
        Assert.False(Arrive(weekend.End.AddMinutes(10), screen));
        _device.Start();
        Assert.Equal((true, gems), (IsPaid(isRace), CloudDevice.Purse.CurrentGem));
    }

    /// <summary>Places stand a minute after the end, and an answer may get lost by then.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_watches_the_end_at_the_board_gets_his_prize_there(bool isRace)
    {
        var weekend = isRace ? VillageCalendar.LastRace(_clock.Now.UtcDateTime) : VillageCalendar.LastRush(_clock.Now.UtcDateTime);
        Come(weekend.End.AddMinutes(-10));
        Earn(isRace);
        // The second of play lets the points go out before the board is opened.
        _device.Game.Run(1);
        Look(isRace ? () => UIController.Instance.InitUIEventRacing() : () => UIController.Instance.InitUIEventEmergencyRush());
        Wait(weekend.End.AddSeconds(2));
        Assert.False(IsPaid(isRace));
        // The connection is lost over the minute in which the places become final. The open board
        // must neither pay nor put up a warning.
        _device.Server.IsAway = true;
        Wait(weekend.End.AddMinutes(2));
        Assert.Equal((false, false), (IsPaid(isRace), MapFixture.IsOpen("Map/UIWarning")));
        _device.Server.IsAway = false;
        // The quit window now lies over the board. Although the connection is back, the prize must
        // wait until that window is closed, and then come without the board being opened again.
        UIController.Instance.InitUIQuitGame();
        Wait(weekend.End.AddMinutes(3));
        Assert.False(IsPaid(isRace));
        UIController.Instance.CloseCurrentPopup();
        Wait(weekend.End.AddMinutes(4));
        Assert.True(IsPaid(isRace));

        void Wait(DateTime time)
        {
            // The server's clock and the game's idea of server time must move together, because
            // the game is not restarted here. The 25 seconds let the open board ask again.
            _clock.Now = new(time, TimeSpan.Zero);
            TimeUtils.SyncServerTime(time);
            _device.Game.Run(25);
        }
    }

    /// <summary>All servers give the contests of a weekend the same number.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whoever_looks_at_the_boards_of_another_server_still_finds_his_prize_at_home(bool isRace)
    {
        var weekend = isRace ? VillageCalendar.LastRace(_clock.Now.UtcDateTime) : VillageCalendar.LastRush(_clock.Now.UtcDateTime);
        await using var elsewhere = await GameServer.Start(new() { Time = _clock, HasVillage = true });
        var home = _device.Server;
        Come(weekend.Begin.AddHours(1));
        // He earns points in both contests, whichever of them the case asks about, so the second
        // server is the only reason for a missing prize.
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        _device.Game.Run(1);
        EventRacingManager.AddScore(EventRacingManager.IDEvent, 5);
        EventRacingManager.PushScore();
        EventEmergencyRushManager.RunWon(500);
        _device.Game.Run(6);

        _device.Server = new(elsewhere.Address, "elsewhere");
        // He looks at the other server's boards an hour before the end and an hour after it.
        // Neither visit may offer him a prize there.
        foreach (var hours in (int[])[-1, 1])
        {
            Come(weekend.End.AddHours(hours));
            Look(isRace ? () => UIController.Instance.InitUIEventRacing() : () => UIController.Instance.InitUIEventEmergencyRush());
            Assert.False(HasPrize());
        }
        // Two hours after the end he is back on the first server. The prize must still wait, so
        // the visits elsewhere have not used it up.
        _device.Server = home;
        Come(weekend.End.AddHours(2));
        Assert.True(HasPrize());

        bool HasPrize() => isRace ? EventRacingManager.HasPrize() : EventEmergencyRushManager.HasPrize;
    }

    [Fact]
    public void A_board_takes_no_points_away_that_were_still_on_their_way()
    {
        Come(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(1));
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        _device.Game.Run(1);
        // The push is refused, so the five points must stay in ERScoreNeedPush for a later try.
        _device.Server.Nonsense = Refusal;
        EventRacingManager.AddScore(EventRacingManager.IDEvent, 5);
        EventRacingManager.PushScore();
        _device.Game.Run(1);
        Assert.Equal(5, EventRacingManager.ERScoreNeedPush);

        (_device.Server.Nonsense, _device.Server.Holds) = (null, "event_racing_get_leaderboard");
        // The board is asked for before the points are pushed again, but its answer is held until
        // Release and so arrives after the push. It must not set the score back: 0 points are left
        // to send and 5 are counted.
        EventRacingManager.GetLeaderBoard();
        _device.Game.Run(1);
        EventRacingManager.PushScore();
        _device.Game.Run(1);
        _device.Server.Release();
        _device.Game.Run(1);
        Assert.Equal((0, 5), (EventRacingManager.ERScoreNeedPush, EventRacingManager.ScoreERCurrent));
    }

    /// <summary>A weekend without a connection costs none, either.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_accident_between_the_gifts_of_a_race_costs_none_of_them(bool isAway)
    {
        var end = VillageCalendar.LastRace(_clock.Now.UtcDateTime).End;
        Come(end.AddMinutes(-10));
        MapFeatures.All.ToList().ForEach(static feature => feature.Introduce());
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        _device.Game.Run(1);
        _device.Server.IsAway = isAway;
        // The last goal is reached in one go, so the gifts of all milestones are due at once.
        EventRacingManager.AddScore(EventRacingManager.IDEvent, EventRacingManager.Goals[^1]);
        EventRacingManager.PushScore();
        _device.Game.Run(1);
        // In the case without a connection it returns only as the clock jumps past the end, so the
        // points were not confirmed while the race ran.
        _device.Server.IsAway = false;
        Come(end.AddMinutes(5));
        _device.Game.Run(6);
        UIController.Instance.InitUIEventRacing();
        _device.Game.Run(6);
        // At least one gift has been claimed, but not all of them. This is the moment of the
        // accident: the next Come restarts the game.
        Assert.InRange(EventRacingManager.ClaimState, 1, EventRacingManager.Milestones - 1);
        Come(end.AddMinutes(10));
        _device.Game.Run(6);
        Assert.True(EventRacingManager.CanShowButton());
        Look(static () => UIController.Instance.InitUIEventRacing());
        // Six rounds of five seconds give the remaining gifts time to appear. The null check
        // passes over a round in which no reward window exists.
        for (var gift = 0; gift < 6; gift++)
        {
            _device.Game.Run(5);
            IAPRewardController.Instance?.OnClickBtnClaim();
        }
        Assert.Equal((EventRacingManager.Milestones, 1), (EventRacingManager.ClaimState, EventRacingManager.ClaimBoxRankTop));
    }

    /// <summary>
    /// The refusal may name a contest whose prizes wait. With 77 the game takes that one; with 0 it
    /// names none, and the game keeps rush 7, which it had before. The offered contest 8 must not
    /// be taken in either case.
    /// </summary>
    [Theory]
    [InlineData(77, 77)]
    [InlineData(0, 7)]
    public void Whoever_may_not_take_part_in_a_rush_comes_back_to_the_one_whose_prizes_wait(int named, int id)
    {
        Come(VillageCalendar.LastRush(_clock.Now.UtcDateTime).Begin.AddHours(1));
        var (rush, end) = (EventEmergencyRushManager.Event, TimeUtils.GetStableServerTime().AddHours(-1));
        // Rush 7 lasted three days and ended an hour ago, so HasEnded is true if it is kept.
        rush.Set(7, end.AddDays(-3), end);
        _device.Server.Nonsense = $$"""{ "status": "1", "data": [{ "id": 8, "id_event": 1, "claim_event_id": {{named}}, "time_from": "2020/01/01 00:00:00" }] }""";
        EventEmergencyRushManager.GetData();
        _device.Game.Run(1);
        Assert.Equal((id, true), (rush.ID, rush.HasEnded));
    }

    [Fact]
    public void An_empty_row_on_the_board_of_a_race_keeps_nobody_from_the_end_of_his_level()
    {
        Come(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(1));
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        _device.Game.Run(1);
        // The list holds a null in place of a row. The board is loaded before the level starts, so
        // it is still there when the points are added and the level is won.
        _device.Server.Nonsense = """{ "status": "0", "data": [null] }""";
        EventRacingManager.GetLeaderBoard();
        _device.Game.Run(2);
        GameStart.PlayLevel();
        _device.Game.Run(5);
        EventRacingManager.AddScore(EventRacingManager.IDEvent, 5);
        GameController.Instance!.InitGameWin();
        Assert.True(MapFixture.IsOpen("Gameplay/UIGameWin"));
    }

    /// <summary>
    /// Both flags turn 1 when the prize for the place has been claimed. They belong to the player's
    /// record on the device, not to the server.
    /// </summary>
    private static bool IsPaid(bool isRace) => isRace ? EventRacingManager.ClaimBoxRankTop == 1 : EventEmergencyRushManager.Record.ClaimRewardBest == 1;

    /// <summary>
    /// A race has to be joined, and the join answered, before points count; a rush needs only the
    /// win. The push is not awaited here, so the caller must run the game on before the server can
    /// have the points.
    /// </summary>
    private void Earn(bool isRace)
    {
        if (isRace)
        {
            EventRacingManager.JoinGroup(showNoticeWarning: false, null);
            _device.Game.Run(1);
            EventRacingManager.AddScore(EventRacingManager.IDEvent, 5);
            EventRacingManager.PushScore();
        }
        else
        {
            EventEmergencyRushManager.RunWon(500);
        }
    }

    /// <summary>The player, who has come far enough for both, starts the game at this time.</summary>
    private void Come(DateTime time)
    {
        // The clock is set before the start, so that the game comes up at the new time.
        _clock.Now = new(time, TimeSpan.Zero);
        _device.Start();
        // Only a new village is at level 1, so this happens at the first call of a test. The
        // second start lets the game begin with level 70 already reached.
        if (CloudDevice.World.Level == 1)
        {
            CloudDevice.World.Level = 70;
            _device.Game.Run(6);
            _device.Start();
        }
    }

    /// <summary>He comes back to the map at this time, in the game that is open, and closes whatever opens there.</summary>
    /// <returns>Whether this screen was among it.</returns>
    private bool Arrive(DateTime time, string screen)
    {
        _clock.Now = new(time, TimeSpan.Zero);
        // The game is not restarted, so it has to be told the new time as well as the server.
        TimeUtils.SyncServerTime(time);
        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.OpenMap();
        _device.Game.Run(MapFixture.Curtain);
        var isSeen = false;
        // Ends as soon as the map is free, with no popup and the hand allowed, and gives up after
        // 40 rounds so that a stuck popup cannot hang the test.
        for (var second = 0; second < 40 && !(MapButtonController.canShowHand && UIController.Instance.IsNoActivePopup()); second++)
        {
            _device.Game.Run(1);
            // The screen gets three more seconds before it is closed, so that a result can be
            // shown and paid.
            if (MapFixture.IsOpen(screen))
            {
                isSeen = true;
                _device.Game.Run(3);
            }
            // A reward box waits for a tap, here in the middle of the window. Other popups are
            // closed with the back key.
            if (RewardBox.Instance is { btnTapToContinue.Object.Active: true })
            {
                _device.Game.TapAt(_device.Game.World.Camera.Window / 2);
            }
            else if (!UIController.Instance.IsNoActivePopup())
            {
                _device.Game.Press(Key.Back);
            }
        }
        return isSeen;
    }

    private void Look(Action open)
    {
        // Older popups go first, so that a warning found afterwards comes from this opening. The
        // two seconds leave time for the answer.
        UIController.Instance.ClearAllPopWindows();
        open();
        _device.Game.Run(2);
    }
}
