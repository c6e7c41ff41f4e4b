using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using NWaves.Filters.BiQuad;

namespace Lumaren.Content;

/// <summary>Makes the samples of single notes.</summary>
/// <param name="rate">Samples a second.</param>
/// <param name="loop">Seconds until the sound begins again; 0 if it does not.</param>
internal sealed class NotePlayer(int rate, double loop)
{
    /// <summary>Samples between two looks at pitch and loudness.</summary>
    private const int Step = 32;
    private const float MiddleC = 261.6256f;
    /// <summary>Struck notes end when they are a thousandth of what they were.</summary>
    private const float Fade = 6.9f;
    private const float Inaudible = -10;
    private const float Evenness = 0.8f;
    private const float VibratoBegins = 0.25f;
    private static readonly Vector256<float> s_places = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);

    /// <param name="note">Its times are in seconds.</param>
    /// <param name="cents">How far it is out of tune.</param>
    public float[] Play(Note note, float cents)
    {
        var instrument = note.Instrument;
        var ring = instrument.Ring * MathF.Sqrt(MiddleC / Frequency(note.Pitches[0]));
        var release = loop > 0 && note.Length >= loop - 0.001 ? instrument.Attack : instrument.Release;
        var seconds = ring == 0 ? note.Length + release : release == 0 ? ring : Math.Min(ring, note.Length + release);
        var samples = new float[((int)(seconds * rate) / Step + 1) * Step];
        var envelope = Envelope(note, samples.Length / Step, seconds, release);
        var pitches = new float[samples.Length / Step];
        for (var i = 0; i < pitches.Length; i++)
        {
            pitches[i] = InTune(PitchAt(note, i * Step / (float)rate) * MathF.Pow(2, cents / 1200));
        }
        var mouths = instrument.Vowels.Length > 0 ? pitches.Select((pitch, i) => MouthAt(note, i, pitch)).ToArray() : [];
        foreach (var partial in instrument.Tone)
        {
            AddPartial(samples, partial, note, ring, envelope, pitches, mouths);
        }
        if (instrument.Breath is { } breath)
        {
            AddNoise(samples, breath, note, envelope, pitches, mouths, cents);
        }
        return samples;
    }

    private static float Frequency(float pitch) => MiddleC * MathF.Pow(2, (pitch - 60) / 12);

    /// <summary>In a loop every tone makes whole waves, so that its end fits to its beginning.</summary>
    private float InTune(float frequency) => loop == 0 ? frequency : (float)(Math.Max(1, Math.Round(frequency * loop)) / loop);

    private float PitchAt(Note note, float time)
    {
        var way = Math.Clamp(time / (float)note.Length, 0, 1) * (note.Pitches.Count - 1);
        var first = (int)way;
        var part = way - first;
        var pitch = float.Lerp(note.Pitches[first], note.Pitches[Math.Min(first + 1, note.Pitches.Count - 1)], part * part * (3 - 2 * part));
        var (drop, fall) = note.Instrument.Drop;
        var (speed, depth) = note.Instrument.Vibrato;
        pitch += fall > 0 ? drop * MathF.Exp(-3 * time / fall) : 0;
        pitch += depth * MathF.Sin(MathF.Tau * InTune(speed) * time) * (loop > 0 ? 1 : Math.Min(1, time / VibratoBegins));
        return Frequency(pitch);
    }

    /// <summary>Attack, trembling and release, which tone and noise share.</summary>
    private float[] Envelope(Note note, int steps, double seconds, float release)
    {
        var envelope = new float[steps + 1];
        var (speed, depth) = note.Instrument.Tremble;
        var strength = MathF.Pow(note.Strength, 1.5f);
        for (var i = 0; i < steps; i++)
        {
            var time = (float)i * Step / rate;
            var trembling = 1 - depth * (0.5f - 0.5f * MathF.Cos(MathF.Tau * InTune(speed) * time));
            var end = Rise((float)(seconds - time) / Math.Max(release, 0.01f));
            envelope[i] = strength * Rise(time / note.Instrument.Attack) * (depth > 0 ? trembling : 1) * end;
        }
        return envelope;
    }

    /// <summary>Rises softly from 0 to 1; one rising and one falling make always 1.</summary>
    private static float Rise(float way) => 0.5f - 0.5f * MathF.Cos(MathF.PI * Math.Clamp(way, 0, 1));

    private void AddPartial(Span<float> samples, Instrument.Partial partial, Note note, float ring, float[] envelope, float[] pitches, (float, float)[][] mouths)
    {
        var instrument = note.Instrument;
        // What is played softly sounds darker.
        var level = partial.Level * MathF.Pow(note.Strength, 0.35f * MathF.Log2(Math.Max(1, partial.Ratio)));
        var fading = ring > 0 ? -Fade / ring * MathF.Pow(Math.Max(1, partial.Ratio), instrument.Dull) : 0;
        var phase = 0.0;
        var before = 0f;
        var steps = fading < 0 ? Math.Min(pitches.Length, (int)(Inaudible / fading * rate / Step)) : pitches.Length;
        for (var i = 0; i < steps; i++)
        {
            var frequency = InTune(pitches[i] * partial.Ratio);
            var turn = MathF.Tau * frequency / rate;
            var now = level * envelope[i + 1] * MathF.Exp(fading * (i + 1) * Step / rate);
            now *= Math.Clamp((0.45f * rate - frequency) / (0.05f * rate), 0, 1);
            if (mouths.Length > 0)
            {
                now *= Mouth.Opening(mouths[i], frequency);
            }
            if (now > 0 || before > 0)
            {
                AddWave(samples.Slice(i * Step, Step), (float)phase, turn, before, now);
            }
            before = now;
            phase = (phase + turn * (double)Step) % Math.Tau;
        }
    }

    private static void AddWave(Span<float> samples, float phase, float turn, float from, float to)
    {
        var (sin, cos) = Vector256.SinCos(s_places * turn + Vector256.Create(phase));
        var (turnSin, turnCos) = MathF.SinCos(turn * Vector256<float>.Count);
        var growth = (to - from) / Step;
        var level = s_places * growth + Vector256.Create(from);
        foreach (ref var part in MemoryMarshal.Cast<float, Vector256<float>>(samples))
        {
            part += sin * level;
            level += Vector256.Create(growth * Vector256<float>.Count);
            (sin, cos) = (sin * turnCos + cos * turnSin, cos * turnCos - sin * turnSin);
        }
    }

    private void AddNoise(Span<float> samples, Instrument.Noise noise, Note note, float[] envelope, float[] pitches, (float Frequency, float Level)[][] mouths, float cents)
    {
        var position = (uint)(note.Start * rate);
        var length = loop > 0 ? (uint)Math.Round(loop * rate) : uint.MaxValue;
        var seed = cents < 0 ? 7919u : 0;
        var sharpness = 1 / (2 * MathF.Sinh(MathF.Log(2) / 2 * noise.Width));
        var bands = new (BandPassFilter First, BandPassFilter Second)[mouths.Length > 0 ? 3 : 1];
        for (var i = 0; i < pitches.Length; i++)
        {
            var mouth = mouths.Length > 0 ? mouths[i] : [(pitches[i] * noise.At, 1)];
            var time = (float)(i * Step) / rate;
            var level = noise.Level * (noise.Ring > 0 ? MathF.Exp(-Fade * time / noise.Ring) : 1) * (noise.Attack > 0 ? Rise(time / noise.Attack) : 1);
            var next = noise.Level * (noise.Ring > 0 ? MathF.Exp(-Fade * (time + (float)Step / rate) / noise.Ring) : 1) * (noise.Attack > 0 ? Rise((time + (float)Step / rate) / noise.Attack) : 1);
            for (var band = 0; band < bands.Length; band++)
            {
                var middle = Math.Clamp(mouth[band].Frequency / rate, 0.0005f, 0.45f);
                var q = bands.Length > 1 ? 6 : sharpness;
                ref var filters = ref bands[band];
                filters.First ??= new(middle, q);
                filters.Second ??= new(middle, q);
                filters.First.Change(middle, q);
                filters.Second.Change(middle, q);
                // Narrow bands let little through.
                var gain = mouth[band].Level * MathF.Sqrt(Math.Min(100, q / middle / 3));
                for (var j = 0; j < Step; j++)
                {
                    var part = (float)j / Step;
                    var white = White(seed + (position + (uint)(i * Step + j)) % length);
                    samples[i * Step + j] += gain * float.Lerp(level * envelope[i], next * envelope[i + 1], part) * filters.Second.Process(filters.First.Process(white));
                }
            }
        }
    }

    private (float Frequency, float Level)[] MouthAt(Note note, int step, float pitch)
    {
        var mouth = Mouth.At(note.Instrument.Vowels, step * Step / (float)(note.Length * rate), note.Instrument.Throat);
        // People sing all sounds and pitches about equally loud.
        var loudness = MathF.Sqrt(note.Instrument.Tone.Sum(partial => MathF.Pow(partial.Level * Mouth.Opening(mouth, pitch * partial.Ratio), 2)));
        var gain = loudness > 0 ? MathF.Pow(loudness, -Evenness) : 1;
        return [.. mouth.Select(opening => (opening.Frequency, opening.Level * gain))];
    }

    /// <summary>Noise that is the same each time, and in each round of a loop.</summary>
    private static float White(uint place)
    {
        place = (place ^ 61 ^ place >> 16) * 9;
        place = (place ^ place >> 4) * 0x27d4eb2d;
        return (int)(place ^ place >> 15) / 2147483648f;
    }
}
