/*
 * Reads the text of one instrument's part into notes with start, length, pitches and force. The
 * first word names the instrument; the others are worked through from left to right, while time,
 * length and strength carry over from word to word. The local Add turns a matched word into notes
 * at the current time, and only then does Read move the time on. Any word that fits no form is an
 * error at its place in the text.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>What one instrument plays: "celesta mf C5:1 E5+G5 .:2 | ...". content/sounds/README.md explains the signs.</summary>
/// <param name="Length">In beats.</param>
internal sealed partial record Line(ScoreNode Source, IReadOnlyList<Note> Notes, double Length)
{
    /// <summary>As tenths of a thousandth of a beat are lost in thirds.</summary>
    private const double Exact = 0.001;
    /// <summary>Beats carry a tune; what lies between them is lighter.</summary>
    private const float Lighter = 0.9f;
    /// <summary>
    /// The index of a letter is its semitone above C, and the dots stand for the black keys: E is
    /// 4, F is 5, B is 11.
    /// </summary>
    private const string Letters = "C.D.EF.G.A.B";
    /// <summary>
    /// From soft to loud, because the index gives the strength: pp is 0.25, mf 0.7 and ff 1.
    /// </summary>
    private static readonly string[] s_strengths = ["pp", "p", "mp", "mf", "f", "ff"];

    /// <param name="source">The text with its place.</param>
    /// <param name="bar">Beats between two bar lines, 0 if there are none.</param>
    public static Line Read(ScoreNode source, InstrumentReader instruments, double bar)
    {
        var notes = new List<Note>();
        Instrument? instrument = null;
        // Until the text says otherwise, notes last one beat and are as strong as mf.
        var (time, length, strength, bars) = (0.0, 1.0, 0.7f, 0);
        foreach (Match word in Word().Matches(source.Text ?? throw source.Error("needs an instrument and its notes")))
        {
            if (instrument is null)
            {
                instrument = instruments.Find(word.Value) ?? throw source.Error(word.Index, $"there is no instrument \"{word.Value}\"");
            }
            else if (word.Value == "|" && bar > 0)
            {
                bars++;
                // Compares with the time since the beginning, so rounding does not add up from bar
                // to bar: with 4 beats to a bar, the third bar line must be at 12.
                if (Math.Abs(time - bars * bar) > Exact)
                {
                    throw source.Error(word.Index, string.Create(CultureInfo.InvariantCulture, $"this bar has {time - (bars - 1) * bar:0.###} beats instead of {bar}"));
                }
            }
            else if (Array.IndexOf(s_strengths, word.Value) is >= 0 and var mark)
            {
                strength = 0.25f + 0.15f * mark;
            }
            else if (NoteForm().Match(word.Value) is { Success: true } note)
            {
                // A length holds until the next one: in "C5:2 E5" both notes last two beats.
                length = note.Groups["length"].Success ? ReadLength(note.Groups["length"].Value) : length;
                Add(note, instrument);
                time += length;
            }
            else
            {
                throw source.Error(word.Index, $"\"{word.Value}\" is no note: write C5, Bb4:0.5, C4+E4+G4, C4~C5, a rest .:2 or _ to hold on");
            }
        }
        return instrument is null ? throw source.Error("needs an instrument and its notes") : new(source, notes, time);

        void Add(Match note, Instrument instrument)
        {
            var touch = note.Groups["touch"].Value;
            // IEEERemainder gives the distance to the nearest whole beat, so 2.9999 counts as on
            // the beat and 2.5 does not. Without bars no note is made lighter.
            var offBeat = bar > 0 && Math.Abs(Math.IEEERemainder(time, 1)) > Exact ? Lighter : 1;
            // Capped at 1, so "!" adds nothing to a note on the beat at ff.
            var force = Math.Min(1, offBeat * strength * (touch.Contains('!') ? 1.3f : touch.Contains('?') ? 0.6f : 1));
            // Only the sound is halved. The next note still starts after the full length.
            var held = touch.Contains('\'') ? length / 2 : length;
            switch (note.Groups["what"].Value)
            {
                case ".":
                    break;
                case "_" when notes.Count > 0:
                    // The notes of a chord were given the same start, so walking back while it is
                    // equal lengthens the whole chord.
                    var last = notes[^1].Start;
                    for (var i = notes.Count - 1; i >= 0 && notes[i].Start == last; i--)
                    {
                        notes[i] = notes[i] with { Length = notes[i].Length + length };
                    }
                    break;
                case "_":
                    break;
                case var pitches:
                    // "+" parts the notes of a chord and "~" the pitches within one note: C4+E4~F4
                    // makes two notes, the second with two pitches.
                    notes.AddRange(pitches.Split('+').Select((pitch, place) =>
                        new Note(instrument, time, held, [.. pitch.Split('~').Select(ReadPitch)], force, place)));
                    break;
            }
        }
    }

    /// <summary>"F#4" is 66.</summary>
    private static float ReadPitch(string text) =>
        12 * (text[^1] - '0' + 1) + Letters.IndexOf(text[0]) + (text[1] switch { '#' => 1, 'b' => -1, _ => 0 });

    /// <summary>
    /// "1/3" gives a third of a beat. NoteForm lets no divisor begin with 0, so none can be zero.
    /// </summary>
    private static double ReadLength(string text)
    {
        var parts = text.Split('/').Select(static part => double.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return parts.Length == 1 ? parts[0] : parts[0] / parts[1];
    }

    [GeneratedRegex(@"\S+")]
    private static partial Regex Word();

    /// <summary>
    /// ReadPitch relies on this form: a letter, perhaps # or b, then a single digit for the octave.
    /// </summary>
    [GeneratedRegex(@"^(?<what>\.|_|[A-G][#b]?\d([+~][A-G][#b]?\d)*)(?<touch>[!?']*)(:(?<length>\d*\.?\d+(/[1-9]\d*)?))?$")]
    private static partial Regex NoteForm();
}
