namespace Lumaren.Engine;

/// <summary>
/// A little film for the parts of a template, which are named by their path from the object with the <see cref="ClipPlayer"/>:
/// <code>
/// new Clip("Show")
///     .Scale("Card", (0, 0.8f), (0.2f, 1.05f), (0.3f, 1))
///     .Fade("Card/Glow", (0.2f, 0), (0.5f, 1))
///     .Switch("Card/Coins", (0, false), (0.3f, true))
///     .Say(0.3f, "ready")
/// </code>
/// Each key is a time in seconds and what the part is like then; in between it changes softly.
/// </summary>
public sealed class Clip(string name)
{
    private readonly List<ClipTrack> _tracks = [];
    private readonly List<(float Time, string Word)> _words = [];
    private KeyEase _ease = KeyEase.Smooth;

    public string Name { get; } = name;

    /// <summary>Begins again at its end.</summary>
    public bool Loops { get; init; }

    public float Speed { get; init; } = 1;

    /// <summary>Seconds up to the last key, at speed 1.</summary>
    public float Length { get; private set; }

    internal IReadOnlyList<ClipTrack> Tracks => _tracks;

    internal IReadOnlyList<(float Time, string Word)> Words => _words;

    /// <summary>From here on parts go from key to key in this way.</summary>
    public Clip With(KeyEase ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>How far the part is from the place where the template puts it.</summary>
    public Clip Move(string part, params ReadOnlySpan<(float Time, float X, float Y)> keys) =>
        Add(part, ClipChange.Place, keys, static key => key.Time, static key => key.X, static key => key.Y);

    public Clip Scale(string part, params ReadOnlySpan<(float Time, float Size)> keys) =>
        Add(part, ClipChange.Size, keys, static key => key.Time, static key => key.Size, static key => key.Size);

    public Clip Scale(string part, params ReadOnlySpan<(float Time, float Width, float Height)> keys) =>
        Add(part, ClipChange.Size, keys, static key => key.Time, static key => key.Width, static key => key.Height);

    /// <summary>Turns the part to angles in degrees.</summary>
    public Clip Turn(string part, params ReadOnlySpan<(float Time, float Angle)> keys) =>
        Add(part, ClipChange.Angle, keys, static key => key.Time, static key => key.Angle);

    public Clip Fade(string part, params ReadOnlySpan<(float Time, float Opacity)> keys) =>
        Add(part, ClipChange.Opacity, keys, static key => key.Time, static key => key.Opacity);

    /// <summary>Colours the part; its opacity stays.</summary>
    public Clip Tint(string part, params ReadOnlySpan<(float Time, Colour Colour)> keys) =>
        Add(part, ClipChange.Colour, keys, static key => key.Time,
            static key => key.Colour.R, static key => key.Colour.G, static key => key.Colour.B);

    /// <summary>Switches the part on and off.</summary>
    public Clip Switch(string part, params ReadOnlySpan<(float Time, bool On)> keys)
    {
        var ease = _ease;
        return With(KeyEase.Hold)
            .Add(part, ClipChange.Switch, keys, static key => key.Time, static key => key.On ? 1 : 0)
            .With(ease);
    }

    /// <summary>Tells the game a word when this time is reached.</summary>
    public Clip Say(float time, string word)
    {
        _words.Add((time, word));
        _words.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        Length = Math.Max(Length, time);
        return this;
    }

    private Clip Add<T>(
        string part, ClipChange what, ReadOnlySpan<T> keys, Func<T, float> time, params ReadOnlySpan<Func<T, float>> values)
    {
        var curves = new Curve[values.Length];
        for (var i = 0; i < curves.Length; i++)
        {
            var points = new Curve.Key[keys.Length];
            for (var k = 0; k < points.Length; k++)
            {
                points[k] = new(time(keys[k]), values[i](keys[k]), _ease);
                Length = Math.Max(Length, points[k].Time);
            }
            curves[i] = new Curve(points, 0, closed: false);
        }
        _tracks.Add(new(part, what, curves));
        return this;
    }
}
