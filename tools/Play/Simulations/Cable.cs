using System.Net;
using System.Net.Sockets;

namespace Lumaren.Play.Simulations;

/// <summary>The way from one computer to the server. Pulled out, it leaves the computer alone until it is put back.</summary>
internal sealed class Cable : IDisposable
{
    private readonly TcpListener _socket = new(IPAddress.Loopback, 0);
    private readonly HashSet<TcpClient> _calls = [];
    private bool _isOut;

    public Cable(Uri server)
    {
        Server = server;
        _socket.Start();
        _ = Answer();
    }

    /// <summary>Where the computer finds the server.</summary>
    public Uri Address => new($"http://{_socket.LocalEndpoint}");

    /// <summary>Where the other end is. A server that was started again may be elsewhere.</summary>
    public Uri Server { get; set; }

    public void PullOut()
    {
        lock (_calls)
        {
            _isOut = true;
            foreach (var call in _calls)
            {
                call.Dispose();
            }
        }
    }

    public void PutBack()
    {
        lock (_calls)
        {
            _isOut = false;
        }
    }

    public void Dispose()
    {
        PullOut();
        _socket.Dispose();
    }

    private async Task Answer()
    {
        while (true)
        {
            _ = Carry(await _socket.AcceptTcpClientAsync());
        }
    }

    /// <summary>Carries questions there and answers back, until one side hangs up.</summary>
    private async Task Carry(TcpClient game)
    {
        using var server = new TcpClient();
        using (game)
        {
            lock (_calls)
            {
                if (_isOut)
                {
                    return;
                }
                _calls.Add(game);
            }
            await server.ConnectAsync(Server.Host, Server.Port);
            await Task.WhenAny(game.GetStream().CopyToAsync(server.GetStream()), server.GetStream().CopyToAsync(game.GetStream()));
        }
        lock (_calls)
        {
            _calls.Remove(game);
        }
    }
}
