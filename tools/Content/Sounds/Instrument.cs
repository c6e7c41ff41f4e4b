namespace Lumaren.Content;

/// <summary>
/// What a note sounds like: a tone of partials, noise, or both. content/sounds/README.md explains each word with examples.
/// </summary>
internal sealed record Instrument
{
    public required IReadOnlyList<Partial> Tone { get; init; }
    /// <summary>Seconds until the note is fully there.</summary>
    public float Attack { get; init; }
    /// <summary>Seconds after which a struck middle C has died away; 0 if it is held as long as the note is.</summary>
    public float Ring { get; init; }
    /// <summary>How much sooner high partials die away than low ones.</summary>
    public float Dull { get; init; }
    /// <summary>Seconds to fade after the note's end; 0 lets it ring.</summary>
    public float Release { get; init; }
    /// <summary>How much a long note grows towards its middle, from 0 to 1.</summary>
    public float Swell { get; init; }
    /// <summary>How many semitones it begins too high, and how long it takes to come down.</summary>
    public (float Semitones, float Seconds) Drop { get; init; }
    public (float Speed, float Semitones) Vibrato { get; init; }
    public (float Speed, float Depth) Tremble { get; init; }
    /// <summary>What the mouth says from the beginning to the end of the note: "oa". Empty if there is no mouth.</summary>
    public string Vowels { get; init; } = "";
    /// <summary>1 for a man, more for smaller people.</summary>
    public float Throat { get; init; }
    public Noise? Breath { get; init; }
    /// <summary>Seconds between the notes of a chord.</summary>
    public float Strum { get; init; }
    /// <summary>Cents between a left and a right copy, which makes a tone broad.</summary>
    public float Wide { get; init; }
    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; init; }
    public float Gain { get; init; }

    /// <summary>One sine of the tone.</summary>
    /// <param name="Ratio">Its frequency in multiples of the note's.</param>
    public readonly record struct Partial(float Ratio, float Level);

    /// <summary>Filtered noise that goes with the tone.</summary>
    /// <param name="At">Its middle in multiples of the note's frequency.</param>
    /// <param name="Width">In octaves.</param>
    /// <param name="Ring">Seconds until it has died away; 0 if it goes on like the tone.</param>
    public sealed record Noise(float Level, float At, float Width, float Attack, float Ring);
}
