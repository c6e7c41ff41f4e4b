using System.Text;

namespace Lumaren.Game;

/// <summary>The server behind an address of the web; as a rule the one that the game has started itself.</summary>
/// <param name="address">Where it is, known as soon as it listens. Whoever asks earlier waits.</param>
/// <param name="name">Tells it from others.</param>
public sealed class WebServer(Task<Uri> address, string name = "") : IServer
{
    /// <summary>No file of the game is larger than newer art; whatever is, is none.</summary>
    private const int Largest = ContentIndex.LargestBundle;

    /// <summary>
    /// A start opens many lines at once. A server takes only so many from one address, which may be that of a whole school, so
    /// those that nobody needs any more go soon.
    /// </summary>
    private static readonly TimeSpan s_longestSilence = TimeSpan.FromSeconds(5);

    private readonly HttpClient _client =
        new(new SocketsHttpHandler { PooledConnectionIdleTimeout = s_longestSilence }) { MaxResponseContentBufferSize = Largest };

    public string Name => name;

    public Uri? Address => address.IsCompletedSuccessfully ? address.Result : null;

    public Task<byte[]> Get(string path, CancellationToken stop) => Task.Run(
        async () => await _client.GetByteArrayAsync(new Uri(await address.WaitAsync(stop), path), stop), stop);

    public Task<byte[]> Get(string path, Action<float> progress, CancellationToken stop) => Task.Run(
        async () =>
        {
            using var answer = await _client.GetAsync(new Uri(await address.WaitAsync(stop), path), HttpCompletionOption.ResponseHeadersRead, stop);
            await using var body = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(stop);
            var length = answer.Content.Headers.ContentLength;
            using var file = new MemoryStream();
            var piece = new byte[1 << 16];
            while (await body.ReadAsync(piece, stop) is > 0 and var read)
            {
                file.Write(piece, 0, read);
                progress(length is > 0 ? Math.Min(1, file.Length / (float)length) : 0);
                if (file.Length > Largest)
                {
                    throw new InvalidDataException("It is too large.");
                }
            }
            return file.ToArray();
        },
        stop);

    public Task<byte[]> GetSmall(Uri address, int most, CancellationToken stop) => Task.Run(
        async () =>
        {
            using var answer = await _client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, stop);
            await using var body = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(stop);
            var file = new byte[most + 1];
            var length = await body.ReadAtLeastAsync(file, file.Length, throwOnEndOfStream: false, stop);
            return length <= most ? file[..length] : throw new InvalidDataException("It is too large.");
        },
        stop);

    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop) => Task.Run(async () =>
    {
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(await address.WaitAsync(stop), path));
            request.Content = new StringContent(form, Encoding.UTF8, "application/x-www-form-urlencoded");
            foreach (var (header, value) in headers)
            {
                request.Headers.TryAddWithoutValidation(header, value);
            }
            using var answer = await _client.SendAsync(request, stop);
            return new ServerAnswer((long)answer.StatusCode, await answer.Content.ReadAsStringAsync(stop));
        }
        catch (Exception failure)
        {
            return new ServerAnswer(0, "", failure.Message);
        }
    });

    public IChannel OpenChannel(IReadOnlyDictionary<string, string> headers) => new SocketChannel(address, headers);
}
