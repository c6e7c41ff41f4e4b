using System.Text.Json.Serialization;

namespace Lumaren.Game;

/// <summary>How far the player has come in one rush.</summary>
public sealed class ModelEventEmergencyRush
{
    [JsonPropertyName("id")]
    public int ID;

    /// <summary>The coins of all his runs.</summary>
    [JsonPropertyName("sctt")]
    public int ScoreTotal;

    [JsonPropertyName("je")]
    public int JoinEvent;

    /// <summary>1 once it is known that there is no prize to take.</summary>
    [JsonPropertyName("ftsi")]
    public int ClaimDone;

    /// <summary>The coins of his best run.</summary>
    [JsonPropertyName("bsco")]
    public int BestScore;

    /// <summary>1 once the prize for the best run is taken, or that for all runs.</summary>
    [JsonPropertyName("crb")]
    public int ClaimRewardBest;

    [JsonPropertyName("crt")]
    public int ClaimRewardTotal;

    /// <summary>His places on both boards, 0 without one.</summary>
    [JsonPropertyName("rbs")]
    public int RankBestScore;

    [JsonPropertyName("rbt")]
    public int RankScoreTotal;
}
