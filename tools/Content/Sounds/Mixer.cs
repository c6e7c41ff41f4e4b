namespace Lumaren.Content;

/// <summary>Plays the notes of a score together in their room.</summary>
internal sealed class Mixer
{
    public const int Rate = 32000;

    private const float RoomRings = 1.2f;
    /// <summary>Seconds in which notes are compared: a short one shall not have to be hit harder.</summary>
    private const float Touch = 0.05f;
    private const float Looseness = 0.005f;
    private const float Unevenness = 0.15f;
    private const float Breadth = 0.7f;
    /// <summary>Notes in the making; all at once would fill the memory.</summary>
    private const int AtOnce = 64;

    private readonly Score _score;
    private readonly NotePlayer _player;
    private readonly float[] _left;
    private readonly float[] _right;
    private readonly float[] _room;

    private Mixer(Score score)
    {
        _score = score;
        _player = new NotePlayer(Rate, score.Loops ? score.Seconds : 0);
        var seconds = score.Loops ? score.Seconds : score.Notes.Select(End).DefaultIfEmpty().Max() + (score.Room > 0 ? RoomRings : 0);
        var length = (int)Math.Round(seconds * Rate);
        (_left, _right, _room) = (new float[length], new float[length], new float[length]);

        var gains = score.Notes.GroupBy(static note => note.Instrument).ToDictionary(static notes => notes.Key, GainOf);
        foreach (var notes in score.Notes.Select((note, number) => score.IsTune ? Humanly(note, number) : note).Chunk(AtOnce))
        {
            foreach (var sound in notes.AsParallel().AsOrdered().SelectMany(note => Play(note, gains[note.Instrument])).ToList())
            {
                Add(sound);
            }
        }
        HearRoom();
    }

    /// <summary>Left and right.</summary>
    public static (float[] Left, float[] Right) Play(Score score)
    {
        var mixer = new Mixer(score);
        return (mixer._left, mixer._right);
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
    private static Note Humanly(Note note, int number) => note with
    {
        Start = Math.Max(0, note.Start + (number * 0.618034 % 1 - 0.5) * Looseness),
        Strength = note.Strength * (1 - Unevenness * (float)(number * 0.754878 % 1)),
    };

    private double End(Note note) => note.Start + note.Place * note.Instrument.Strum + Looseness + _player.Seconds(note);

    private IEnumerable<Sound> Play(Note note, float gain)
    {
        var instrument = note.Instrument;
        var start = (int)Math.Round((note.Start + instrument.Strum * note.Place) * Rate);
        if (instrument.Wide == 0)
        {
            yield return new(_player.Play(note, 0), start, instrument.Pan, gain);
            yield break;
        }
        yield return new(_player.Play(note, -instrument.Wide / 2), start, Math.Max(-1, instrument.Pan - Breadth), gain / MathF.Sqrt(2));
        yield return new(_player.Play(note, instrument.Wide / 2), start, Math.Min(1, instrument.Pan + Breadth), gain / MathF.Sqrt(2));
    }

    private void Add(Sound sound)
    {
        var (right, left) = MathF.SinCos((sound.Pan + 1) * MathF.PI / 4);
        var place = sound.Start;
        foreach (var part in sound.Samples)
        {
            if (place >= _left.Length)
            {
                if (!_score.Loops)
                {
                    return;
                }
                place %= _left.Length;
            }
            var sample = part * sound.Gain;
            _left[place] += sample * left;
            _right[place] += sample * right;
            _room[place] += sample;
            place++;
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

    /// <summary>A note that is ready to be mixed.</summary>
    /// <param name="Start">The sample on which it begins.</param>
    private sealed record Sound(float[] Samples, int Start, float Pan, float Gain);
}
