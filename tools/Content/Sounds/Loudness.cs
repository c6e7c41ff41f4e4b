using NWaves.Filters.BiQuad;

namespace Lumaren.Content;

/// <summary>How loud people find a sound: lows count less and highs more, and it is the loudest fifth of a second that counts.</summary>
internal static class Loudness
{
    private const float Attention = 0.2f;

    /// <summary>Decibels below the loudest that a file can hold.</summary>
    /// <param name="channels">One or two rows of samples.</param>
    /// <param name="rate">Samples a second.</param>
    /// <param name="seconds">How long a sound must last to be as loud as it can be.</param>
    public static float Of(IReadOnlyList<float[]> channels, int rate, float seconds = Attention)
    {
        var energy = new double[channels[0].Length + 1];
        foreach (var channel in channels)
        {
            var lows = new HighPassFilter(60.0 / rate, 0.5);
            var highs = new HighShelfFilter(1500.0 / rate, 0.7, 4);
            for (var i = 0; i < channel.Length; i++)
            {
                var heard = highs.Process(lows.Process(channel[i]));
                energy[i + 1] += heard * heard / channels.Count;
            }
        }
        for (var i = 1; i < energy.Length; i++)
        {
            energy[i] += energy[i - 1];
        }
        var window = (int)(seconds * rate);
        var loudest = Enumerable.Range(1, energy.Length - 1).Max(end => energy[end] - energy[Math.Max(0, end - window)]);
        return (float)(10 * Math.Log10(loudest / window + 1e-12));
    }
}
