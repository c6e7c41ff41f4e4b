namespace Lumaren.Engine;

/// <summary>
/// Sparks, stars, steam, confetti: many small pictures that fly, turn, grow and fade. All lengths are art pixels, so that the
/// same effect fits the world and the interface.
/// <code>
/// new Particles("effects/star") { Burst = 12, Life = (0.5f, 0.8f), Speed = (200, 400), Sizes = [1, 0], Gravity = 600 }
/// </code>
/// Most of them move only when somebody looks: what nobody sees costs next to nothing.
/// </summary>
public sealed partial class Particles : Drawable, IColoured
{
    private readonly Picture[] _pictures;

    /// <param name="pictures">Each particle shows one of them; without any, a small square.</param>
    public Particles(params ReadOnlySpan<string> pictures)
    {
        _pictures = new Picture[pictures.Length];
        for (var i = 0; i < pictures.Length; i++)
        {
            _pictures[i] = Pictures.Get(pictures[i]);
        }
    }

    /// <summary>Begins whenever the object is switched on.</summary>
    public bool Auto { get; init; } = true;

    /// <summary>New particles come without end, until <see cref="Stop"/>.</summary>
    public bool Loops { get; set; }

    /// <summary>Seconds in which new particles come; a loop begins again after them.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>How many come at once, at the beginning of each round.</summary>
    public int Burst { get; set; }

    /// <summary>How many come each second.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds that a particle lives.</summary>
    public Between Life { get; set; } = 1;

    public ParticleShape Shape { get; set; }

    /// <summary>Pixels a second at the start.</summary>
    public Between Speed { get; set; }

    /// <summary>Where they fly: 0 to the right, 90 up. Without it, away from the middle.</summary>
    public Between? Direction { get; set; }

    /// <summary>How fast they fall, in pixels a second each second.</summary>
    public float Gravity { get; set; }

    /// <summary>The angle at the start.</summary>
    public Between Angle { get; set; }

    /// <summary>Degrees that they turn each second.</summary>
    public Between Spin { get; set; }

    /// <summary>1 is the size in which the picture was drawn.</summary>
    public Between Size { get; set; } = 1;

    /// <summary>Each particle has one of these colours.</summary>
    public Colour[] Tints { get; set; } = [Colour.White];

    /// <summary>The colour over its life, at equal distances.</summary>
    public Colour[] Colours { get; set; } = [Colour.White];

    /// <summary>The size over its life, at equal distances.</summary>
    public float[] Sizes { get; set; } = [1];

    /// <summary>The speed over its life, at equal distances.</summary>
    public float[] Speeds { get; set; } = [1];

    /// <summary>Particles stay where they are when the object moves on: steam, sparks behind something that flies.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Goes on while game time is slowed or stopped.</summary>
    public bool OnRealTime { get; set; }

    public Blend Blend { get; set; }

    /// <summary>All of it is seen through this colour.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>New particles come.</summary>
    public bool IsEmitting => _time < _stop;

    /// <summary>New particles come, or some are still alive.</summary>
    public bool IsAlive => _time < _stop + Life.To;

    /// <summary>Begins anew; those that live go on.</summary>
    public void Play()
    {
        CatchUp();
        _nextBurst = _time;
        _nextSingle = _time;
        _stop = Loops ? double.PositiveInfinity : _time + Duration;
    }

    /// <summary>No new ones come; those that live play out.</summary>
    public void Stop() => _stop = Math.Min(_stop, _time);

    /// <summary>Ends it at once.</summary>
    public void Clear()
    {
        _count = 0;
        _seen = _time;
        _stop = double.NegativeInfinity;
    }
}
