namespace Lumaren.Engine;

/// <summary>A ribbon of light behind something that moves, thinner and fainter the older it is.</summary>
public sealed class Trail : Drawable, IColoured
{
    private const int MostPoints = 128;

    private readonly (Vector2 Place, double Time)[] _points = new (Vector2, double)[MostPoints];
    private int _last;
    private int _count;

    /// <summary>Width at the object, in art pixels.</summary>
    public float Width { get; set; } = 20;

    /// <summary>Seconds until a place is forgotten.</summary>
    public float Life { get; set; } = 0.4f;

    public Colour Colour { get; set; } = Colour.White;

    public Blend Blend { get; set; }

    protected internal override void OnEnable() => _count = 0;

    /// <summary>Notes where the object has come, after everything that moves it.</summary>
    protected internal override void OnLateFrame()
    {
        while (_count > 0 && Clock.GameTime - Point(_count - 1).Time > Life)
        {
            _count--;
        }
        if (_count == 0 || Point(0).Place != Object.Position)
        {
            _last = (_last + 1) % MostPoints;
            _points[_last] = (Object.Position, Clock.GameTime);
            _count = Math.Min(_count + 1, MostPoints);
        }
    }

    protected internal override void Draw(DrawBatch batch)
    {
        var half = Width / 2 * PixelSize * MathF.Sqrt(MathF.Abs(Object.Matrix.GetDeterminant()));
        Span<(Vector2, Vector2, Colour)> corners = stackalloc (Vector2, Vector2, Colour)[4];
        for (var i = 0; i < _count; i++)
        {
            var way = Point(Math.Max(0, i - 1)).Place - Point(Math.Min(_count - 1, i + 1)).Place;
            var left = 1 - Math.Min(1, (float)(Clock.GameTime - Point(i).Time) / Life);
            var side = way == Vector2.Zero ? default : Vector2.Normalize(new Vector2(-way.Y, way.X)) * (half * left);
            var colour = Colour.WithOpacity(Colour.A / 255f * left);
            corners[2] = (Point(i).Place + side, Vector2.Zero, colour);
            corners[3] = (Point(i).Place - side, Vector2.Zero, colour);
            if (i > 0)
            {
                batch.Quad(0, corners, Matrix3x2.Identity, Blend);
            }
            (corners[0], corners[1]) = (corners[2], corners[3]);
        }
    }

    /// <summary>The places where it was, the newest first.</summary>
    private ref readonly (Vector2 Place, double Time) Point(int back) => ref _points[(_last - back + MostPoints) % MostPoints];
}
