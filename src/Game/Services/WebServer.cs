namespace Lumaren.Game;

/// <summary>The server behind an address of the web; as a rule the one that the game has started itself.</summary>
/// <param name="address">Where it is, known as soon as it listens. Whoever asks earlier waits.</param>
public sealed class WebServer(Task<Uri> address) : IServer
{
    /// <summary>Far more than any file of the game has; whatever is larger is none.</summary>
    private const int Largest = 64 << 20;

    private readonly HttpClient _client = new() { MaxResponseContentBufferSize = Largest };

    public Task<byte[]> Get(string path, CancellationToken stop) => Task.Run(
        async () => await _client.GetByteArrayAsync(new Uri(await address.WaitAsync(stop), path), stop), stop);
}
