/*
 * Gives the team tests a server of their own, a friend with an open line to his team, and the
 * player's device. The friend founds "Owls" before the player's device starts, so it is the first
 * team on a fresh server, and Join counts on its number being 1. Tests derive from this class and
 * act through Friend, Line and Game.
 */
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Tests;
using Lumaren.Server.Tests.Teams;

namespace Lumaren.Game.Tests.Social;

/// <summary>The player's game, and a friend who plays elsewhere and leads the team "Owls".</summary>
public abstract class TeamGame : IAsyncLifetime
{
    /// <summary>
    /// Friend and Line share this secret, which makes the line the friend's own. Meet uses another
    /// one.
    /// </summary>
    private static readonly string s_secret = new('f', 64);

    private protected GameServer Server { get; private set; } = null!;

    private protected CloudDevice Device { get; private set; } = null!;

    private protected TestDevice Friend { get; private set; } = null!;

    /// <summary>The friend's line to the team.</summary>
    private protected TestLine Line { get; private set; } = null!;

    private protected HeadlessGame Game => Device.Game;

    private protected static SocialDataManager Team => SocialDataManager.Instance;

    public async Task InitializeAsync()
    {
        Server = await GameServer.Start(new() { Time = new HandClock() });
        Friend = new(Server.Address, "friend", s_secret);
        await Friend.LogIn();
        await Friend.Ask("team_create", form: ("team_name", "Owls"));
        Line = await TestLine.Open(Server.Address, s_secret);
        Device = new(Server.Address);
        Device.Start();
    }

    /// <summary>
    /// Takes down whoever is connected first and the server last.
    /// </summary>
    public async Task DisposeAsync()
    {
        Device.Dispose();
        Line.Dispose();
        Friend.Dispose();
        await Server.DisposeAsync();
    }

    /// <summary>Somebody else who plays on the same server.</summary>
    private protected async Task<TestDevice> Meet(string name)
    {
        var device = new TestDevice(Server.Address, name, new('a', 64));
        await device.LogIn();
        return device;
    }

    private protected void Join()
    {
        var hasJoined = false;
        Team.Ask<APIResultBase>(new Question("team_join", ("team_id", 1)), reply => hasJoined = reply.IsSucessRequest());
        Game.Run(seconds: 0.2);
        Assert.True(hasJoined);
        // The reply to "team_join" only tells that it worked. Name and members come with this
        // second question, which needs game time of its own.
        Team.LoadTeamDatas(null, raiseEvent: true);
        Game.Run(seconds: 0.2);
    }
}
