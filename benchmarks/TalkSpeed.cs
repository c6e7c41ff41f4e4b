/*
 * Starts a game server in a temporary folder, signs 50 members in and gathers them in one team,
 * then connects them by web socket. In each of 1000 rounds one member's chat line, a relay of a
 * packet of like length and a committed SQLite insert are timed in turn. The medians become the
 * figures, and their ratio has a limit. Measure is an iterator: nothing starts before its figures
 * are asked for, and the server and the folder go only once the caller asks beyond the last one.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Lumaren.Server;
using Microsoft.Data.Sqlite;

namespace Lumaren.Benchmarks;

/// <summary>
/// How long it takes until a full team has heard a line of its chat, next to a bare relay to as many and a bare durable write.
/// </summary>
internal sealed class TalkSpeed : IBenchmark
{
    private const int Members = 50;

    /// <summary>Nobody speaks so often that the server would take him for a flood.</summary>
    private const int Rounds = 1000;
    private const double MostTimes = 2;
    private const string Sign = "Who has a life for me?";

    /// <summary>
    /// Holds the server's files and the bare database alike, so both write to the same disk.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private readonly string[] _secrets = [.. Enumerable.Range(0, Members).Select(static member => member.ToString("x64", CultureInfo.InvariantCulture))];

    public string Name => "talk";

    public IEnumerable<Figure> Measure()
    {
        var server = GameServer.Start(new() { Folder = _folder }).GetAwaiter().GetResult();
        GatherTeam(new(Task.FromResult(server.Address)));
        using var team = new Audience(new UriBuilder(server.Address) { Scheme = "ws", Path = "/socket.io/", Query = "EIO=4&transport=websocket" }.Uri, _secrets, Sign);
        for (var member = 0; member < Members; member++)
        {
            team.Say(member, Event("user_connect_socket", new { }));
        }
        using var relay = new BareRelay();
        using var crowd = new Audience(relay.Address, _secrets, Sign);
        using var bare = new SqliteConnection($"Data Source={Path.Combine(_folder, "bare.db")};Pooling=False");
        bare.Open();
        // With a full sync each commit reaches the disk before it returns, and an insert outside a
        // transaction is a commit of its own.
        Execute(bare, "PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; CREATE TABLE bare (text TEXT)");

        // As long as what the server tells of a line.
        var packet = Event(Sign, new { text = new string('-', 400) });
        var (lines, relays, writes) = (new List<double>(), new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            var speaker = round % Members;
            // In turns, so that whatever else the machine does meets all of them.
            lines.Add(team.Tell(speaker, Event("team_chat_send_message", new { msg = Sign })));
            relays.Add(crowd.Tell(speaker, packet));
            var start = Stopwatch.GetTimestamp();
            Execute(bare, $"INSERT INTO bare VALUES ('{Sign}')");
            writes.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        // The yardstick is one relay plus one write: with medians of 1 and 3 ms, a line of 6 ms
        // counts as 6 / 4 = 1.5 times as long.
        var least = relays.Median() + writes.Median();
        yield return new($"A bare relay to {Members} and a bare durable write, milliseconds", least);
        yield return new($"A line to a team of {Members}, milliseconds", lines.Median());
        yield return new("So many times as long", lines.Median() / least, MostTimes);
        server.DisposeAsync().AsTask().Wait();
        // The using would close the database only after the folder is deleted. Without pooling,
        // this closes its file at once.
        bare.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The content is serialized twice, as it travels as a string within the array: an empty one
    /// gives 42["user_connect_socket","{}"].
    /// </summary>
    private static string Event(string name, object what) => "42" + JsonSerializer.Serialize((string[])[name, JsonSerializer.Serialize(what)]);

    private static void Execute(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// Member 0 must come first, as the others join the team that he creates; in a fresh folder
    /// that is expected to be number 1.
    /// </summary>
    private void GatherTeam(WebServer server)
    {
        for (var member = 0; member < Members; member++)
        {
            var secret = _secrets[member];
            Ask("user_login_by_device_id", $"username=device&user_id=0&client_info={{}}&device_id=device{member}");
            Ask(member == 0 ? "team_create" : "team_join", member == 0 ? "team_name=Owls" : "team_id=1");

            void Ask(string protocol, string form)
            {
                var answer = server.Post("/apix/" + protocol, form, new Dictionary<string, string> { ["Authorization"] = "Bearer " + secret }, CancellationToken.None).GetAwaiter().GetResult();
                if (!answer.Text.Contains("\"status\":\"0\"", StringComparison.Ordinal))
                {
                    throw new InvalidOperationException($"\"{protocol}\" was refused: {answer.Text}{answer.Error}");
                }
            }
        }
    }
}
