/*
 * Measures how long a server of its own takes to store a small push into a large save. Measure
 * starts the server in a temporary folder, signs one device in and pushes the whole save once.
 * Each round then times a push of ten keys, a question that pushes nothing, and an insert into a
 * separate SQLite file. The medians of the latter two add up to the least that a push could cost,
 * and the limit applies to the ratio. Push wraps and numbers the changes, and Ask sends them and
 * throws on a refusal.
 */
using System.Diagnostics;
using Lumaren.Server;
using Microsoft.Data.Sqlite;

namespace Lumaren.Benchmarks;

/// <summary>
/// How long the server takes to keep ten changes of a full-grown save, next to a bare question and a bare durable write of the
/// same size.
/// </summary>
internal sealed class PushSpeed : IBenchmark
{
    private const int Rounds = 200;
    private const int Categories = 40;
    private const int Keys = 60;
    private const double MostTimes = 2;

    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    /// <summary>
    /// Set at the start of Measure, before the first Ask.
    /// </summary>
    private WebServer _server = null!;
    /// <summary>
    /// Goes along with each request in a header. Push raises it first, so the sign-in sends 0, the
    /// full save 1, and a question repeats the number of the push before it.
    /// </summary>
    private int _push;

    public string Name => "push";

    public IEnumerable<Figure> Measure()
    {
        var server = GameServer.Start(new() { Folder = _folder }).GetAwaiter().GetResult();
        _server = new(Task.FromResult(server.Address));
        Ask("user_login_by_device_id", "username=device&user_id=0&client_info={}&device_id=device");
        // The full save has 40 categories of 60 keys, 2400 in all. The value of "ch" is JSON kept
        // as text inside JSON, hence the escaped quotes.
        Push(string.Join(',', Enumerable.Range(0, Categories).Select(static category =>
            $$"""  "store{{category}}_i": { "ch": "{ {{string.Join(',', Enumerable.Range(0, Keys).Select(static key => $"\\\"key{key}\\\":{key}"))}} }" } """)));
        // The file lies in the server's folder, so both write to the same disk. Without pooling,
        // disposing of the connection really closes the file.
        using var bare = new SqliteConnection($"Data Source={Path.Combine(_folder, "bare.db")};Pooling=False");
        bare.Open();
        // With FULL, SQLite syncs the log to the disk at each commit, and each insert below is a
        // commit of its own.
        Execute(bare, "PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; CREATE TABLE bare (text TEXT)");

        var (pushes, questions, writes) = (new List<double>(), new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            // Round 41 sets key0 to key9 of store1 to 41, after round 1 had set them to 1. Here
            // the whole category is text that holds an object.
            var changes = $"\"store{round % Categories}_i\": \"{{\\\"ch\\\":{{{string.Join(',', Enumerable.Range(0, 10).Select(key => $"\\\"key{key}\\\":{round}"))}}}}}\"";
            // In turns, so that whatever else the machine does meets all of them.
            pushes.Add(Time(() => Push(changes)));
            questions.Add(Time(() => Ask("country", "")));
            // The changes contain no apostrophe, so they can stand between two of them.
            writes.Add(Time(() => Execute(bare, $"INSERT INTO bare VALUES ('{changes}')")));
        }
        // If a question takes 0.3 ms and a write 0.7 ms, the least is 1 ms, and a push of 1.8 ms
        // stays below the limit.
        var least = questions.Median() + writes.Median();
        yield return new("A bare question and a bare durable write, milliseconds", least);
        yield return new("Ten changes of a full-grown save, milliseconds", pushes.Median());
        yield return new("So many times as long", pushes.Median() / least, MostTimes);
        // The server and the connection end before the folder is deleted, because open files can
        // prevent that. This part runs once the caller asks for more after the last figure.
        server.DisposeAsync().AsTask().Wait();
        bare.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Execute(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    private void Push(string categories)
    {
        _push++;
        // Quotes and braces are escaped so that the JSON passes through the form as one value.
        Ask("user_sync_data", "data_sync=" + Uri.EscapeDataString($"{{{categories}}}"));
    }

    private void Ask(string protocol, string form)
    {
        var headers = new Dictionary<string, string>
        {
            ["Authorization"] = "Bearer " + new string('a', 64),
            ["Save-Pushes"] = $"run 1 {_push}",
        };
        var answer = _server.Post("/apix/" + protocol, form, headers, CancellationToken.None).GetAwaiter().GetResult();
        // A refusal can also come with code 200 and a status of "1" in its text, so both are
        // checked.
        if (answer.Code != 200 || answer.Text.Contains("\"status\":\"1\"", StringComparison.Ordinal))
        {
            throw new InvalidOperationException($"\"{protocol}\" was refused: {answer.Text}{answer.Error}");
        }
    }
}
