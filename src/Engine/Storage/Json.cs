using System.Text.Encodings.Web;
using System.Text.Json;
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

    private static readonly JsonSerializerOptions s_whole = new(s_options) { RespectNullableAnnotations = true };

    public static T Read<T>(string text) => Read<T>(text, s_options);

    /// <summary>Reads a text in which nothing may be "null" that the code takes for granted.</summary>
    public static T ReadWhole<T>(string text) => Read<T>(text, s_whole);

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, s_options);

    private static T Read<T>(string text, JsonSerializerOptions options) =>
        JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("The text holds nothing.");
}
