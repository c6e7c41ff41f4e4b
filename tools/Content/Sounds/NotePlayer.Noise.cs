/*
 * Adds the breath of a note to samples that may already hold its partials. AddNoise takes values
 * from White and sends them through two band-passes in a row, whose middle and loudness follow the
 * Course from step to step. With a mouth this is done once for each opening, otherwise once around
 * a multiple of the pitch.
 */
using NWaves.Filters.BiQuad;

namespace Lumaren.Content;

internal sealed partial class NotePlayer
{
    /// <summary>
    /// Moves one side of a wide instrument to another place in the noise; otherwise both sides
    /// would draw the same values.
    /// </summary>
    private const uint OtherSide = 7919;
    private const float MouthSharpness = 6;
    private const float MostGain = 10;

    private void AddNoise(Span<float> samples, Instrument.Noise noise, Course course, uint start)
    {
        // A loop of 2 s at 32000 gives 64000, so sample 64010 draws the same value as sample 10,
        // and an endless note can fade into its own beginning.
        var round = loop > 0 ? (uint)Math.Round(loop * rate) : uint.MaxValue;
        // Width is in octaves: 1 gives a sharpness of 1.41.
        var sharpness = course.Mouths.Length > 0 ? MouthSharpness : 1 / (2 * MathF.Sinh(MathF.Log(2) / 2 * noise.Width));
        var bands = course.Mouths.Length > 0 ? Mouth.Openings : 1;
        for (var band = 0; band < bands; band++)
        {
            // The 0.1 is never heard, as Change sets the real middle before the first sample.
            var (first, second) = (new BandPassFilter(0.1, sharpness), new BandPassFilter(0.1, sharpness));
            var before = 0f;
            for (var i = 0; i < course.Frequencies.Length; i++)
            {
                var (frequency, level) = course.Mouths.Length > 0 ? course.Mouths[i][band] : (course.Frequencies[i] * noise.At, 1);
                var middle = Math.Clamp(frequency / rate, 0.0005f, 0.45f);
                first.Change(middle, sharpness);
                second.Change(middle, sharpness);
                // Narrow bands let little through.
                var now = level * Math.Min(MostGain, MathF.Sqrt(sharpness / middle / 3)) * course.Levels[i + 1] * LevelAt(noise, Time(i + 1));
                for (var j = 0; j < Step; j++)
                {
                    var place = (uint)(i * Step + j);
                    samples[(int)place] += float.Lerp(before, now, (float)j / Step) * second.Process(first.Process(White((start + place) % round)));
                }
                // The next step starts at the loudness where this one ended, so that it does not
                // jump.
                before = now;
            }
        }
    }

    private static float LevelAt(Instrument.Noise noise, float time) =>
        noise.Level * (noise.Attack > 0 ? Rise(time / noise.Attack) : 1) * (noise.Ring > 0 ? MathF.Exp(-Fade * time / noise.Ring) : 1);

    /// <summary>Noise that is the same each time, and in each round of a loop.</summary>
    private static float White(uint place)
    {
        place = (place ^ 61 ^ place >> 16) * 9;
        place = (place ^ place >> 4) * 0x27d4eb2d;
        return (int)(place ^ place >> 15) / 2147483648f;
    }
}
