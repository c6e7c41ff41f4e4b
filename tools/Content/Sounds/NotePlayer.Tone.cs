/*
 * Builds the tone of a note from sines, with one call of AddPartial for each partial. It walks the
 * Course in steps of 32 samples, works out frequency and loudness for each, and has AddWave add
 * that piece to the samples. Phase and loudness are handed on from step to step, so that the
 * pieces join without a click.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Lumaren.Content;

internal sealed partial class NotePlayer
{
    /// <summary>Struck notes end when they are a thousandth of what they were.</summary>
    private const float Fade = 6.9f;
    private const float Inaudible = -10;
    /// <summary>What is played softly sounds darker.</summary>
    private const float Darkness = 0.25f;
    private static readonly Vector256<float> s_places = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);

    private void AddPartial(Span<float> samples, Instrument.Partial partial, Note note, Course course)
    {
        var ring = Ring(note);
        var above = Math.Max(1, partial.Ratio);
        // At a strength of 0.5 a partial of ratio 4 keeps 0.71 of its level, and one of ratio 1 or
        // less keeps all of it.
        var level = partial.Level * MathF.Pow(note.Strength, Darkness * MathF.Log2(above));
        var fading = ring > 0 ? -Fade / ring * MathF.Pow(above, note.Instrument.Dull) : 0;
        // With a ring of 1 s, ratio 4 and Dull 1, fading is -27.6, and at 32000 samples a second
        // the partial is given up after 362 steps.
        var steps = fading < 0 ? Math.Min(course.Frequencies.Length, (int)(Inaudible / fading * rate / Step)) : course.Frequencies.Length;
        var phase = 0.0;
        var before = 0f;
        for (var i = 0; i < steps; i++)
        {
            // Tuned again after the ratio: one like 2.76 would not give whole waves in a loop.
            var frequency = InTune(course.Frequencies[i] * partial.Ratio);
            var now = level * course.Levels[i + 1] * MathF.Exp(fading * Time(i + 1)) * Representable(frequency);
            if (course.Mouths.Length > 0)
            {
                now *= course.Mouths[i].Opening(frequency);
            }
            var turn = MathF.Tau * frequency / rate;
            AddWave(samples.Slice(i * Step, Step), (float)phase, turn, before, now);
            before = now;
            phase = (phase + turn * (double)Step) % Math.Tau;
        }
    }

    /// <summary>Fades what is too high for the sample rate.</summary>
    private float Representable(float frequency) => Math.Clamp((0.45f * rate - frequency) / (0.05f * rate), 0, 1);

    /// <summary>A sine whose loudness goes evenly from one value to another; eight samples are made at once.</summary>
    private static void AddWave(Span<float> samples, float phase, float turn, float from, float to)
    {
        var (sin, cos) = Vector256.SinCos(s_places * turn + Vector256.Create(phase));
        // Turning sine and cosine by the angle of eight samples saves working them out anew for
        // each vector. AddPartial gives a fresh phase every step, so rounding has little time to
        // add up.
        var (turnSin, turnCos) = MathF.SinCos(turn * Vector256<float>.Count);
        var growth = (to - from) / Step;
        var level = s_places * growth + Vector256.Create(from);
        // Needs a length that is a multiple of 8, as Step is; Cast leaves out a remainder.
        foreach (ref var part in MemoryMarshal.Cast<float, Vector256<float>>(samples))
        {
            part += sin * level;
            level += Vector256.Create(growth * Vector256<float>.Count);
            (sin, cos) = (sin * turnCos + cos * turnSin, cos * turnCos - sin * turnSin);
        }
    }
}
