/*
 * Follows the points of a race from the device to the server and checks that they count once, for
 * the right player and on the right server, though players sign out, answers get lost and servers
 * change. Begin must come first: it starts a server an hour into a race and turns the inherited
 * device to it. Race then joins, earns and pushes, and SignOut and SignIn change the player. The
 * outcome is read from the board or straight from the server's table.
 */
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Calendar;
using Lumaren.Server.Events;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Events;

public sealed class ContestSumTests : OnlineTests
{
    private readonly HandClock _clock = new();

    [Fact]
    public void Only_the_oldest_contests_are_forgotten()
    {
        using var game = HeadlessGame.Start();
        // Each contest gets its own number as its sum, so a forgotten or mixed-up one shows at
        // once. The last twelve, 19 to 30, must still be there.
        for (var contest = 1; contest <= 30; contest++)
        {
            ContestSum.Of("race", contest).Add(contest);
        }
        Assert.Equal(Enumerable.Range(19, 12), Enumerable.Range(19, 12).Select(static contest => ContestSum.Of("race", contest).sum));
    }

    /// <summary>Whoever signs out leaves nothing behind on the device, but the game may stay open.</summary>
    [Fact]
    public async Task Whoever_signs_out_and_in_again_brings_his_points_once()
    {
        const int Points = 24;
        await using var server = await Begin();
        SignIn(isNew: true);
        var counted = new List<int>();
        for (var visit = 1; visit <= 4; visit++)
        {
            Race(Points);
            Game.Run(seconds: 1);
            EventRacingManager.GetLeaderBoard();
            Game.Run(seconds: 1);
            // The row is found by the player's id, and Single fails if he should stand on the
            // board twice. Each visit adds 24, so the four scores are 24, 48, 72 and 96.
            counted.Add(EventRacingManager.ListItemLeaderBoard.Single(static row => row.user_id == DataLoginUtils.SyncUserId).score);
            _clock.Now += TimeSpan.FromHours(1);
            SignOut();
            SignIn(isNew: false);
        }
        Assert.Equal([Points, 2 * Points, 3 * Points, 4 * Points], counted);
    }

    /// <summary>The school has taken his points, but he has not heard it. At home he has another name.</summary>
    [Fact]
    public async Task Whoever_signs_out_at_home_brings_nothing_twice_at_school()
    {
        await using var school = await Begin("school");
        // The server books the 24 points, but the device does not learn of it and still holds them
        // as unsent.
        Race(24, isHeard: false);
        Game.Run(seconds: 6);
        (var there, _device.Server) = (_device.Server, new(_server.Address));
        _device.Start();
        SignIn(isNew: true);
        SignOut();
        // Whoever comes next races at home.
        ContestSum.Of("race", 1).Add(5);
        _device.Server = there;
        _device.Start();
        // One new point makes 25. If the 24 were booked again it would be 49, and the 5 points
        // from home must not come in either.
        EventRacingManager.AddScore(EventRacingManager.IDEvent, 1);
        EventRacingManager.PushScore();
        Game.Run(seconds: 30);
        EventRacingManager.GetLeaderBoard();
        Game.Run(seconds: 1);
        Assert.Equal(25, EventRacingManager.ListItemLeaderBoard.Single(static row => row.IsOwn).score);
    }

    [Fact]
    public async Task Nobody_races_because_the_last_player_still_had_something_to_send()
    {
        await using var server = await Begin();
        SignIn(isNew: true, "Ben");
        var ben = DataLoginUtils.SyncUserId;
        SignOut();
        // Signing out has emptied the device, so the level that Begin set must be set again for
        // the next player.
        CloudDevice.World.Level = 70;
        SignIn(isNew: true);
        EventRacingManager.GetData();
        Game.Run(seconds: 1);
        Race(24, isHeard: false);
        Game.Run(seconds: 1);
        // The answer was lost, so the 24 points still wait to be sent when this player signs out.
        Assert.Equal(24, EventRacingManager.ERScoreNeedPush);
        SignOut(seconds: 3);
        SignIn(isNew: false, "Ben");
        Assert.Equal((ben, 0), (DataLoginUtils.SyncUserId, EventRacingManager.JoinEvent));
        // Half a minute leaves time for a leftover push to go out under Ben's name. The server's
        // own table is asked, because his game would not show a race he never joined.
        Game.Run(seconds: 30);
        Assert.Null(new ContestTable(server.Database!, _clock).Find(EventRacingManager.ID, ben));
    }

    /// <summary>The player comes to a race.</summary>
    private async Task<GameServer> Begin(string name = "")
    {
        // The clock is set before the server and the device start, since both read it. The caller
        // owns the returned server and has to dispose of it.
        _clock.Now = new(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(1), TimeSpan.Zero);
        var server = await GameServer.Start(new() { Time = _clock });
        _device.Server = new(server.Address, name);
        _device.Date = () => _clock.Now.AddSeconds(Clock.RealTime);
        _device.Start();
        CloudDevice.World.Level = 70;
        return server;
    }

    /// <param name="points">What he wins.</param>
    /// <param name="isHeard">He hears that the server has it.</param>
    private void Race(int points, bool isHeard = true)
    {
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        Game.Run(seconds: 1);
        // Must be set before the push whose answer it concerns. Null also lifts the loss that an
        // earlier call has set.
        _device.Server.LosesAnswerTo = isHeard ? null : "event_racing_add_multi";
        EventRacingManager.AddScore(EventRacingManager.IDEvent, points);
        EventRacingManager.PushScore();
    }

    /// <summary>
    /// The time is how long the game runs on after the sign-out before the next step. A test can
    /// shorten it to let the next player come sooner.
    /// </summary>
    private void SignOut(double seconds = 12)
    {
        APIServerManager.Instance.LogOutFB(static _ => { });
        Game.Run(seconds);
        // The newcomer's hint goes with the first click.
        Game.TapAt(new(10, 300));
    }
}
