/*
 * Measures what the leaderboard of a rush costs beyond a question that is answered with an empty
 * board, and compares that with SQLite reading the same number of rows. Measure first lets ten
 * players sign in, join and score through Line, then copies the resulting board into a table in
 * memory. After that it times the three kinds of work in turn, and the figures rest on the
 * medians. Post carries the requests and throws on a refusal, Ask adds parsing for the answers
 * that are needed, and Run executes the plain SQL.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using Lumaren.Play.Lives;
using Microsoft.Data.Sqlite;
using Line = Lumaren.Play.Lives.Line;

namespace Lumaren.Benchmarks;

/// <summary>What a full board costs the server on the third day of a rush, next to a bare read of as many rows.</summary>
internal sealed class PlacesSpeed : IBenchmark
{
    private const int Rounds = 300;
    private const int People = 10;
    private const double MostTimes = 3;

    /// <summary>
    /// The village gets this fixed moment rather than the computer's clock, so the day on which the
    /// benchmark runs does not change what it asks for.
    /// </summary>
    private static readonly DateTimeOffset s_thirdDay = new(2030, 3, 10, 18, 0, 0, TimeSpan.Zero);

    public string Name => "places";

    public IEnumerable<Figure> Measure()
    {
        using var village = new Village(s_thirdDay);
        var line = new Line(village);
        var rush = "";
        for (var player = 1; player <= People; player++)
        {
            // Signing in comes before the player's other requests. The doubled braces stand for
            // plain ones, so client_info is sent as {}.
            Post(line, player, "user_login_by_device_id", $"username=device{player}&user_id=0&client_info={{}}&device_id=device{player}");
            // Each player asks anew, and the id that the last one got is used for the board below.
            rush = Ask(line, player, "event_emergency_get_current", "")["data"]![0]!["id"]!.ToString();
            Ask(line, player, "user_join_event_emergency", "event_id=" + rush);
            // With two dollar signs only doubled braces are filled in. Player 3 sends a score of 3
            // and a sum of 300, so the players differ on the board.
            Ask(line, player, "event_emergency_add_multi", $$"""list_score={"event_id":{{rush}},"score":{{player}}}&sum={{100 * player}}&best=100""");
        }
        var rows = Ask(line, 1, "event_emergency_get_leaderboard", "event_id=" + rush)["data"]!.AsArray();
        // A database in memory lives only as long as its connection, so this one stays open
        // through all rounds.
        using var bare = new SqliteConnection("Data Source=:memory:");
        bare.Open();
        Run(bare, "CREATE TABLE board (rank INTEGER PRIMARY KEY, player INTEGER, score INTEGER, name TEXT, avatar INTEGER, frame INTEGER)");
        foreach (var row in rows)
        {
            // The numbers go into the statement as the answer gives them. A missing one would
            // leave a gap that SQLite rejects, and a repeated rank would break the primary key.
            Run(bare, $"INSERT INTO board VALUES ({row!["rank"]}, {row["user_id"]}, {row["score"]}, 'Somebody', {row["avatar_id"]}, {row["avatar_frame"]})");
        }

        var (boards, questions, reads) = (new List<double>(), new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            // In turns, so that whatever else the machine does meets all of them.
            boards.Add(Time(() => Post(line, 1, "event_emergency_get_leaderboard", "event_id=" + rush)));
            // The same protocol without a real rush shows what the request itself costs. It is
            // subtracted below.
            questions.Add(Time(() => Post(line, 1, "event_emergency_get_leaderboard", "event_id=0")));
            reads.Add(Time(() => Run(bare, "SELECT * FROM board ORDER BY score DESC")));
        }
        // If a board takes 0.5 ms, an empty answer 0.2 ms and a bare read 0.1 ms, the board itself
        // takes 0.3 ms, or 3 times the read.
        var board = boards.Median() - questions.Median();
        yield return new("Rows on the board of a rush", rows.Count);
        yield return new("A bare read of them, milliseconds", reads.Median());
        yield return new("The board beyond an empty answer, milliseconds", board);
        yield return new("So many times as long", board / reads.Median(), MostTimes);
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Run(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        using var reader = command.ExecuteReader();
        // Fetching the values makes the bare read hand over its columns instead of merely stepping
        // over rows. CREATE and INSERT have no columns and give no rows, so for them the loop does
        // nothing.
        var values = new object[Math.Max(1, reader.FieldCount)];
        while (reader.Read())
        {
            reader.GetValues(values);
        }
    }

    /// <summary>
    /// The timed requests call Post directly, which keeps this parsing out of the measurement.
    /// </summary>
    private static JsonNode Ask(Line line, int player, string protocol, string form) => JsonNode.Parse(Post(line, player, protocol, form))!;

    /// <summary>Each player has a device of his own.</summary>
    private static string Post(Line line, int player, string protocol, string form)
    {
        // Player 1 sends 64 times "b" and player 10 sends "k". Beyond player 25 the characters
        // would no longer be letters.
        var headers = new Dictionary<string, string> { ["Authorization"] = "Bearer " + new string((char)('a' + player), 64) };
        var answer = line.Post("/apix/" + protocol, form, headers, CancellationToken.None).Result;
        // A refusal ends the benchmark, since otherwise a quick error would count as a quick
        // answer.
        return answer.Code == 200 ? answer.Text : throw new InvalidOperationException($"\"{protocol}\" was refused: {answer.Text}{answer.Error}");
    }
}
