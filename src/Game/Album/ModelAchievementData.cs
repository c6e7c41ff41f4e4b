using System.Text.Json.Serialization;

namespace Lumaren.Game;

/// <summary>How far the player has come with one achievement.</summary>
public sealed class ModelAchievementData
{
    [JsonPropertyName("id")]
    public int ID;

    [JsonPropertyName("sc")]
    public int Score;

    /// <summary>Levels of the achievement that have been claimed.</summary>
    [JsonPropertyName("lv")]
    public int Level;

    /// <summary>The level that was last announced.</summary>
    [JsonPropertyName("re")]
    public int RecommentState;
}
