/*
 * Turns files of scores into Score records that can be played. The constructor gathers the
 * instruments, families and sounds of all files and then resolves what each sound is like; Read
 * makes the scores one by one as they are asked for, so mistakes in notes show only then. A sound
 * takes its notes from "form", which strings phrases together, or else from "play". Times are in
 * beats until InSeconds converts them.
 */
namespace Lumaren.Content;

/// <summary>Reads the sounds of one file of scores.</summary>
internal sealed class ScoreReader
{
    private readonly InstrumentReader _instruments = new();
    private readonly Dictionary<string, ScoreNode> _known = [];

    /// <param name="files">The scores, and what they share with others.</param>
    public ScoreReader(IEnumerable<SourceFile> files)
    {
        var sounds = new List<ScoreNode>();
        foreach (var root in files.Select(ScoreNode.Read))
        {
            root.Allow("instruments", "families", "sounds");
            _instruments.Add(root["instruments"]);
            sounds.AddRange(root["sounds"]?.Children ?? []);
            foreach (var sound in (root["families"]?.Children ?? []).Concat(root["sounds"]?.Children ?? []))
            {
                // The first of a name wins: earlier files go before later ones, and families
                // before sounds within a file.
                _known.TryAdd(sound.Name, sound);
            }
        }
        // Has to wait until all files are in, so that a sound can be like one that is read later.
        Sounds = [.. sounds.Select(sound => Family.Resolve(sound, _known))];
    }

    /// <summary>What is written for each sound, with all that it is like.</summary>
    public IReadOnlyList<ScoreNode> Sounds { get; }

    /// <summary>The scores of all sounds, two of a tune whose phrases have a second order.</summary>
    public IEnumerable<Score> Read()
    {
        foreach (var sound in Sounds)
        {
            var form = sound["form"];
            // An array of any size but two goes on as it is and fails in ReadForm, as it has no
            // Text.
            yield return Read(sound, sound.Name, form is { Children: [var first, _] } ? first : form);
            if (form is { Children: [_, var second] })
            {
                yield return Read(sound, SoundFile.SecondOrder(sound.Name), second);
            }
        }
    }

    public static bool Loops(ScoreNode sound) => sound.Words("loop", "false") == "true";

    private Score Read(ScoreNode node, string name, ScoreNode? form)
    {
        node.Allow("like", "play", "level", "room", "loop", "higher", "tempo", "bar", "swing", "form", "phrases");
        var bar = node.Number("bar", 4, 1, 16);
        var loops = Loops(node);
        var phrases = (node["phrases"]?.Children ?? []).ToDictionary(static phrase => phrase.Name, phrase => Phrase.Read(phrase, _instruments, bar, fills: true));
        // A form goes before "play". The lines of "play" are read without bar lines, and short
        // ones are repeated only if the sound loops.
        var whole = form is not null ? ReadForm(form, phrases)
            : node["play"] is { } play ? Phrase.Read(play, _instruments, 0, loops)
            : throw node.Error($"\"{node.Name}\" needs something to \"play\"");

        // Without a tempo a beat lasts 1 s, so the beats of such a sound are seconds; at 120 a
        // beat lasts 0.5 s.
        var beat = 60 / node.Number("tempo", 60, 10, 600);
        var swing = node.Number("swing", 0, 0, 0.3f);
        var higher = node.Number("higher", 0, -48, 48);
        return new(
            node, name, [.. whole.Notes.Select(InSeconds)], whole.Length * beat, loops,
            node.Number("level", -26, -60, -6), node.Number("room", 0.15f, 0, 1), node["tempo"] is not null);

        Note InSeconds(Note note)
        {
            var start = Swung(note.Start) * beat;
            // The length is the swung end less the swung start, so that notes which touch still
            // touch.
            return note with { Start = start, Length = Swung(note.Start + note.Length) * beat - start, Pitches = [.. note.Pitches.Select(pitch => pitch + higher)] };
        }

        // The second half of each beat comes later.
        double Swung(double time)
        {
            // Whole beats stay and the middle moves most: with a swing of 0.2, 1.5 becomes 1.7 and
            // 1.25 becomes 1.35. Up to the 0.3 allowed, later times stay later.
            var part = time - Math.Floor(time);
            return time + swing * (part < 0.5 ? part * 2 : 2 - part * 2);
        }
    }

    /// <summary>"a+drums b+drums a": phrases one after the other, joined ones together.</summary>
    private static Phrase ReadForm(ScoreNode form, Dictionary<string, Phrase> phrases)
    {
        var notes = new List<Note>();
        var time = 0.0;
        foreach (var step in (form.Text ?? throw form.Error("\"form\" needs one text like \"a+drums b+drums a\", or two")).Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var together = step.Split('+').Select(name =>
                phrases.GetValueOrDefault(name) ?? throw form.Error(form.Text!.IndexOf(name, StringComparison.Ordinal), $"there is no phrase \"{name}\"")).ToList();
            // The longest phrase sets the length and shorter ones repeat: if a has 8 beats and
            // drums 4, "a+drums b" plays drums twice and begins b at 8.
            var length = together.Max(static phrase => phrase.Length);
            if (!together.TrueForAll(phrase => Phrase.Fits(phrase.Length, length)))
            {
                throw form.Error(form.Text!.IndexOf(step, StringComparison.Ordinal), $"the phrases of \"{step}\" do not fit together");
            }
            // AddRange runs the query at once, while time is still the start of this step; it may
            // move on only afterwards.
            notes.AddRange(together.SelectMany(phrase => phrase.Repeat(length)).Select(note => note with { Start = time + note.Start }));
            time += length;
        }
        return new(notes, time);
    }
}
