/*
 * Turns chat lines into the JSON that games read, and names the messages that carry it. Both open
 * ways to write look up the people first and hand them to the private one, which builds the
 * object. A single line is written even if its player is gone; a list leaves such lines out.
 */
using System.Text.Json;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Teams;

/// <summary>How games read what happens in a team's chat.</summary>
internal static class ChatWire
{
    /// <summary>A request or a notice is new, or has changed.</summary>
    public const string Changed = "team_has_request_change_result";

    /// <summary>Requests are gone.</summary>
    public const string Removed = "team_has_request_remove_result";

    /// <summary>Somebody has said something.</summary>
    public const string Said = "team_chat_send_message_result";

    public static string Write(Line line, IPeople people) => Write(line, people.Find([line.Player]));

    /// <summary>Those whose players are still there.</summary>
    public static string Write(IReadOnlyCollection<Line> lines, IPeople people)
    {
        // One lookup serves the whole list, however many lines somebody has said.
        var known = people.Find([.. lines.Select(static line => line.Player).Distinct()]);
        // Each line is JSON already, so they are only joined; no lines give "[]", which still
        // parses as an array.
        return $"[{string.Join(',', lines.Where(line => known.ContainsKey(line.Player)).Select(line => Write(line, known)))}]";
    }

    public static string WriteIds(IEnumerable<int> ids) => JsonSerializer.Serialize(ids);

    /// <summary>
    /// A line that never ends, such as a text, gets "" instead of null.
    /// </summary>
    public static string Time(DateTimeOffset? time) => time?.Exact() ?? "";

    private static string Write(Line line, IReadOnlyDictionary<long, Person> known)
    {
        // Only a single line can come here without a known player; its name is then empty.
        var person = known.GetValueOrDefault(line.Player) ?? new(line.Player, "");
        // The helpers are serialized twice: 4 and 9 arrive as the string "[4,9]", not as an array.
        return JsonSerializer.Serialize(new
        {
            msg = line.Text,
            user_id = line.Player,
            fullname = person.Name,
            avatar_id = person.Avatar,
            avatar_url = person.AvatarUrl,
            avatar_frame = person.Frame,
            request_id = line.Id,
            request_type = (int)line.Kind,
            sticker_id = line.Sticker,
            sticker_cate = line.StickerKind,
            time_request = Time(line.Time),
            time_expired = Time(line.Ends),
            accepted_number = line.Helpers.Count,
            accepted_users = JsonSerializer.Serialize(line.Helpers),
        });
    }
}
