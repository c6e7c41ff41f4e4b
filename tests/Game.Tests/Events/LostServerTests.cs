/*
 * Plays a race against one server, then points the same device at a second, empty one and checks
 * that the player's points reach its board. Both servers and the device share one hand-set clock,
 * so the time of the race stays the same and only the server's memory is gone.
 */
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Events;

/// <summary>The server's file was damaged, and began anew while a race ran.</summary>
public sealed class LostServerTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whoever_raced_is_on_a_board_again_with_all_points(bool looksAtBoard)
    {
        var clock = new HandClock { Now = new(2026, 12, 26, 14, 0, 0, TimeSpan.Zero) };
        await using var before = await GameServer.Start(new() { Time = clock, HasVillage = true });
        await using var after = await GameServer.Start(new() { Time = clock, HasVillage = true });
        using var device = new CloudDevice(before.Address) { Date = () => clock.Now.AddSeconds(Clock.RealTime) };
        device.Start();
        CloudDevice.World.Level = 40;
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        device.Game.Run(1);
        Win(5);
        device.Game.Run(1);
        // Nothing is left to push, so the 5 points count as delivered before the server is
        // changed.
        Assert.Equal(0, EventRacingManager.ERScoreNeedPush);

        device.Server = new(after.Address);
        device.Start();
        if (looksAtBoard)
        {
            EventRacingManager.GetLeaderBoard();
        }
        else
        {
            Win(2);
        }
        device.Game.Run(30);
        EventRacingManager.GetLeaderBoard();
        device.Game.Run(1);
        // The new board has to show the whole sum: 5 after only looking, 5 + 2 = 7 after another
        // win, and not just the last 2.
        Assert.Equal(looksAtBoard ? 5 : 7, EventRacingManager.ListItemLeaderBoard.Single(static row => row.IsOwn).score);
    }

    private static void Win(int points)
    {
        GameSetting.Ward.RacePoints[EventRacingManager.IDEvent] = points;
        EventRacingManager.PushScore();
    }
}
