namespace Lumaren.Content;

/// <summary>A mouth at one moment: the frequencies that it lets through best, and how well.</summary>
internal sealed class Mouth
{
    public const string Sounds = "aeioumh";
    public const int Openings = 3;

    private const float Narrowest = 40;
    private const float Width = 0.09f;
    private const float Always = 0.01f;

    /// <summary>For each sound three frequencies of a man, and their levels.</summary>
    private static readonly (float Frequency, float Level)[][] s_sounds =
    [
        [(760, 1), (1180, 0.5f), (2600, 0.12f)],
        [(480, 1), (1750, 0.35f), (2500, 0.15f)],
        [(310, 1), (2100, 0.2f), (2900, 0.12f)],
        [(460, 1), (840, 0.45f), (2500, 0.05f)],
        [(330, 1), (720, 0.25f), (2300, 0.03f)],
        [(240, 1), (950, 0.04f), (2100, 0.01f)],
        [(620, 0.7f), (1250, 0.5f), (2400, 0.15f)],
    ];

    private readonly (float Frequency, float Level)[] _openings = new (float, float)[Openings];

    /// <param name="sounds">What it says one after the other: "oa".</param>
    /// <param name="way">Where it is on this way, from 0 to 1.</param>
    /// <param name="throat">1 for a man, more for smaller people.</param>
    public Mouth(string sounds, float way, float throat)
    {
        var place = Math.Clamp(way, 0, 1) * (sounds.Length - 1);
        var first = (int)place;
        var from = s_sounds[Sounds.IndexOf(sounds[first])];
        var to = s_sounds[Sounds.IndexOf(sounds[Math.Min(first + 1, sounds.Length - 1)])];
        for (var i = 0; i < Openings; i++)
        {
            _openings[i] = (
                throat * float.Lerp(from[i].Frequency, to[i].Frequency, place - first),
                float.Lerp(from[i].Level, to[i].Level, place - first));
        }
    }

    public (float Frequency, float Level) this[int opening] => _openings[opening];

    /// <summary>How well this frequency comes through.</summary>
    public float Opening(float frequency)
    {
        var sum = Always;
        foreach (var (middle, level) in _openings)
        {
            var away = (frequency - middle) / (Narrowest + middle * Width);
            sum += level / (1 + away * away);
        }
        return sum;
    }

    public void Scale(float gain)
    {
        foreach (ref var opening in _openings.AsSpan())
        {
            opening.Level *= gain;
        }
    }
}
