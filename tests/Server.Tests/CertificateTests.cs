/*
 * Starts a server with a certificate chain made for the test and opens raw lines to it, to check
 * what it shows, which protocol it picks and how many lines one address may hold. InitializeAsync
 * builds the chain of school, computer room and server, and writes all but the school to a file
 * for the server. Open makes a line from a chosen address, and Greet performs the TLS handshake on
 * it, trusting only the school.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Lumaren.Server.Tests;

public sealed class CertificateTests : IAsyncLifetime
{
    private readonly string _file = Path.GetTempFileName();
    private X509Certificate2 _school = null!;
    private GameServer _server = null!;

    /// <summary>Those who play know only the school. The school vouches for its computer room, and that for its server.</summary>
    public async Task InitializeAsync()
    {
        // One pair of keys serves all three certificates, so the single private key in the file
        // fits the server's.
        using var keys = RSA.Create(2048);
        _school = Ask("School", keys, isAuthority: true).CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(3));
        using var room = Vouch(_school, Ask("Computer room", keys, isAuthority: true));
        // A certificate made by Create comes without its private key. The room needs it to sign
        // for the server.
        using var server = Vouch(room.CopyWithPrivateKey(keys), Ask("localhost", keys, isAuthority: false));
        // The server's own certificate comes first, then the one that vouches for it, then the
        // key.
        await File.WriteAllLinesAsync(_file, [server.ExportCertificatePem(), room.ExportCertificatePem(), keys.ExportPkcs8PrivateKeyPem()]);
        _server = await GameServer.Start(CommandLine.Read(["--certificate", _file]).Options with { HasAccounts = false });
    }

    public async Task DisposeAsync()
    {
        await _server.DisposeAsync();
        _school.Dispose();
        File.Delete(_file);
    }

    [Fact]
    public async Task The_server_shows_everybody_who_vouches_for_it()
    {
        using var line = await Open(IPAddress.Loopback);
        // There is nothing to assert: the handshake throws if the chain doesn't lead to the
        // school, and the client can learn of the room between them only from the server.
        await Greet(line);
    }

    [Fact]
    public async Task Nobody_asks_a_hundred_half_questions_on_one_line()
    {
        using var line = await Open(IPAddress.Loopback);
        // Greet offers HTTP/2 first, so HTTP/1.1 is the server's choice.
        Assert.Equal(SslApplicationProtocol.Http11, await Greet(line));
    }

    [TwoAddressesFact]
    public async Task Whoever_opens_lines_and_says_nothing_takes_them_only_from_his_own_address()
    {
        var silent = new List<TcpClient>();
        // The comparison with <= opens one line more than an address may have.
        while (silent.Count <= Entrance.MostOfOneAddress)
        {
            silent.Add(await Open(TestDevice.OtherAddress));
        }
        // One of them is too many, and sent away.
        var ends = silent.Select(static line => line.GetStream().ReadAsync(new byte[1]).AsTask());
        // Reading 0 bytes means that the server has closed the line. The inner await finds the
        // first read to end, the outer one its result.
        Assert.Equal(0, await await Task.WhenAny(ends).WaitAsync(TimeSpan.FromSeconds(5)));
        using var player = await Open(IPAddress.Loopback);
        await Greet(player);
        silent.ForEach(static line => line.Dispose());
    }

    private async Task<TcpClient> Open(IPAddress from)
    {
        // Binding the near end to an address makes the server see the line as coming from there.
        // Port 0 takes any free one.
        var line = new TcpClient(new IPEndPoint(from, 0));
        await line.ConnectAsync(IPAddress.Loopback, _server.Address.Port);
        return line;
    }

    /// <returns>What will be spoken on this line, by somebody who would like HTTP/2.</returns>
    private async Task<SslApplicationProtocol> Greet(TcpClient line)
    {
        await using var talk = new SslStream(line.GetStream());
        await talk.AuthenticateAsClientAsync(new SslClientAuthenticationOptions
        {
            TargetHost = "localhost",
            ApplicationProtocols = [SslApplicationProtocol.Http2, SslApplicationProtocol.Http11],
            CertificateChainPolicy = new() { TrustMode = X509ChainTrustMode.CustomRootTrust, CustomTrustStore = { _school }, RevocationMode = X509RevocationMode.NoCheck },
        });
        return talk.NegotiatedApplicationProtocol;
    }

    private static CertificateRequest Ask(string name, RSA keys, bool isAuthority)
    {
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        return new CertificateRequest($"CN={name}", keys, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
        {
            CertificateExtensions = { new X509BasicConstraintsExtension(isAuthority, false, 0, true), names.Build() },
        };
    }

    /// <summary>Nobody can vouch for longer than he lasts himself.</summary>
    private static X509Certificate2 Vouch(X509Certificate2 authority, CertificateRequest asked) =>
        asked.Create(authority, authority.NotBefore, authority.NotAfter, RandomNumberGenerator.GetBytes(8));
}
