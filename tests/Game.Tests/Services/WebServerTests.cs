using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Lumaren.Game.Tests.Services;

public sealed class WebServerTests
{
    [Theory]
    [InlineData("Content-Length: 3\r\n\r\nyes", true)]
    [InlineData("Content-Length: 3000000000\r\n\r\n", false)]
    public async Task A_file_that_is_far_too_large_is_not_even_begun(string answer, bool arrives)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var server = new WebServer(Task.FromResult(new Uri($"http://{listener.LocalEndpoint}")));
        var file = server.Get("/file", CancellationToken.None);
        using var client = await listener.AcceptTcpClientAsync();
        await Answer(client, answer);
        if (arrives)
        {
            Assert.Equal("yes", Encoding.ASCII.GetString(await file));
        }
        else
        {
            await Assert.ThrowsAsync<HttpRequestException>(() => file);
        }
    }

    /// <summary>A server takes only so many lines from one address, and a school's games all come from one.</summary>
    [Fact]
    public async Task A_line_that_nobody_needs_any_more_soon_goes()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(20));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var file = new WebServer(Task.FromResult(new Uri($"http://{listener.LocalEndpoint}"))).Get("/file", patience.Token);
        using var client = await listener.AcceptTcpClientAsync(patience.Token);
        await Answer(client, "Content-Length: 3\r\n\r\nyes");
        await file;
        Assert.Equal(0, await client.GetStream().ReadAsync(new byte[1], patience.Token));
    }

    /// <summary>Whoever hangs up before he has heard all of the question cuts the line, and his answer may be lost.</summary>
    private static async Task Answer(TcpClient client, string answer)
    {
        using (var question = new StreamReader(client.GetStream(), leaveOpen: true))
        {
            while (await question.ReadLineAsync() is { Length: > 0 })
            {
                // An empty line ends it.
            }
        }
        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\n{answer}"));
    }
}
