using Lumaren.Server;

namespace Lumaren.Play.Simulations;

/// <summary>Starts the game's server. It answers with its address and goes on until its process ends.</summary>
/// <param name="Folder">Where it keeps accounts and progress; without a folder, it forgets them.</param>
internal sealed record RunServer(string? Folder = null) : IJob<Uri>
{
    public IEnumerable<Uri> Do() => [GameServer.Start(new() { Folder = Folder }).GetAwaiter().GetResult().Address];
}
