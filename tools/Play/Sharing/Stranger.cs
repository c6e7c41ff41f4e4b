using System.Text.Json.Nodes;
using Lumaren.Server.Protocols;

namespace Lumaren.Play.Sharing;

/// <summary>Somebody who knows all names and numbers, but no secret. He tries everything, also from a web page.</summary>
internal static class Stranger
{
    private static readonly string[] s_allowed = ["need_relogin", "need_create_new_device", "need_sign_in"];

    /// <summary>Tries every protocol.</summary>
    /// <returns>What he has learned, which should be nothing.</returns>
    public static IEnumerable<string> Try(Uri server, string device)
    {
        using var all = ProtocolList.Open(new(), new());
        using var client = new HttpClient();
        foreach (var protocol in all.All)
        {
            foreach (var isPage in (bool[])[false, true])
            {
                using var question = new HttpRequestMessage(HttpMethod.Post, new Uri(server, "/apix/" + protocol.Name));
                question.Content = new FormUrlEncodedContent(protocol.Form.ToDictionary(static field => field, field => Guess(field, device)));
                question.Headers.Add("Authorization", "Bearer " + new string('0', 64));
                if (isPage)
                {
                    question.Headers.Add("Origin", "null");
                }
                using var answer = client.Send(question);
                var text = answer.Content.ReadAsStringAsync().GetAwaiter().GetResult();
                var isSilent = isPage ? text.Length == 0 : protocol.Name == "country" || HasLearnedNothing(text);
                if (!isSilent)
                {
                    yield return $"A stranger got from \"{protocol.Name}\": {text}";
                }
            }
        }
    }

    private static bool HasLearnedNothing(string answer) =>
        JsonNode.Parse(answer) is { } reply && (string?)reply["status"] == "1" && reply["data"]!.AsObject().All(static each => s_allowed.Contains(each.Key));

    private static string Guess(string field, string device) => field switch
    {
        "device_id" => device,
        "user_id" or "login_type" => "1",
        "username" or "name" => "player",
        "data_sync" => """{ "world1_i": { "ch": "{}" } }""",
        _ => "{}",
    };
}
