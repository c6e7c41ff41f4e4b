using System.Collections.Concurrent;
using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server.Files;

/// <summary>
/// Newer art than games have: bundles in a folder, which whoever runs the server may change at any time. Each is named after
/// what it is for: "hos4.zip", "fashion.zip", "seasonpass7.zip", "fashionweek7.zip", "decorui1.zip". What lies there, tables and
/// calendar tell games; of all else they hear nothing, and show what is built in.
/// </summary>
internal sealed class ArtShelf(string? folder = null)
{
    private const string Route = "/files/Lumaren/Bundles/";
    private const string Ending = ".zip";

    /// <summary>What a newer version of the game looks like, "bg_content.png".</summary>
    private const string PictureEnding = ".png";

    /// <summary>Seconds that a game may take for a hospital.</summary>
    private const int Patience = 300;

    private readonly ConcurrentDictionary<(string Path, long Length, DateTime Written), string?> _states = [];

    public void AddTo(WebApplication app) => app.MapGet(Route + "{name}", Send);

    /// <summary>Changes with the bundle; nothing if there is none of this name, or no art in it.</summary>
    public string? StateOf(string name) => Find(name + Ending) is { } file
        ? _states.GetOrAdd((file.FullName, file.Length, file.LastWriteTimeUtc), static file => Read(file.Path, file.Length))
        : null;

    /// <summary>The same for games that know a state by a number; 0 is what is built in.</summary>
    public int NumberOf(string name) => StateOf(name) is { } state ? 1 + int.Parse(state.AsSpan(0, 7), NumberStyles.HexNumber, CultureInfo.InvariantCulture) : 0;

    /// <summary>Where games fetch it; empty if there is none.</summary>
    public string LinkOf(string name) => StateOf(name) is null ? "" : Route + name + Ending;

    /// <summary>Writes into the table of hospitals which of them have newer art.</summary>
    public byte[] WriteHospitals(byte[] table)
    {
        var worlds = JsonNode.Parse(table)!.AsObject();
        foreach (var row in worlds.SelectMany(static world => world.Value!.AsArray()))
        {
            Write(row!.AsObject(), "hos" + row["ID"]!.GetValue<int>().ToString(CultureInfo.InvariantCulture));
        }
        return Encoding.UTF8.GetBytes(worlds.ToJsonString());
    }

    /// <summary>The same for all that there is to wear.</summary>
    public byte[] WriteOutfits(byte[] table)
    {
        var row = JsonNode.Parse(table)!.AsObject();
        Write(row, "fashion");
        return Encoding.UTF8.GetBytes(row.ToJsonString());
    }

    /// <summary>Games close a hospital until its newer art is there, so they never hear of a file that has none, or that they refuse.</summary>
    private static string? Read(string path, long length)
    {
        if (length > ContentIndex.LargestBundle)
        {
            Log.Error($"{path} is larger than the {ContentIndex.LargestBundle >> 20} MB that games take, so they don't hear of it.");
            return null;
        }
        var file = File.ReadAllBytes(path);
        if (HasArt(file))
        {
            return Convert.ToHexStringLower(SHA256.HashData(file))[..16];
        }
        Log.Error($"{path} holds no art for games, so they don't hear of it.");
        return null;
    }

    private static bool HasArt(byte[] file)
    {
        try
        {
            using var zip = new ZipArchive(new MemoryStream(file));
            return zip.GetEntry(ContentIndex.FileName) is not null;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    private void Write(JsonObject row, string name)
    {
        if (StateOf(name) is { } state)
        {
            (row["flagDownload"], row["Link1And"], row["TimeOut"]) = (state, LinkOf(name), Patience);
        }
    }

    private Task Send(HttpContext context)
    {
        if (Find((string)context.Request.RouteValues["name"]!) is not { } file)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return Task.CompletedTask;
        }
        (context.Response.ContentType, context.Response.ContentLength) = (file.Extension == Ending ? "application/zip" : "image/png", file.Length);
        return context.Response.SendFileAsync(file.FullName);
    }

    /// <summary>Looks for the name among the files that there are, so that none leads elsewhere.</summary>
    private FileInfo? Find(string name) => folder is null || !Directory.Exists(folder) ? null
        : new DirectoryInfo(folder).EnumerateFiles().FirstOrDefault(file => file.Name == name && file.Extension is Ending or PictureEnding);
}
