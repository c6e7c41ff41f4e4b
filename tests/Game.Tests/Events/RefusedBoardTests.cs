/*
 * Checks what the rush and the race do when the server gives no board, with a real GameServer and
 * a CloudDevice that share _clock. Come moves the clock and starts the game at that time; Look
 * closes all windows, opens one and gives the answer two seconds to arrive. Between such looks the
 * tests change the server through IsAway and Nonsense, where null brings back its own answers.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Calendar;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Events;

/// <summary>The server refuses to show who is where. That says nothing about the player's own place.</summary>
public sealed class RefusedBoardTests : IAsyncLifetime
{
    /// <summary>
    /// This is readable JSON with empty data, so an answer does arrive and only the board is
    /// missing.
    /// </summary>
    private const string Refusal = """{ "status": "1", "data": "" }""";

    private readonly HandClock _clock = new();
    private GameServer _server = null!;
    private CloudDevice _device = null!;

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start(new() { Time = _clock, HasVillage = true });
        // Clock.RealTime is added so that the device's time goes on although _clock stands still
        // between two calls of Come.
        _device = new(_server.Address) { Date = () => _clock.Now.AddSeconds(Clock.RealTime) };
    }

    public async Task DisposeAsync()
    {
        _device.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public void The_prizes_of_a_rush_wait_until_its_boards_are_there()
    {
        var rush = VillageCalendar.LastRush(_clock.Now.UtcDateTime);
        Come(rush.Begin.AddHours(1));
        _device.Server.IsAway = true;
        EventEmergencyRushManager.RunWon(500);
        Look(static () => UIController.Instance.InitUIEventEmergencyRush());
        Assert.True(MapFixture.IsOpen("Map/UIWarning"));
        _device.Server.IsAway = false;
        // Gives the device time to deliver the points won while the server was away, before the
        // rush ends.
        _device.Game.Run(30);

        Come(rush.End.AddHours(1));
        _device.Server.Nonsense = Refusal;
        Look(static () => UIController.Instance.InitUIEventEmergencyRush());
        // The rush is over and a prize is due, but it is held back as long as no board confirms
        // the place.
        Assert.Equal((true, true), (EventEmergencyRushManager.HasPrize, MapFixture.IsOpen("Map/UIWarning")));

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

        _device.Server.Nonsense = null;
        Look(static () => UIController.Instance.InitUIEventRacing());
        Assert.False(EventRacingController.Instance!.loadSocial.Active);
    }

    /// <summary>The player, who has come far enough for both, starts the game at this time.</summary>
    private void Come(DateTime time)
    {
        _clock.Now = new(time, TimeSpan.Zero);
        _device.Start();
        // A new world starts at level 1. It is raised once and the game started again, so that it
        // comes up with level 70; later calls skip this.
        if (CloudDevice.World.Level == 1)
        {
            CloudDevice.World.Level = 70;
            _device.Game.Run(6);
            _device.Start();
        }
    }

    private void Look(Action open)
    {
        UIController.Instance.ClearAllPopWindows();
        open();
        _device.Game.Run(2);
    }
}
