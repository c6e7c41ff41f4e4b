/*
 * Turns JSON from authors into its compact form and tells syntax errors by line and column.
 * Compact goes through the tokens once to refuse double keys, then parses the text again and
 * writes it out; a JsonException from either pass goes through Error.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lumaren.Content;

/// <summary>JSON as authors write it, with comments and trailing commas, and as the game gets it, without.</summary>
public static class JsonFile
{
    private const JsonCommentHandling Comments = JsonCommentHandling.Skip;
    private static readonly JsonDocumentOptions s_parsing = new() { AllowTrailingCommas = true, CommentHandling = Comments };
    /// <summary>
    /// Has to allow the same as s_parsing, or one pass would refuse what the other takes.
    /// </summary>
    internal static readonly JsonReaderOptions Reading = new() { AllowTrailingCommas = true, CommentHandling = Comments };
    /// <summary>
    /// Letters such as "é" are written as they are, not as escapes.
    /// </summary>
    private static readonly JsonWriterOptions s_writing = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The same values in the same order, in the shortest form. A key that is there twice is an error.</summary>
    public static byte[] Compact(SourceFile file)
    {
        try
        {
            // Comes first because JsonDocument accepts double keys and would write both out.
            FindDoubleKeys(file);
            using var json = JsonDocument.Parse(file.Text, s_parsing);
            using var result = new MemoryStream();
            using (var writer = new Utf8JsonWriter(result, s_writing))
            {
                json.WriteTo(writer);
            }
            return result.ToArray();
        }
        catch (JsonException broken)
        {
            throw Error(file, broken);
        }
    }

    /// <summary>Tells where a JSON file is broken.</summary>
    public static ContentException Error(SourceFile file, JsonException broken)
    {
        // The exception's own text ends with its position, which is cut off here because the error
        // begins with it.
        var end = broken.Message.IndexOf(" LineNumber:", StringComparison.Ordinal);
        var message = end < 0 ? broken.Message : broken.Message[..end];
        // JsonException counts from 0, but ContentException from 1.
        return file.Error(message, (int)(broken.LineNumber ?? 0) + 1, (int)(broken.BytePositionInLine ?? 0) + 1);
    }

    private static void FindDoubleKeys(SourceFile file)
    {
        // Made from Text rather than Bytes, as Text has lost the byte order mark, which the reader
        // would refuse.
        var text = Encoding.UTF8.GetBytes(file.Text);
        var reader = new Utf8JsonReader(text, Reading);
        // One set for each object that is still open, so {"a":{"a":1}} passes and {"a":1,"a":2}
        // does not.
        var keys = new Stack<HashSet<string>>();
        while (reader.Read())
        {
            switch (reader.TokenType)
            {
                case JsonTokenType.StartObject:
                    keys.Push([]);
                    break;
                case JsonTokenType.EndObject:
                    keys.Pop();
                    break;
                case JsonTokenType.PropertyName when !keys.Peek().Add(reader.GetString()!):
                    // The reader counts bytes and ErrorAt characters: an "é" before the key is two
                    // bytes but one character.
                    var before = Encoding.UTF8.GetCharCount(text, 0, (int)reader.TokenStartIndex);
                    throw file.ErrorAt(before, $"\"{reader.GetString()}\" is there twice");
            }
        }
    }
}
