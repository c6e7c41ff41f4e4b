namespace Lumaren.Game;

/// <summary>How a station is seen: its pieces, the pictures of its level, and how it moves when it works or is tapped.</summary>
public sealed partial class StationLook : Component
{
    /// <summary>The part that is the station itself.</summary>
    public const string Main = "";

    /// <summary>What stands in the station's place as long as that is far from opening; parts of it that live begin with this name.</summary>
    internal const string Before = "before";

    /// <summary>Parts that stand out above the station itself.</summary>
    private static readonly string[] s_outer = ["front", "screen", "lid"];

    private const float Edge = 0.2f;
    private const float SignHeight = 0.15f;

    private readonly Dictionary<string, Piece> _pieces = [];

    /// <summary>What its picture covers, in units from the station's place.</summary>
    public Area Seen { get; private set; } = new(-0.5f, 0, 1, 1);

    /// <summary>Where it stands in the room.</summary>
    public Vector2 Home => _pieces[Main].Home;

    /// <summary>What lies there for the nurse, if she takes things from it.</summary>
    public Stock? Stock { get; set; }

    /// <summary>Where the number of a tap stands.</summary>
    public Vector2 Corner => new(Seen.Left + Edge, SignHeight);

    /// <summary>Where the ring stands that fills while it works.</summary>
    public Vector2 RightCorner => new(Seen.Right - Edge, SignHeight);

    /// <summary>Nothing of it is here.</summary>
    public bool IsHidden
    {
        set
        {
            foreach (var piece in _pieces.Values)
            {
                piece.Sprite.Hidden = value;
            }
        }
    }

    /// <summary>Its middle, in the world.</summary>
    public Vector2 Middle => Vector2.Transform(Seen.Centre, Object.Matrix);

    public void Add(string part, SceneObject thing)
    {
        var piece = new Piece(thing);
        _pieces[part] = piece;
        if (part == Main)
        {
            var ink = piece.Own.Bounds;
            Seen = new(ink.Left / 100, ink.Bottom / 100, ink.Width / 100, ink.Height / 100);
        }
    }

    /// <summary>A part that moves or changes by itself: "lid", "screen", "front".</summary>
    public SceneObject? Part(string name) => _pieces.GetValueOrDefault(name)?.Thing;

    /// <summary>Whoever taps one of its parts means the station.</summary>
    public void BringTapsTo(Devices station)
    {
        foreach (var name in s_outer)
        {
            if (_pieces.TryGetValue(name, out var piece))
            {
                piece.Thing.Add(new TapShape(Outline.Of(piece.Own)) { Of = station.Shape });
            }
        }
    }

    /// <summary>Shows a part with another picture.</summary>
    public void Show(string part, string picture)
    {
        if (_pieces.TryGetValue(part, out var piece))
        {
            piece.Sprite.Picture = LocalPictures.Get(picture);
        }
    }

    /// <summary>Shows the station as it is at this level; 0 is locked, under a dust sheet.</summary>
    /// <param name="level">The station's level.</param>
    /// <param name="isFar">It will not open soon: something else stands in its place.</param>
    public void ShowLevel(int level, bool isFar = false)
    {
        // Three looks serve up to five levels.
        var look = level == 0 ? 0 : Math.Min(level / 2 + 1, 3);
        if (Stock is not null)
        {
            Stock.Hidden = look == 0;
        }
        foreach (var (part, piece) in _pieces)
        {
            var isBefore = part.StartsWith(Before, StringComparison.Ordinal);
            piece.Sprite.Hidden = isFar != isBefore || (look == 0 && !isBefore && part != Main);
            piece.Sprite.Picture = LocalPictures.Find($"stations/{piece.Thing.Name}-{look}") ?? piece.Own;
        }
    }

    /// <summary>Shows only this picture.</summary>
    public void ShowLocked(string picture)
    {
        ShowLevel(0);
        Show(Main, picture);
    }

    /// <summary>A piece of furniture that belongs to the station.</summary>
    private sealed class Piece(SceneObject thing)
    {
        public SceneObject Thing { get; } = thing;

        public Sprite Sprite { get; } = thing.Get<Sprite>()!;

        /// <summary>The picture with which the room was drawn.</summary>
        public Picture Own { get; } = thing.Get<Sprite>()!.Picture!;

        /// <summary>Where it belongs.</summary>
        public Vector2 Home { get; } = thing.LocalPosition;

        /// <summary>How far it has slid from there.</summary>
        public Vector2 Shift { get; set; }
    }
}
