using System.Net;

namespace Lumaren.Server.Tests;

/// <summary>A real server with a real file, on a clock of its own. It can be ended and started again.</summary>
public abstract class RunningServer : IAsyncLifetime
{
    private readonly List<TestDevice> _devices = [];

    private protected HandClock Clock { get; } = new();

    private protected string Folder { get; } = Directory.CreateTempSubdirectory("lumaren-").FullName;

    private protected virtual bool HasVillage => false;

    private protected GameServer Server { get; private set; } = null!;

    public async Task InitializeAsync() => Server = await GameServer.Start(new() { Folder = Folder, Time = Clock, HasVillage = HasVillage });

    public async Task DisposeAsync()
    {
        _devices.ForEach(static device => device.Dispose());
        await Server.DisposeAsync();
        Directory.Delete(Folder, recursive: true);
    }

    /// <param name="meanwhile">What happens to its files while it sleeps.</param>
    private protected async Task Restart(Action? meanwhile = null)
    {
        await Server.DisposeAsync();
        meanwhile?.Invoke();
        await InitializeAsync();
        _devices.ForEach(device => device.MoveTo(Server.Address));
    }

    private protected TestDevice Device(string id, string? secret = null, IPAddress? from = null)
    {
        var device = new TestDevice(Server.Address, id, secret ?? new string(id[0], 64), from);
        _devices.Add(device);
        return device;
    }
}
