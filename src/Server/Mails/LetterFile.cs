using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Mails;

/// <summary>
/// A letter that whoever runs the server has written:
/// <code>
/// { "sent_by": "The clinic", "title": "Sorry!", "content": "We were closed last night.", "gift": [{ "type": 2, "quantity": 5 }], "days": 14 }
/// </code>
/// </summary>
internal static class LetterFile
{
    private const int Notice = 0;
    private const int Gift = 1;
    private const int Setting = 3;
    private const int UsualDays = 30;

    private static readonly string[] s_fields = ["type", "sent_by", "title", "content", "gift", "days"];

    /// <summary>Says so when an older editor has written letters in its own way, instead of guessing them.</summary>
    private static readonly UTF8Encoding s_utf8 = new(false, throwOnInvalidBytes: true);

    /// <summary>Those of the server itself are far smaller, those from teams larger.</summary>
    private const int FirstId = 1_000_000;
    private const int LastId = 999_999_999;

    /// <exception cref="FormatException">No player could read it, or take what it brings.</exception>
    public static Mail Read(string path, DateTimeOffset now)
    {
        try
        {
            return Json.Parse(File.ReadAllText(path, s_utf8), file => Read(file, now));
        }
        catch (Exception wrong) when (wrong is JsonException or ArgumentException or IOException or UnauthorizedAccessException)
        {
            throw new FormatException($"{path} is no letter: {wrong.Message}");
        }
    }

    private static Mail Read(JsonNode file, DateTimeOffset now)
    {
        if (file.AsObject().FirstOrDefault(static field => !s_fields.Contains(field.Key)).Key is { } unknown)
        {
            throw new FormatException($"A letter has no \"{unknown}\", only {string.Join(", ", s_fields)}.");
        }
        var days = (int?)file["days"] ?? UsualDays;
        if (days < 1)
        {
            throw new FormatException("The \"days\" must be 1 or more.");
        }
        var gift = file["gift"];
        var letter = new Letter((int?)file["type"] ?? (gift is null ? Notice : Gift), Text("sent_by"), Text("title"), Text("content"), gift?.ToJsonString());
        Check(letter.Kind, gift);
        return new(RandomNumberGenerator.GetInt32(FirstId, LastId), letter, now, now.AddDays(days));

        string Text(string field) => (string?)file[field] is { Length: > 0 } text ? text : throw new FormatException($"The letter needs a \"{field}\".");
    }

    private static void Check(int kind, JsonNode? gift)
    {
        var rewards = kind == Setting ? gift?["reward"] : gift;
        if (kind is < Notice or > Setting)
        {
            throw new FormatException("The \"type\" is 0 for a notice, 1 for a gift, 2 for something important, 3 to set what the player has.");
        }
        // Without a reward there is no button to take it.
        if (kind is Gift or Setting && rewards is not JsonArray { Count: > 0 } || rewards is not null && !rewards.AsArray().All(IsReward))
        {
            throw new FormatException("""The gift is a list like [{ "type": 2, "quantity": 5 }], for type 3 { "reward": [...], "map": [{ "level": 12 }] }.""");
        }
    }

    private static bool IsReward(JsonNode? reward) => (int?)reward?["type"] is not null && (int?)reward["quantity"] > 0;
}
