/*
 * Writes scores as JSON, lets the content tool turn them into sound files and then either reads
 * the errors or measures the samples. Play wraps the given sounds together with the common
 * instruments, builds them in a fresh workshop and returns the samples by name. Loudness and Pitch
 * are the measures the tests compare. Samples come at 32000 a second and channel; the sounds with
 * a tempo have two channels, whose samples take turns.
 */
namespace Lumaren.Content.Tests;

public class ScoreTests
{
    private const string Instruments = """
        {
          "instruments": {
            "wood": { "tone": "1 2.8:0.3", "ring": 0.2 },
            "hum": { "tone": "1 2:0.5", "attack": 0.1, "release": 0.1 },
            "air": { "noise": { "at": 2 }, "attack": 0.1, "release": 0.1 },
            "bow": { "tone": "1", "swell": 0.5 }
          }
        }
        """;

    /// <summary>
    /// Where a column is given, it points into the text itself, as at the "H5" in column 42, or at
    /// the opening brace when the whole sound is at fault, as in column 22.
    /// </summary>
    [Theory]
    [InlineData("""{ "sounds": { "tap": { "play": ["wood C5 H5"] } } }""", "(1,42): error: \"H5\" is no note")]
    [InlineData("""{ "sounds": { "tap": { "play": ["drum C5"] } } }""", "(1,34): error: there is no instrument \"drum\"")]
    [InlineData("""{ "sounds": { "tap": { "play": ["wood C5"], "loud": 3 } } }""", "(1,53): error: \"loud\" is not known here")]
    [InlineData("""{ "sounds": { "tap": { "like": "tip" } } }""", "(1,33): error: there is no \"tip\" to be like")]
    [InlineData("""{ "sounds": { "tap": { "like": "tap" } } }""", "(1,33): error: \"tap\" is like itself")]
    [InlineData("""{ "sounds": { "tap": { "play": ["wood .:1"] } } }""", "(1,22): error: \"tap\" cannot be heard")]
    [InlineData("""{ "sounds": { "tap": { "play": ["wood C5"], "level": -7 } } }""", "(1,22): error: \"tap\" is too short to be so loud")]
    [InlineData("""{ "sounds": { "tune": { "form": "a", "phrases": { "a": ["wood C5:1 D5 E5 | F5:4"] } } } }""", "error: this bar has 3 beats instead of 4")]
    [InlineData("""{ "sounds": { "tune": { "form": "a b", "phrases": { "a": ["wood C5:4"] } } } }""", "(1,36): error: there is no phrase \"b\"")]
    [InlineData("""{ "sounds": { "tune": { "form": ["a"], "phrases": { "a": ["wood C5:4"] } } } }""", "(1,33): error: \"form\" needs one text")]
    [InlineData("""{ "sounds": { "tune": { "form": "a", "phrases": { "a": ["wood C5:4 | D5:4", "hum C4:3"] } } } }""", "error: this line has 3 beats, which do not fit into the 8")]
    [InlineData("""{ "sounds": { "tune": { "form": "a+b", "phrases": { "a": ["wood C5:4"], "b": ["wood C5:3"] } } } }""", "(1,34): error: the phrases of \"a+b\" do not fit")]
    [InlineData("{ \"sounds\": {\n  \"tap\": { \"play\" } } }", "content/sounds/taps.json(2,")]
    public void A_broken_score_is_told_at_its_place(string score, string error)
    {
        using var workshop = new Workshop().With("content/sounds/instruments.json", Instruments).With("content/sounds/taps.json", score);
        // A single error also shows that the instruments themselves are without fault.
        var line = Assert.Single(workshop.Make());
        Assert.StartsWith("content/sounds/taps.json(", line);
        Assert.Contains(error, line);
    }

    [Fact]
    public void Sounds_begin_and_end_in_silence_and_loops_run_on()
    {
        // All lines of the engine last 0.73 seconds, the last one as 0.4 + 0.33, so that they come
        // round together.
        var sounds = Play("""
            "tap": { "play": ["wood C5:0.1 G5", "air C5:0.2"] },
            "engine": { "loop": true, "room": 0.3, "play": ["hum C3:0.73", "air C5:0.73", "wood C5?:0.4 E5?:0.33"] }
            """);

        Assert.All([sounds["tap"][0], sounds["tap"][^1]], static sample => Assert.InRange(sample, -40, 40));
        var engine = sounds["engine"];
        var largestStep = engine.Zip(engine.Skip(1)).Max(static pair => Math.Abs(pair.First - pair.Second));
        // The step from the last sample to the first may be no larger than the largest step inside
        // the sound; otherwise the loop would click.
        Assert.InRange(Math.Abs(engine[0] - engine[^1]), 0, largestStep);
        // Where it begins again it is as loud as everywhere.
        Assert.InRange(Loudness([.. engine[^800..], .. engine[..800]]) / Loudness(engine), 0.6, 1.5);
    }

