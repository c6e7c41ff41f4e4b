/*
 * Turns score nodes into instruments on demand. Add collects the written nodes by name, and Find
 * resolves "like", reads the result once and keeps it. Add must therefore run for all sources
 * before Find is asked for a name that they hold or build on.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>Reads instruments; each may be "like" another one.</summary>
internal sealed partial class InstrumentReader
{
    /// <summary>
    /// Kept unread, so an instrument may be like one that is added after it.
    /// </summary>
    private readonly Dictionary<string, ScoreNode> _written = [];
    private readonly Dictionary<string, Instrument> _ready = [];

    /// <summary>What is added first counts.</summary>
    public void Add(ScoreNode? instruments)
    {
        foreach (var instrument in instruments?.Children ?? [])
        {
            _written.TryAdd(instrument.Name, instrument);
        }
    }

    /// <summary>The instrument of this name, or null.</summary>
    public Instrument? Find(string name)
    {
        // A name that is not ready leaves null in instrument, and that is what an unknown name
        // returns.
        if (!_ready.TryGetValue(name, out var instrument) && _written.TryGetValue(name, out var node))
        {
            // Stored only after reading succeeds, so a faulty instrument throws again when it is
            // next asked for.
            _ready[name] = instrument = Read(Family.Resolve(node, _written));
        }
        return instrument;
    }

    private static Instrument Read(ScoreNode node)
    {
        // Every word read below must be in this list. "like" is not read here, because
        // Family.Resolve has already followed it.
        node.Allow(
            "like", "tone", "attack", "ring", "dull", "release", "swell", "drop", "vibrato", "tremble", "vowels", "throat", "noise", "strum", "wide", "pan", "level");
        // Read first because the usual release depends on it: a ringing note gets 0 and fades by
        // itself, a held one gets 0.06 seconds.
        var ring = node.Number("ring", 0, 0, 20);
        // The level is in decibels and becomes a factor: 0 gives 1, 20 gives 10, and -6 gives
        // about 0.5.
        return new()
        {
            Tone = node["tone"] is { } tone ? ReadTone(tone) : [],
            Attack = node.Number("attack", 0.002f, 0.0005f, 5),
            Ring = ring,
            Dull = node.Number("dull", 0.7f, 0, 3),
            Release = node.Number("release", ring > 0 ? 0 : 0.06f, 0, 5),
            Swell = node.Number("swell", 0, 0, 1),
            Drop = node.Pair("drop"),
            Vibrato = node.Pair("vibrato"),
            Tremble = node.Pair("tremble"),
            Vowels = node["vowels"] is { } vowels ? ReadVowels(vowels) : "",
            Throat = node.Number("throat", 1, 0.5f, 2),
            Breath = node["noise"] is { } noise ? ReadNoise(noise) : null,
            Strum = node.Number("strum", 0, 0, 0.2f),
            Wide = node.Number("wide", 0, 0, 50),
            Pan = node.Number("pan", 0, -1, 1),
            Gain = MathF.Pow(10, node.Number("level", 0, -60, 30) / 20),
        };
    }

    /// <summary>
    /// Unlike the instrument's own level, this one is passed on as it is, not converted from
    /// decibels.
    /// </summary>
    private static Instrument.Noise ReadNoise(ScoreNode node)
    {
        node.Allow("level", "at", "width", "attack", "ring");
        return new(
            node.Number("level", 1, 0, 10), node.Number("at", 1, 0.01f, 100), node.Number("width", 1, 0.05f, 8),
            node.Number("attack", 0, 0, 5), node.Number("ring", 0, 0, 20));
    }

    /// <summary>
    /// Empty text is an error, because an empty string in Vowels means that there is no mouth.
    /// </summary>
    private static string ReadVowels(ScoreNode node) =>
        node.Text is { Length: > 0 } text && text.All(Mouth.Sounds.Contains) ? text : throw node.Error($"needs some of the sounds {Mouth.Sounds}");

    /// <summary>"1 2:0.5 5.4:0.1", or "1-20/1.5" for twenty harmonics that grow softer by that power.</summary>
    private static Instrument.Partial[] ReadTone(ScoreNode node)
    {
        var partials = new List<Instrument.Partial>();
        foreach (Match word in Word().Matches(node.Text ?? ""))
        {
            if (PartialForm().Match(word.Value) is { Success: true } one)
            {
                // "2:0.5" is the second harmonic at half level; "2" alone has level 1.
                partials.Add(new(Number(one, 1), one.Groups[2].Success ? Number(one, 2) : 1));
            }
            else if (SeriesForm().Match(word.Value) is { Success: true } many)
            {
                // In "1-20/1.5" the fourth harmonic gets 4 to the power of -1.5, which is 0.125. A
                // range that runs backwards, such as 5-3, adds nothing; without the Max,
                // Enumerable.Range would throw.
                var (first, last, power) = ((int)Number(many, 1), (int)Number(many, 2), Number(many, 3));
                partials.AddRange(Enumerable.Range(first, Math.Max(0, last - first + 1)).Select(n => new Instrument.Partial(n, MathF.Pow(n, -power))));
            }
            else
            {
                throw node.Error(word.Index, $"\"{word.Value}\" is no partial: write 2:0.5, or 1-20/1.5 for a series");
            }
        }
        return [.. partials];
    }

    /// <summary>
    /// Reads a point as the decimal sign whatever the machine's language is.
    /// </summary>
    private static float Number(Match match, int group) => float.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\S+")]
    private static partial Regex Word();

    /// <summary>
    /// Has no room for a sign, so ratios and levels cannot be negative.
    /// </summary>
    [GeneratedRegex(@"^(\d+\.?\d*)(?::(\d+\.?\d*))?$")]
    private static partial Regex PartialForm();

    /// <summary>
    /// The ends of a series are whole numbers, so the casts to int drop no fraction.
    /// </summary>
    [GeneratedRegex(@"^(\d+)-(\d+)/(\d+\.?\d*)$")]
    private static partial Regex SeriesForm();
}
