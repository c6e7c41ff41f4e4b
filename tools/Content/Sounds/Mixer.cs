using Lumaren.Engine;

namespace Lumaren.Content;

/// <summary>Plays a score, in its room and as loud as it asks for.</summary>
internal sealed class Mixer
{
    public const int Rate = 32000;

    private const float Peak = 0.9f;
    private const float Silence = 0.0003f;
    private const float RoomRings = 1.2f;
    /// <summary>Seconds in which notes are compared: a short one shall not have to be hit harder.</summary>
    private const float Touch = 0.05f;
    private const float Looseness = 0.005f;

    private readonly Score _score;
    private readonly Dictionary<Instrument, float> _gains;
    private readonly float[] _left;
    private readonly float[] _right;
    private readonly float[] _room;

    private Mixer(Score score)
    {
        _score = score;
        _gains = score.Notes.GroupBy(static note => note.Instrument).AsParallel().ToDictionary(static notes => notes.Key, GainOf);
        var player = new NotePlayer(Rate, score.Loops ? score.Seconds : 0);
        var played = score.Notes.AsParallel().AsOrdered().SelectMany((note, i) => Play(player, note, i)).ToList();
        var length = score.Loops ? (int)Math.Round(score.Seconds * Rate)
            : played.Select(static sound => sound.Start + sound.Samples.Length).DefaultIfEmpty().Max() + (int)(score.Room > 0 ? RoomRings * Rate : 0);
        (_left, _right, _room) = (new float[length], new float[length], new float[length]);
        foreach (var sound in played)
        {
            Add(sound);
        }
        HearRoom();
    }

    public static SoundFile Play(Score score)
    {
        var mixer = new Mixer(score);
        float[][] channels = score.IsTune ? [mixer._left, mixer._right] : [[.. mixer._left.Zip(mixer._right, static (left, right) => (left + right) / 2)]];
        if (channels[0].Length == 0 || channels.Max(static channel => channel.Max(MathF.Abs)) is not (> 0 and var peak))
        {
            throw score.Source.Error($"\"{score.Name}\" cannot be heard");
        }
        var gain = MathF.Pow(10, (score.Level - Loudness.Of(channels, Rate)) / 20);
        if (gain * peak > Peak)
        {
            throw score.Source.Error($"\"{score.Name}\" is too short to be so loud: its \"level\" can be {MathF.Floor(score.Level - 20 * MathF.Log10(gain * peak / Peak))} at most");
        }
        var length = score.Loops ? channels[0].Length : Trimmed(channels, Silence / gain);
        var samples = new short[length * channels.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var place = i / channels.Length;
            var end = score.Loops ? 1 : Math.Min(1, (length - place) / (0.01f * Rate));
            samples[i] = (short)MathF.Round(channels[i % channels.Length][place] * gain * end * short.MaxValue);
        }
        return new(Rate, channels.Length, score.Loops, samples);
    }

    /// <summary>
    /// At the same mark all instruments are equally loud where they play, whatever they are made of; only their "level" sets
    /// them apart.
    /// </summary>
    private static float GainOf(IGrouping<Instrument, Note> notes)
    {
        var middle = notes.Select(static note => note.Pitches.Average()).Order().ElementAt(notes.Count() / 2);
        var sample = new NotePlayer(Rate, 0).Play(new Note(notes.Key, 0, 0.4, [middle], 1), 0);
        return notes.Key.Gain * MathF.Pow(10, -Loudness.Of([sample], Rate, Touch) / 20);
    }

    /// <summary>People do not hit all notes alike, nor quite at the same moment.</summary>
    private IEnumerable<Sound> Play(NotePlayer player, Note note, int number)
    {
        var instrument = note.Instrument;
        var start = note.Start;
        if (_score.IsTune)
        {
            var chance = number * 0.6180339887 % 1 - 0.5;
            start = Math.Max(0, start + chance * Looseness);
            note = note with { Strength = note.Strength * (1 - 0.15f * MathF.Abs((float)(number * 0.7548776662 % 1 - 0.5))) };
        }
        if (instrument.Strum > 0)
        {
            start += instrument.Strum * _score.Notes.Take(number).Reverse().TakeWhile(other => other.Start == note.Start && other.Instrument == instrument).Count();
        }
        var frame = (int)Math.Round(start * Rate);
        var gain = _gains[instrument];
        if (instrument.Wide == 0)
        {
            yield return new(player.Play(note, 0), frame, instrument.Pan, gain);
            yield break;
        }
        yield return new(player.Play(note, -instrument.Wide / 2), frame, Math.Max(-1, instrument.Pan - 0.7f), gain / MathF.Sqrt(2));
        yield return new(player.Play(note, instrument.Wide / 2), frame, Math.Min(1, instrument.Pan + 0.7f), gain / MathF.Sqrt(2));
    }

    private void Add(Sound sound)
    {
        var (right, left) = MathF.SinCos((sound.Pan + 1) * MathF.PI / 4);
        for (var i = 0; i < sound.Samples.Length; i++)
        {
            var place = _score.Loops ? (sound.Start + i) % _left.Length : sound.Start + i;
            var sample = sound.Samples[i] * sound.Gain;
            _left[place] += sample * left;
            _right[place] += sample * right;
            _room[place] += sample;
        }
    }

    /// <summary>Loops are heard twice, and the second time the room still rings from the first.</summary>
    private void HearRoom()
    {
        if (_score.Room == 0)
        {
            return;
        }
        var room = new Room(Rate);
        for (var round = _score.Loops ? 0 : 1; round < 2; round++)
        {
            for (var i = 0; i < _room.Length; i++)
            {
                var (left, right) = room.Hear(_room[i]);
                _left[i] += round * _score.Room * left;
                _right[i] += round * _score.Room * right;
            }
        }
    }

    private static int Trimmed(float[][] channels, float silence)
    {
        var length = channels[0].Length;
        while (length > 1 && channels.All(channel => MathF.Abs(channel[length - 1]) < silence))
        {
            length--;
        }
        return length;
    }

    private sealed record Sound(float[] Samples, int Start, float Pan, float Gain);
}
