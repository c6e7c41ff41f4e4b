using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lumaren.Server.Events;

/// <summary>What a device says of its new points. What counts is its sum, which comes beside it.</summary>
internal sealed record ScoreForm
{
    [JsonPropertyName("event_id")]
    public int EventId { get; init; }

    public static ScoreForm? Read(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<ScoreForm>(text);
        }
        catch (JsonException)
        {
            // Nobody knows what that was.
            return null;
        }
    }
}
