namespace Lumaren.Engine;

/// <summary>What a game is started with.</summary>
public sealed record WorldOptions
{
    /// <summary>The same seed and the same taps give the same game.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>Date and time of day; without it the clock starts at a fixed date and runs with the frames.</summary>
    public Func<DateTimeOffset>? Date { get; init; }

    /// <summary>Scenes and pictures are prepared on other threads. Tests do without, so that each run is the same.</summary>
    public bool Background { get; init; }

    /// <summary>Where small values are kept; by default only in memory.</summary>
    public PreferenceStore Preferences { get; init; } = new();

    /// <summary>The language and the region of the player's system, "de-CH"; empty if nobody knows.</summary>
    public string Locale { get; init; } = "";

    /// <summary>Seconds of the sound of this name; null for an unknown one, which stays silent.</summary>
    public Func<string, float?> SoundLength { get; init; } = SoundLibrary.Length;

    /// <summary>The player's folder.</summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), "lumaren");

    /// <summary>Failures reach the caller instead of the log. For tests.</summary>
    public bool Strict { get; init; }
}
