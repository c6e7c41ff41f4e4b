using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server;

/// <summary>
/// What the game downloads when it starts: the switches, which also name the state of the tables, the tables themselves, and
/// whether to ask for consent. And the pages that it shows in the player's browser.
/// </summary>
internal sealed class Downloads
{
    private const string Files = "/files/Lumaren";
    private const string Tables = "tables/";

    private readonly ContentStore _content;
    private readonly Lazy<byte[]> _flags;
    private readonly Lazy<byte[]> _database;

    public Downloads(ContentStore content)
    {
        _content = content;
        _flags = new(MakeFlags);
        _database = new(MakeDatabase);
    }

    /// <summary>The switches as they are sent.</summary>
    public byte[] Flags => _flags.Value;

    public void AddTo(WebApplication app)
    {
        app.MapGet("/here", static context => context.Response.WriteAsync("yes"));
        app.MapGet($"{Files}/DBDev/Android/Ver140/hospital.json", context => Send(context, "application/json", Flags));
        app.MapGet($"{Files}/DBDev/Android/Ver140/Database.zip", context => Send(context, "application/zip", _database.Value));
        foreach (var page in _content.Files("pages/"))
        {
            app.MapGet("/" + page, context => Send(context, "text/html; charset=utf-8", Read(page)));
        }
        app.MapGet($"{Files}/DBLive/Android/ConfigGDPR.json", context => Send(context, "application/json", Read("tables/ConfigGDPR.json")));
    }

    private static Task Send(HttpContext context, string type, byte[] file)
    {
        context.Response.ContentType = type;
        context.Response.ContentLength = file.Length;
        return context.Response.Body.WriteAsync(file, 0, file.Length);
    }

    /// <summary>The switches that are built into the game, with a "db" that changes whenever a table does.</summary>
    private byte[] MakeFlags()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var path in Paths())
        {
            hash.AppendData(Encoding.UTF8.GetBytes(path));
            hash.AppendData(Read(path));
        }
        var flags = JsonNode.Parse(Read("tables/hospital_config.json"))!.AsObject();
        flags["db"] = Convert.ToHexStringLower(hash.GetHashAndReset())[..16];
        return Encoding.UTF8.GetBytes(flags.ToJsonString());
    }

    private byte[] MakeDatabase()
    {
        using var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var path in Paths())
            {
                using var entry = zip.CreateEntry("Database/" + path[Tables.Length..], CompressionLevel.Fastest).Open();
                entry.Write(Read(path));
            }
        }
        return file.ToArray();
    }

    private IEnumerable<string> Paths() => _content.Files(Tables).Order(StringComparer.Ordinal);

    private byte[] Read(string path) => _content.Read(path) ?? throw new FileNotFoundException($"\"{path}\" is missing.");
}