    [Fact]
    public void Notes_have_the_pitch_that_is_written()
    {
        var sounds = Play("""
            "a4": { "play": ["hum A4:1"], "room": 0 },
            "higher": { "like": "a4", "higher": 12 },
            "second": { "play": ["hum .:1 A4:1"], "room": 0, "tempo": 120 }
            """);
        // This is the middle half second of the note, clear of its attack and release of 0.1
        // seconds.
        Assert.Equal(440, Pitch(sounds["a4"][8000..24000], 32000), 2.0);
        Assert.Equal(880, Pitch(sounds["higher"][8000..24000], 32000), 2.0);
        // Two channels: the first half second rests.
        Assert.All(sounds["second"][..31000], static sample => Assert.InRange(sample, -40, 40));
        // At tempo 120 a beat lasts half a second, so the note begins at sample 32000 of both
        // channels together. The even samples of this range are one channel from 0.63 to 0.94
        // seconds.
        Assert.Equal(440, Pitch([.. sounds["second"][40000..60000].Where(static (_, i) => i % 2 == 0)], 32000), 2.0);
    }

    [Fact]
    public void Long_notes_swell_and_one_accent_does_not_make_a_tune_soft()
    {
        var sounds = Play("""
            "long": { "room": 0, "play": ["bow C4:2"] },
            "even": { "room": 0, "tempo": 60, "loop": true, "form": "a", "phrases": { "a": ["hum pp C4:4 | C4:4 | C4:4 | C4:4"] } },
            "accent": { "room": 0, "tempo": 60, "loop": true, "form": "a", "phrases": { "a": ["hum pp C4:4 | C4:4 | C4:4 | C4:3 ff C4:1"] } }
            """);
        // The note lasts two seconds; its middle is compared with its beginning.
        Assert.InRange(Loudness(sounds["long"][30000..34000]) / Loudness(sounds["long"][2000..6000]), 1.5, 2);
        // Only the last of 16 beats is loud. If the level were set by the loudest moment, the
        // other 15 would be pushed down and the ratio would drop.
        Assert.InRange(Loudness(sounds["accent"]) / Loudness(sounds["even"]), 0.9, 1.1);
    }

    [Fact]
    public void A_tune_may_have_a_second_order_of_its_phrases()
    {
        var sounds = Play("""
            "tune": { "room": 0, "tempo": 60, "form": ["low high", "high low"], "phrases": { "low": ["hum A3:1"], "high": ["hum A4:1"] } }
            """);
        // A form of two texts makes two files, and SecondOrder gives the name of the other one. At
        // tempo 60 a phrase here lasts a second, so the two ranges lie in the middle of the first
        // and the second phrase.
        var (first, second) = (Left(sounds["tune"]), Left(sounds[SoundFile.SecondOrder("tune")]));
        Assert.Equal((220, 440), (Math.Round(Pitch(first[8000..24000], 32000)), Math.Round(Pitch(first[40000..56000], 32000))));
        Assert.Equal((440, 220), (Math.Round(Pitch(second[8000..24000], 32000)), Math.Round(Pitch(second[40000..56000], 32000))));

        static short[] Left(short[] samples) => [.. samples.Where(static (_, i) => i % 2 == 0)];
    }

    [Fact]
    public void The_same_score_sounds_the_same()
    {
        const string Score = "\"rain\": { \"loop\": true, \"play\": [\"air C7:0.5\", \"wood C5?:0.25 G5?\"] }";
        // Each call builds in a folder of its own, so nothing in the sound may depend on the time
        // or on chance that differs between runs.
        Assert.Equal(Play(Score)["rain"], Play(Score)["rain"]);
    }

    private static Dictionary<string, short[]> Play(string sounds)
    {
        using var workshop = new Workshop().With("content/sounds/instruments.json", Instruments).With("content/sounds/some.json", $"{{ \"sounds\": {{ {sounds} }} }}");
        var store = workshop.Open();
        // ToDictionary reads all files at once, before the workshop is disposed and its folder
        // deleted.
        return store.Files("sounds/").ToDictionary(static path => Path.GetFileNameWithoutExtension(path), path => SoundFile.Read(store.Read(path)).Samples);
    }

    /// <summary>
    /// The root of the mean square, so the sign of a sample does not matter and channels need not
    /// be parted.
    /// </summary>
    private static double Loudness(short[] samples) => Math.Sqrt(samples.Average(static sample => (double)sample * sample));

    /// <summary>Waves a second, counted where they rise through zero.</summary>
    private static double Pitch(short[] samples, int rate)
    {
        // Needs the samples of one channel with at least two rises. Between the first and the last
        // rise lie one wave fewer than there are rises: at 440 a second and a rate of 32000 they
        // are about 72.7 samples apart.
        int[] rises = [.. Enumerable.Range(1, samples.Length - 1).Where(i => samples[i - 1] < 0 && samples[i] >= 0)];
        return (rises.Length - 1.0) * rate / (rises[^1] - rises[0]);
    }
}
