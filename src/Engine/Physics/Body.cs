namespace Lumaren.Engine;

/// <summary>
/// Gives an object a shape that others bump into or enter. It stands where its object is put, or falls and takes its object
/// along. Both sides hear when they begin and cease to touch.
/// </summary>
public sealed partial class Body(Outline shape) : Component
{
    private Outline _shape = shape;
    private bool _falls;

    /// <summary>Another body touches this one, or came into it.</summary>
    public event Action<Body>? Entered;

    /// <summary>Another body touches this one no more, also because it was switched off.</summary>
    public event Action<Body>? Left;

    /// <summary>By this others know what they have met: "Floor".</summary>
    public string Tag { get; set; } = "";

    public Outline Shape
    {
        get => _shape;
        set
        {
            _shape = value;
            Build();
        }
    }

    /// <summary>Moves by weight, pushes and collisions. Without it, it is only where its object is put.</summary>
    public bool Falls
    {
        get => _falls;
        set
        {
            _falls = value;
            Build();
        }
    }

    /// <summary>Others pass through; it only notices them.</summary>
    public bool IsZone { get; init; }

    public float Mass { get; init; } = 1;

    /// <summary>From 0, like sand, to 1, like rubber.</summary>
    public float Bounce { get; init; }

    public float Friction { get; init; } = 0.4f;

    /// <summary>How much of the usual weight pulls at it.</summary>
    public float Gravity { get; init; } = 1;

    /// <summary>It never turns over.</summary>
    public bool StaysUpright { get; init; }

    /// <summary>Switched off, it hangs still in the air, and flies on afterwards. For pauses.</summary>
    public bool IsSimulated { get; set; } = true;

    internal void Meet(Body other, bool touches) => (touches ? Entered : Left)?.Invoke(other);

    protected internal override void OnEnable() => World.Current.Physics.Add(this);

    protected internal override void OnDisable() => World.Current.Physics.Remove(this);
}
