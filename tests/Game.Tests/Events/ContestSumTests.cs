using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Calendar;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Events;

public sealed class ContestSumTests : OnlineTests
{
    private readonly HandClock _clock = new();

    [Fact]
    public void Only_the_oldest_contests_are_forgotten()
    {
        using var game = HeadlessGame.Start();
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
        _clock.Now = new(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(1), TimeSpan.Zero);
        await using var server = await GameServer.Start(new() { Time = _clock });
        _device.Server = new(server.Address);
        _device.Date = () => _clock.Now.AddSeconds(Clock.RealTime);
        _device.Start();
        CloudDevice.World.Level = 70;
        SignIn(isNew: true);
        var counted = new List<int>();
        for (var visit = 1; visit <= 4; visit++)
        {
            EventRacingManager.JoinGroup(showNoticeWarning: false, null);
            Game.Run(seconds: 1);
            EventRacingManager.AddScore(EventRacingManager.IDEvent, Points);
            EventRacingManager.PushScore();
            Game.Run(seconds: 1);
            EventRacingManager.GetLeaderBoard();
            Game.Run(seconds: 1);
            counted.Add(EventRacingManager.ListItemLeaderBoard.Single(static row => row.user_id == DataLoginUtils.SyncUserId).score);
            APIServerManager.Instance.LogOutFB(static _ => { });
            _clock.Now += TimeSpan.FromHours(1);
            Game.Run(seconds: 12);
            // The newcomer's hint goes with the first click.
            Game.TapAt(new(10, 300));
            SignIn(isNew: false);
        }
        Assert.Equal([Points, 2 * Points, 3 * Points, 4 * Points], counted);
    }
}
