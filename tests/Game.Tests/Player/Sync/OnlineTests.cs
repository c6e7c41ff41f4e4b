using Lumaren.Server;

namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>Base of tests with a server of their own, and a device that plays there.</summary>
public abstract class OnlineTests : IAsyncLifetime
{
    private protected GameServer _server = null!;
    private protected CloudDevice _device = null!;

    private protected HeadlessGame Game => _device.Game;

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start();
        _device = new(_server.Address);
    }

    public async Task DisposeAsync()
    {
        _device.Dispose();
        await _server.DisposeAsync();
    }
}
