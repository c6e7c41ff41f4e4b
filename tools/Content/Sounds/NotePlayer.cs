namespace Lumaren.Content;

/// <summary>Makes the samples of single notes.</summary>
/// <param name="rate">Samples a second.</param>
/// <param name="loop">Seconds until the sound begins again; 0 if it does not.</param>
internal sealed partial class NotePlayer(int rate, double loop)
{
    /// <summary>Samples between two looks at pitch and loudness.</summary>
    private const int Step = 32;
    private const float MiddleC = 261.6256f;
    private const float VibratoBegins = 0.25f;
    private const float ShortestRelease = 0.01f;
    private const float Evenness = 0.8f;
    /// <summary>How the ear takes strength: a soft note is much softer than half of a strong one.</summary>
    private const float Dynamics = 1.5f;

    /// <param name="note">Its times are in seconds.</param>
    /// <param name="cents">How far it is out of tune.</param>
    public float[] Play(Note note, float cents)
    {
        var instrument = note.Instrument;
        var seconds = Seconds(note);
        int[] steps = [.. Enumerable.Range(0, (int)(seconds * rate) / Step + 1)];
        float[] frequencies = [.. steps.Select(step => InTune(FrequencyAt(note, Time(step)) * MathF.Pow(2, cents / 1200)))];
        var course = new Course(
            frequencies,
            [.. steps.Select(step => LevelAt(note, Time(step), seconds)), 0],
            instrument.Vowels.Length == 0 ? [] : [.. steps.Select(step => MouthAt(note, Time(step), frequencies[step]))]);

        var samples = new float[steps.Length * Step];
        foreach (var partial in instrument.Tone)
        {
            AddPartial(samples, partial, note, course);
        }
        if (instrument.Breath is { } breath)
        {
            AddNoise(samples, breath, course, (uint)(note.Start * rate) + (cents < 0 ? OtherSide : 0));
        }
        return samples;
    }

    /// <summary>How long it is heard.</summary>
    public float Seconds(Note note)
    {
        var (ring, held) = (Ring(note), (float)note.Length + Release(note));
        return ring == 0 ? held : Release(note) == 0 ? ring : Math.Min(ring, held);
    }

    /// <summary>Low notes ring longer than high ones.</summary>
    private static float Ring(Note note) => note.Instrument.Ring * MathF.Sqrt(MiddleC / Frequency(note.Pitches[0]));

    /// <summary>A note that never ends fades as it begins, so that both make one.</summary>
    private float Release(Note note) => IsEndless(note) ? note.Instrument.Attack : note.Instrument.Release;

    private bool IsEndless(Note note) => loop > 0 && note.Length >= loop - 0.001;

    private float Time(int step) => (float)step * Step / rate;

    private static float Frequency(float pitch) => MiddleC * MathF.Pow(2, (pitch - 60) / 12);

    /// <summary>In a loop every tone makes whole waves, so that its end fits to its beginning.</summary>
    private float InTune(float frequency) => loop == 0 ? frequency : (float)(Math.Max(1, Math.Round(frequency * loop)) / loop);

    private float FrequencyAt(Note note, float time)
    {
        var way = Math.Clamp(time / (float)note.Length, 0, 1) * (note.Pitches.Count - 1);
        var first = (int)way;
        var pitch = float.Lerp(note.Pitches[first], note.Pitches[Math.Min(first + 1, note.Pitches.Count - 1)], Rise(way - first));
        var (drop, fall) = note.Instrument.Drop;
        var (speed, depth) = note.Instrument.Vibrato;
        pitch += fall > 0 ? drop * MathF.Exp(-3 * time / fall) : 0;
        pitch += depth * MathF.Sin(MathF.Tau * InTune(speed) * time) * (IsEndless(note) ? 1 : Math.Min(1, time / VibratoBegins));
        return Frequency(pitch);
    }

    /// <summary>Attack, trembling and release, which tone and noise share.</summary>
    private float LevelAt(Note note, float time, float seconds)
    {
        var (speed, depth) = note.Instrument.Tremble;
        var trembling = depth == 0 ? 1 : 1 - depth * (0.5f - 0.5f * MathF.Cos(MathF.Tau * InTune(speed) * time));
        return MathF.Pow(note.Strength, Dynamics) * trembling * SwellAt(note, time)
            * Rise(time / note.Instrument.Attack) * Rise((seconds - time) / Math.Max(Release(note), ShortestRelease));
    }

    /// <summary>People lean on a long note and let it go again; a short one has no time for it, an endless one no middle.</summary>
    private float SwellAt(Note note, float time)
    {
        var length = (float)note.Length;
        return IsEndless(note) ? 1 : 1 - note.Instrument.Swell * Math.Min(1, length) * (1 - MathF.Sin(MathF.PI * Math.Clamp(time / length, 0, 1)));
    }

    /// <summary>Rises softly from 0 to 1; one that rises and one that falls make always 1.</summary>
    private static float Rise(float way) => 0.5f - 0.5f * MathF.Cos(MathF.PI * Math.Clamp(way, 0, 1));

    /// <summary>People sing all sounds and pitches about equally loud.</summary>
    private static Mouth MouthAt(Note note, float time, float frequency)
    {
        var mouth = new Mouth(note.Instrument.Vowels, time / (float)note.Length, note.Instrument.Throat);
        var power = note.Instrument.Tone.Sum(partial => MathF.Pow(partial.Level * mouth.Opening(frequency * partial.Ratio), 2));
        mouth.Scale(power > 0 ? MathF.Pow(power, -Evenness / 2) : 1);
        return mouth;
    }

    /// <summary>What a note does from step to step.</summary>
    /// <param name="Levels">One more than there are steps.</param>
    /// <param name="Mouths">Empty if it has no mouth.</param>
    private sealed record Course(float[] Frequencies, float[] Levels, Mouth[] Mouths);
}
