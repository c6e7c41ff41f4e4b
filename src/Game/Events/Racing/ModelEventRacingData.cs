using System.Text.Json.Serialization;

namespace Lumaren.Game;

/// <summary>How far the player has come in one race.</summary>
public sealed class ModelEventRacingData
{
    [JsonPropertyName("id")]
    public int ID;

    /// <summary>All his points.</summary>
    [JsonPropertyName("sc")]
    public int Score;

    /// <summary>Milestones that have paid.</summary>
    [JsonPropertyName("cs")]
    public int ClaimState;

    [JsonPropertyName("je")]
    public int JoinEvent;

    /// <summary>1 once the race has introduced itself.</summary>
    [JsonPropertyName("ftsi")]
    public int FirstTimeShowIntro;

    /// <summary>1 once the prize for the place is taken.</summary>
    [JsonPropertyName("cbrt")]
    public int ClaimBoxRankTop;

    /// <summary>Points that the way to the milestones has shown already.</summary>
    [JsonPropertyName("scold")]
    public int ScoreOld;

    /// <summary>1 once there was a board.</summary>
    [JsonPropertyName("jelb")]
    public int JoinEventLeaderBoard;
}
