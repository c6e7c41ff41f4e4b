using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace Lumaren.Server;

/// <summary>How a server is started.</summary>
public sealed record ServerOptions
{
    /// <summary>Where it listens; 0 for any free port.</summary>
    public int Port { get; init; }

    /// <summary>The folder of its database. Without one, everything is forgotten with the server.</summary>
    public string? Folder { get; init; }

    /// <summary>The folder of newer art for games, if there is any.</summary>
    public string? Bundles { get; init; }

    /// <summary>Without accounts it only hands out switches and tables.</summary>
    public bool HasAccounts { get; init; } = true;

    /// <summary>Whether villagers play along in teams and on the boards.</summary>
    public bool HasVillage { get; init; }

    /// <summary>With a certificate it answers to the whole net, and only encrypted. Without one it answers only to this device.</summary>
    public X509Certificate2? Certificate { get; init; }

    /// <summary>Those that vouch for it. Games know only the last one of them, and must be shown the others.</summary>
    public X509Certificate2Collection Vouchers { get; init; } = [];

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Draws how strong villagers are on each board. The same seed gives the same villagers.</summary>
    public Random Chance { get; init; } = Random.Shared;

    internal IPAddress Address => Certificate is null ? IPAddress.Loopback : IPAddress.Any;
}
