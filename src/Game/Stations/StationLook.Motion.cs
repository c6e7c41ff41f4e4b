namespace Lumaren.Game;

// How a station moves: all its pieces together, as one thing that stands on the floor.
public sealed partial class StationLook
{
    private const float Sprout = 0.3f;
    private const float SwingPace = 24;
    private const float SwingLoss = 9;
    private const float WorkPace = 16;
    private const float WorkStrength = 0.012f;
    private const float Still = 0.002f;

    private float _swing;
    private float _swingTime;
    private float _grown = 1;
    private bool _moves;
    private Particles? _sparks;

    /// <summary>How far all of it is from its place.</summary>
    public Vector2 Away
    {
        get;
        set
        {
            field = value;
            Arrange(_grown);
        }
    }

    /// <summary>Hums and trembles.</summary>
    public bool IsWorking { get; set; }

    /// <summary>The level pauses, and so does the work.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Answers a tap.</summary>
    public void Squash() => Swing(0.1f);

    /// <summary>Shows off an upgrade.</summary>
    public void Bounce() => Swing(0.25f);

    /// <summary>The dust sheet goes, and the station grows out of the floor.</summary>
    public void Appear(int level)
    {
        ShowLevel(level);
        // It grows from the next picture on, and would stand in this one at full size.
        Arrange(_grown = Sprout);
        this.Count(Sprout, 1, 0.5f, share => Arrange(_grown = share)).With(Ease.OutBack);
    }

    /// <summary>Slides a part up or down, so that it fits whoever stands there; 0 brings it home.</summary>
    public void Slide(string part, float height, float seconds = 0.3f)
    {
        if (_pieces.TryGetValue(part, out var piece))
        {
            this.Count(piece.Shift.Y, height, seconds, y =>
            {
                piece.Shift = new Vector2(0, y);
                Arrange(_grown);
            });
        }
    }

    /// <summary>Throws stars.</summary>
    public void Sparkle()
    {
        if (_sparks is null && _pieces.TryGetValue(Main, out var piece))
        {
            var seen = piece.Own.Bounds;
            _sparks = new Particles("ui/spark")
            {
                Layer = Layer.Gameplay,
                Auto = false,
                Duration = 0.1f,
                Burst = 14,
                Life = (0.4f, 0.8f),
                Shape = ParticleShape.Box(seen.Width * 0.6f, seen.Height * 0.5f),
                Speed = (60, 190),
                Size = (0.8f, 1.5f),
                Sizes = [0.4f, 1, 0],
                Spin = (-120, 120),
            };
            piece.Thing.Add(new SceneObject("Sparks") { _sparks }.At(seen.Centre / 100));
        }
        _sparks?.Play();
    }

    protected override void OnFrame()
    {
        var works = IsWorking && !IsFrozen;
        if (!works && !_moves)
        {
            return;
        }
        _swingTime += Clock.Delta;
        var swing = _swing * MathF.Exp(-SwingLoss * _swingTime) * MathF.Cos(SwingPace * _swingTime);
        _moves = works || _swing * MathF.Exp(-SwingLoss * _swingTime) > Still;
        Arrange(_moves ? _grown - swing + (works ? WorkStrength * MathF.Sin(WorkPace * _swingTime) : 0) : _grown);
    }

    private void Swing(float strength)
    {
        (_swing, _swingTime, _moves) = (strength, 0, true);
    }

    /// <summary>Gives all pieces this height; what grows thinner grows taller.</summary>
    private void Arrange(float height)
    {
        if (!_pieces.TryGetValue(Main, out var main))
        {
            return;
        }
        var size = new Vector2(_grown + (_grown - height) / 2, height);
        foreach (var piece in _pieces.Values)
        {
            piece.Thing.LocalScale = size;
            piece.Thing.LocalPosition = main.Home + (piece.Home - main.Home) * size + piece.Shift + Away;
        }
    }
}
