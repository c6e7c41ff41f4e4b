using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Lumaren.Engine;

/// <summary>
/// JSON mapped onto public fields and properties by name: missing keys keep their defaults, extra keys are ignored. A text
/// that does not fit is a <see cref="JsonException"/>.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>Nobody knows which of two values with one name was meant.</summary>
    private static readonly JsonDocumentOptions s_shapeless = new()
    {
        AllowTrailingCommas = true,
        CommentHandling = JsonCommentHandling.Skip,
        AllowDuplicateProperties = false,
    };

    private static readonly JsonSerializerOptions s_whole = new(s_options) { RespectNullableAnnotations = true };

    public static T Read<T>(string text) => Read<T>(text, s_options);

    /// <summary>Reads a text in which nothing may be "null" that the code takes for granted.</summary>
    public static T ReadWhole<T>(string text) => Read<T>(text, s_whole);

    /// <summary>Lets somebody take what he needs from a text of any shape. What he misses there, or cannot use, does not fit.</summary>
    public static T Parse<T>(string? text, Func<JsonNode, T> take)
    {
        try
        {
            return take(JsonNode.Parse(text ?? "", documentOptions: s_shapeless) ?? throw new JsonException("The text holds nothing."));
        }
        catch (Exception strange) when (strange is InvalidOperationException or ArgumentException or FormatException or OverflowException or NullReferenceException)
        {
            throw new JsonException(strange.Message, strange);
        }
    }

    public static void Parse(string? text, Action<JsonNode> take) => Parse(text, all =>
    {
        take(all);
        return true;
    });

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, s_options);

    private static T Read<T>(string text, JsonSerializerOptions options) =>
        JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("The text holds nothing.");
}
