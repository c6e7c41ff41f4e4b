namespace Lumaren.Engine;

/// <summary>
/// A person or thing made of many parts: it wears skins and plays animations. It stands with its feet on its object's
/// position and faces left, unless an animation turns it round.
/// </summary>
public sealed partial class Figure : Drawable, IColoured
{
    private const int TrackCount = 4;
    private const float FadeTime = 0.14f;

    /// <summary>A slot that shows what skins and animations say.</summary>
    private const int AsWorn = int.MinValue;

    /// <summary>A slot that the game fills itself.</summary>
    private const int Held = -2;

    private readonly FigureTrack[] _tracks = new FigureTrack[TrackCount];
    private readonly FigureOutfit _outfit;
    private readonly FigurePose _pose;
    private readonly FigurePose _before;
    private readonly FigureBody _body;
    private readonly FigurePiece[] _pieces;
    private readonly int[] _order;
    private readonly int[] _shown;
    private readonly int[] _swapped;
    private readonly Picture?[] _held;
    private int _orderCount;
    private float _fade = FadeTime;
    private float _age;
    private float _unseen;
    private Vector2 _moved;
    private bool _posed;

    /// <param name="name">The folder in content/figures: "people".</param>
    /// <param name="skins">What it wears at first.</param>
    public Figure(string name, params ReadOnlySpan<string> skins) : this(FigureModels.Get(name), skins) { }

    public Figure(FigureModel model, params ReadOnlySpan<string> skins)
    {
        Model = model;
        _outfit = new FigureOutfit(model);
        _pose = new FigurePose(model);
        _before = new FigurePose(model);
        _body = new FigureBody(model, _outfit);
        _pieces = new FigurePiece[model.Slots.Length];
        _order = new int[model.Slots.Length];
        _shown = new int[model.Slots.Length];
        _swapped = new int[model.Slots.Length];
        Array.Fill(_swapped, AsWorn);
        _held = new Picture?[model.Slots.Length];
        Wear(skins);
        Arrange();
    }

    /// <summary>Hears the words that animations say at certain times: "step".</summary>
    public event Action<string>? Noticed;

    /// <summary>Hears the name of an animation each time it reaches its end.</summary>
    public event Action<string>? Completed;

    public FigureModel Model { get; }

    /// <summary>Everything is seen through this colour.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>It stands large beside a screen, and is drawn in finer lines.</summary>
    public bool IsCloseUp { get; init; }

    /// <summary>Goes on while game time is slowed or stopped.</summary>
    public bool OnRealTime { get; init; }

    /// <summary>Speed of everything it does; 0 freezes it.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The side that is seen, as the lowest animation says.</summary>
    public FigureView View { get; private set; }

    /// <summary>Drawn the other way round, facing right.</summary>
    public bool Mirrored { get; private set; }

    /// <summary>
    /// Plays an animation from its start. Higher tracks move only the bones that they name, over the lower ones: a tray is
    /// carried on track 1 while track 0 walks.
    /// </summary>
    public void Play(int track, string name, bool loop = true, float speed = 1)
    {
        if (Find(name) is not { } animation)
        {
            return;
        }
        Fade();
        _tracks[track] = new FigureTrack { Animation = animation, Speed = speed, Loop = loop, Told = -1 };
        if (track == 0)
        {
            (View, Mirrored) = (animation.View, animation.Mirrored);
        }
        Arrange();
    }

    /// <summary>Ends what a track plays.</summary>
    public void Stop(int track)
    {
        if (_tracks[track].Animation is not null)
        {
            Fade();
            _tracks[track] = default;
            Arrange();
        }
    }

    /// <summary>Ends everything; the figure stands at rest.</summary>
    public void Clear()
    {
        Array.Clear(_tracks);
        Arrange();
        _fade = FadeTime;
        _posed = false;
    }

    /// <summary>The animation of a track, or null.</summary>
    public string? Playing(int track) => _tracks[track].Animation?.Name;

    /// <summary>Whether any track plays it.</summary>
    public bool IsPlaying(string name)
    {
        foreach (ref readonly var track in _tracks.AsSpan())
        {
            if (track.Animation?.Name == name)
            {
                return true;
            }
        }
        return false;
    }

    public void SetSpeed(int track, float speed) => _tracks[track].Speed = speed;

    /// <summary>Seconds that an animation takes at speed 1.</summary>
    public float Length(string name) => Find(name)?.Length ?? 0;

    private FigureAnimation? Find(string name)
    {
        if (!Model.Animations.TryGetValue((_outfit.Role, name), out var found))
        {
            Log.Error($"The figure {Model.Name} has no animation \"{name}\" for the role \"{_outfit.Role}\".");
        }
        return found;
    }

    /// <summary>The next pose grows out of the one last seen. Whoever was put elsewhere is there in it at once.</summary>
    private void Fade()
    {
        if (_posed)
        {
            _before.CopyFrom(_pose);
            _fade = WasPut ? FadeTime : 0;
        }
    }
}
