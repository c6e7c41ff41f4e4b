/*
 * Turns a score into 16-bit samples with the channels interleaved. Mixer plays the score, Gain
 * finds the factor that brings it to the level asked for, and Trimmed cuts the quiet end. Gain has
 * to go first, since Trimmed depends on its result. A sound that is silent, or that would peak too
 * high at its level, ends in an error at its place in the score.
 */
namespace Lumaren.Content;

/// <summary>Makes the file of a mixed sound: as loud as its score asks for, and no longer than it is heard.</summary>
internal static class Master
{
    private const float Peak = 0.9f;
    private const float Silence = 0.0003f;
    private const float FadeOut = 0.01f;

    public static SoundFile Play(Score score)
    {
        var (left, right) = Mixer.Play(score);
        float[][] channels = score.IsTune ? [left, right] : [[.. left.Zip(right, static (left, right) => (left + right) / 2)]];
        var gain = Gain(score, channels);
        // Dividing by gain judges silence as it will be in the file: at a gain of 2, samples under
        // 0.00015 count as silent. A loop keeps its whole length, or it would begin again too
        // early.
        var length = score.Loops ? left.Length : Trimmed(channels, Silence / gain);
        var samples = new short[length * channels.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var place = i / channels.Length;
            // The last 320 samples sink evenly to 1/320, so that the cut does not click.
            var end = score.Loops ? 1 : Math.Min(1, (length - place) / (FadeOut * Mixer.Rate));
            samples[i] = (short)MathF.Round(channels[i % channels.Length][place] * gain * end * short.MaxValue);
        }
        return new(Mixer.Rate, channels.Length, score.Loops, samples);
    }

    private static float Gain(Score score, float[][] channels)
    {
        var peak = channels.Max(static channel => channel.Select(MathF.Abs).DefaultIfEmpty().Max());
        // Silence would pass the check against Peak, as gain * 0 is 0.
        if (peak == 0)
        {
            throw score.Source.Error($"\"{score.Name}\" cannot be heard");
        }
        var gain = MathF.Pow(10, (score.Level - LoudnessOf(score, channels)) / 20);
        // The level that brings the peak to 0.9, rounded down: at level -10 with a peak of 1.8
        // that is -16.02, so -17.
        var most = MathF.Floor(score.Level + 20 * MathF.Log10(Peak / (gain * peak)));
        return gain * peak <= Peak ? gain : throw score.Source.Error($"\"{score.Name}\" is too short to be so loud: its \"level\" can be {most} at most");
    }

    /// <summary>One accent does not decide how loud a tune is that is heard for minutes.</summary>
    private static float LoudnessOf(Score score, float[][] channels) => score is { IsTune: true, Loops: true }
        ? Loudness.Of(channels, Mixer.Rate, (float)channels[0].Length / Mixer.Rate)
        : Loudness.Of(channels, Mixer.Rate);

    private static int Trimmed(float[][] channels, float silence)
    {
        var length = channels[0].Length;
        while (length > 1 && channels.All(channel => MathF.Abs(channel[length - 1]) < silence))
        {
            length--;
        }
        return length;
    }
}
