namespace Lumaren.Content;

/// <summary>The sounds of a mouth, each by the three frequencies that it lets through best.</summary>
internal static class Mouth
{
    public const string Known = "aeioumh";

    private static readonly float[][] s_frequencies =
    [
        [760, 1180, 2600], [480, 1750, 2500], [310, 2100, 2900], [460, 840, 2500], [330, 720, 2300], [240, 950, 2100], [620, 1250, 2400],
    ];
    private static readonly float[][] s_levels =
    [
        [1, 0.5f, 0.12f], [1, 0.35f, 0.15f], [1, 0.2f, 0.12f], [1, 0.45f, 0.05f], [1, 0.25f, 0.03f], [1, 0.04f, 0.01f], [0.7f, 0.5f, 0.15f],
    ];

    public static bool Knows(char sound) => Known.Contains(sound);

    /// <summary>The frequencies and their levels on the way through these sounds.</summary>
    /// <param name="way">From 0 to 1.</param>
    public static (float Frequency, float Level)[] At(string sounds, float way, float throat)
    {
        var place = Math.Clamp(way, 0, 1) * (sounds.Length - 1);
        var first = (int)place;
        var from = Known.IndexOf(sounds[first]);
        var to = Known.IndexOf(sounds[Math.Min(first + 1, sounds.Length - 1)]);
        var part = place - first;
        part = part * part * (3 - 2 * part);
        return [.. Enumerable.Range(0, 3).Select(i => (
            throat * float.Lerp(s_frequencies[from][i], s_frequencies[to][i], part),
            float.Lerp(s_levels[from][i], s_levels[to][i], part)))];
    }

    /// <summary>How well this frequency comes through.</summary>
    public static float Opening(ReadOnlySpan<(float Frequency, float Level)> mouth, float frequency)
    {
        var sum = 0.01f;
        foreach (var (middle, level) in mouth)
        {
            var away = (frequency - middle) / (40 + middle * 0.09f);
            sum += level / (1 + away * away);
        }
        return sum;
    }
}
