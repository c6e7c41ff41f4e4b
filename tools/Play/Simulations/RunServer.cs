using Lumaren.Server;

namespace Lumaren.Play.Simulations;

/// <summary>Starts the game's server. It answers with its address and goes on until its process ends.</summary>
internal sealed record RunServer : IJob<Uri>
{
    public IEnumerable<Uri> Do() => [GameServer.Start().GetAwaiter().GetResult().Address];
}
