using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Lumaren.Server.Tests;

public sealed class CertificateTests
{
    /// <summary>Those who play know only the school. The school vouches for its computer room, and that for its server.</summary>
    [Fact]
    public async Task The_server_shows_everybody_who_vouches_for_it()
    {
        using var keys = RSA.Create(2048);
        using var school = Ask("School", keys, isAuthority: true).CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(3));
        using var room = Vouch(school, Ask("Computer room", keys, isAuthority: true));
        using var server = Vouch(room.CopyWithPrivateKey(keys), Ask("localhost", keys, isAuthority: false));
        var file = Path.GetTempFileName();
        try
        {
            await File.WriteAllLinesAsync(file, [server.ExportCertificatePem(), room.ExportCertificatePem(), keys.ExportPkcs8PrivateKeyPem()]);
            await using var running = await GameServer.Start(CommandLine.Read(["--certificate", file]).Options with { HasAccounts = false });
            using var line = new TcpClient();
            await line.ConnectAsync(IPAddress.Loopback, running.Address.Port);
            await using var talk = new SslStream(line.GetStream());
            await talk.AuthenticateAsClientAsync(new SslClientAuthenticationOptions
            {
                TargetHost = "localhost",
                CertificateChainPolicy = new() { TrustMode = X509ChainTrustMode.CustomRootTrust, CustomTrustStore = { school }, RevocationMode = X509RevocationMode.NoCheck },
            });
        }
        finally
        {
            File.Delete(file);
        }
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

    private static X509Certificate2 Vouch(X509Certificate2 authority, CertificateRequest asked) =>
        asked.Create(authority, DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(2), RandomNumberGenerator.GetBytes(8));
}
