using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Server.Files;

/// <summary>
/// What the game downloads when it starts: the switches, which also name the state of the tables, the tables themselves, and
/// whether to ask for consent. And the pages that it shows in the player's browser.
/// </summary>
internal sealed class Downloads
{
    private const string Files = "/files/Lumaren";
    private const string Tables = "tables/";

    /// <summary>Each game keeps its own of these: they need texts, and older games would not have those of new questions, tasks and languages.</summary>
    private static readonly string[] s_worded =
        [Tables + "HelpBook.json", Tables + "SeasonPass_dailyQuest.json", Tables + "Event_Happines_Task.json", Tables + "Language.json"];

    /// <summary>These hold dates, or name newer art. They are written for the present moment.</summary>
    private readonly Dictionary<string, Func<byte[], DateTime, byte[]>> _written;

    private readonly ContentStore _content;
    private readonly TimeProvider _time;
    private readonly ArtShelf _art;
    private readonly Lock _lock = new();
    private Dictionary<string, byte[]> _dated = [];
    private byte[]? _flags;
    private byte[]? _database;

    public Downloads(ContentStore content, TimeProvider time, ArtShelf art)
    {
        (_content, _time, _art) = (content, time, art);
        _written = new()
        {
            [Tables + "Holiday_Offer.json"] = Festivals.WriteComingDays,
            [Tables + "FashionHair.json"] = Wardrobe.WriteYears,
            [Tables + "FashionBody.json"] = Wardrobe.WriteYears,
            [Tables + "FashionShoer.json"] = Wardrobe.WriteYears,
            [Tables + "FashionAccessory.json"] = Wardrobe.WriteYears,
            [Tables + "FashionDownload.json"] = (table, _) => art.WriteOutfits(table),
            [Tables + "Hospital.json"] = (table, _) => art.WriteHospitals(table),
        };
    }

    /// <summary>The switches as they are sent.</summary>
    public byte[] Flags => Packed(ref _flags, MakeFlags);

    private DateTime Now => _time.GetUtcNow().UtcDateTime;

    private byte[] Database => Packed(ref _database, MakeDatabase);

    public void AddTo(WebApplication app)
    {
        Task.Run(ReadAll);
        app.MapGet("/here", static context => context.Response.WriteAsync("yes"));
        app.MapGet($"{Files}/DBDev/Android/Ver140/hospital.json", context => Send(context, "application/json", Flags));
        app.MapGet($"{Files}/DBDev/Android/Ver140/Database.zip", context => Send(context, "application/zip", Database));
        foreach (var page in _content.Files("pages/"))
        {
            app.MapGet("/" + page, context => Send(context, "text/html; charset=utf-8", Read(page)));
        }
        app.MapGet($"{Files}/DBLive/Android/ConfigGDPR.json", context => Send(context, "application/json", Read("tables/ConfigGDPR.json")));
        app.MapGet($"{Files}/DBLive/Android/Decor_Config.json", context => Send(context, "application/json", Festivals.Decorate(_content, Now, _art)));
    }

    /// <summary>Every new game asks for switches and tables at once. The others are there if the game is built anew beside the server.</summary>
    private void ReadAll()
    {
        _ = (Flags, Database);
        foreach (var path in _content.Files("pages/").Concat(_content.Files("texts/")))
        {
            _content.ReadOnce(path);
        }
    }

    private static Task Send(HttpContext context, string type, byte[] file)
    {
        context.Response.ContentType = type;
        context.Response.ContentLength = file.Length;
        return context.Response.Body.WriteAsync(file, 0, file.Length);
    }

    /// <summary>Made when it is first asked for, and anew when a table has other dates by now.</summary>
    private byte[] Packed(ref byte[]? file, Func<byte[]> make)
    {
        var now = Now;
        var there = _content.Files(Tables).ToHashSet();
        var dated = _written.Keys.Where(there.Contains).ToDictionary(static path => path, path => Write(path, now));
        lock (_lock)
        {
            if (dated.Any(table => !table.Value.AsSpan().SequenceEqual(_dated.GetValueOrDefault(table.Key))))
            {
                (_dated, _flags, _database) = (dated, null, null);
            }
            return file ??= make();
        }
    }

    /// <summary>A table with old dates is better than none: games need all of them together.</summary>
    private byte[] Write(string path, DateTime now)
    {
        var table = _content.ReadOnce(path)!;
        try
        {
            return _written[path](table, now);
        }
        catch (Exception damage)
        {
            Log.Error($"\"{path}\" goes out as it stands, without this year's dates or newer art", damage);
            return table;
        }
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

    private IEnumerable<string> Paths() => _content.Files(Tables).Except(s_worded).Order(StringComparer.Ordinal);

    private byte[] Read(string path) => _dated.GetValueOrDefault(path) ?? _content.ReadOnce(path) ?? throw new FileNotFoundException($"\"{path}\" is missing.");
}
