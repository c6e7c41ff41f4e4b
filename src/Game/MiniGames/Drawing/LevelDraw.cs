namespace Lumaren.Game;

/// <summary>The figure that is drawn, and how far the stroke has come.</summary>
public sealed class LevelDraw(StrokeFigure figure) : OneInScene<LevelDraw>
{
    private const float UntilLesson = 0.75f;
    private const float LessonTime = 5;
    private const float TraceWidth = 16;
    private const float SplashTime = 0.45f;

    private readonly List<PointDrawControl> lstPoint = [];
    private SceneObject _free = null!;
    private readonly Sprite _drawn = new(Pictures.Get(figure.Drawn.Picture)) { Order = 1, Colour = Colour.White.WithOpacity(0.16f) };

    public StrokeFigure Figure { get; } = figure;

    /// <summary>The lines of this stroke, each once for either direction.</summary>
    public List<int> lineCpl { get; } = [];

    /// <summary>The point where the stroke is; 0 without one.</summary>
    public int pointStart { get; set; }

    /// <summary>The point that was entered last.</summary>
    public int nextPoint { get; set; }

    /// <summary>A stroke is under way.</summary>
    public bool isStartGame { get; set; }

    /// <summary>The points answer: not while the hand shows how it is done.</summary>
    public bool Answers { get; private set; } = true;

    public Colour LineColour { get; private set; }

    /// <summary>No free line leads on from where the stroke is.</summary>
    public bool IsStuck => Figure.Neighbours(pointStart).All(point => lineCpl.Contains(Key(pointStart, point)));

    private static bool IsLesson => GameSetting.IDGameDraw == 1 && GameSetting.TutDraw == 0;

    /// <summary>From 3 to 5 is 35, from 12 to 4 is 124.</summary>
    public static int Key(int from, int to) => from * (to < 10 ? 10 : 100) + to;

    /// <summary>Takes another pencil; the first lesson always has the same.</summary>
    public void RandomColor()
    {
        var (point, line) = StrokeColours.All[IsLesson ? 0 : Chance.Range(0, StrokeColours.All.Count)];
        lstPoint.ForEach(each => each.Paint(point, line));
        LineColour = line;
    }

    /// <summary>The first point within reach of the way that the pointer took.</summary>
    public IEnumerable<PointDrawControl> Met(Vector2 start, Vector2 end) =>
        from point in lstPoint
        let along = Along(point.Object.Position, start, end)
        where Vector2.Distance(Vector2.Lerp(start, end, along), point.Object.Position) <= PointDrawControl.Reach
        orderby along
        select point;

    /// <summary>The last line is there: the figure comes to life, and paint splashes out behind it.</summary>
    public void ShowDrawn()
    {
        var splash = new SceneObject("Splash") { new Sprite(Pictures.Get("strokes/splash")) };
        splash.LocalScale = Vector2.Zero;
        Object.Add(splash);
        splash.ScaleTo(1, SplashTime).With(Ease.OutBack);
        _drawn.FadeTo(1, 0.5f);
        _free.FadeTo(0, 0.3f);
        lstPoint.ForEach(static point => point.Leave());
    }

    /// <summary>It jumps for joy.</summary>
    public void Jump(float height, float seconds) => _drawn.Object.JumpTo(_drawn.Object.LocalPosition, height, seconds);

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(new SceneObject("Drawn") { _drawn }.At(Figure.Drawn.Position));
        _free = FreeLines();
        Object.Add(_free);
        foreach (var (number, place) in Figure.Points)
        {
            var point = new PointDrawControl(number);
            lstPoint.Add(point);
            Object.Add(new SceneObject("Point" + GameSetting.GetExactFormat(number)) { point }.At(place));
        }
    }

    protected override void OnStart()
    {
        RandomColor();
        if (IsLesson)
        {
            Run(Teach());
        }
    }

    /// <summary>How far along the way it passes a place, from 0 to 1.</summary>
    private static float Along(Vector2 place, Vector2 from, Vector2 to)
    {
        var way = to - from;
        return way == Vector2.Zero ? 1 : Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
    }

    private WorldCanvas FreeLines()
    {
        const float Dashes = 64;
        var canvas = new WorldCanvas("Free", (0, 0), order: 2) { new Group() };
        foreach (var (from, to) in Figure.Lines)
        {
            var (start, way) = (Figure.Points[from] / Picture.UnitsPerPixel, (Figure.Points[to] - Figure.Points[from]) / Picture.UnitsPerPixel);
            var count = (int)MathF.Ceiling(way.Length() / Dashes);
            for (var i = 0; i < count; i++)
            {
                var middle = start + way * ((i + 0.5f) / count);
                canvas.Add(new Box("Free", (way.Length() / count, 12), (middle.X, middle.Y)) { new Image("strokes/free") { DrawnFor = default } }.Turned(way));
            }
        }
        return canvas;
    }

    /// <summary>A hand draws the whole figure once, and then it is the player's turn.</summary>
    private IEnumerator<Wait> Teach()
    {
        Answers = false;
        yield return Wait.Seconds(UntilLesson);
        var hand = new PointingHand();
        World.Place(hand, Object);
        var way = Figure.Solve().Select(point => Figure.Points[point]).ToList();
        hand.Position = Object.Position + way[0];
        var trace = new WorldCanvas("Trace", (0, 0), order: 3);
        World.Place(trace, Object);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            var line = new Bar(from / Picture.UnitsPerPixel, from / Picture.UnitsPerPixel, TraceWidth, LineColour);
            trace.Add(line);
            for (var move = hand.MoveToWorld(Object.Position + to, LessonTime / way.Count).With(Ease.InOutSine); !move.HasEnded;)
            {
                yield return Wait.Frame;
                line.Lie(from / Picture.UnitsPerPixel, (hand.Position - Object.Position) / Picture.UnitsPerPixel);
            }
        }
        FinishTut();
        hand.Destroy();
        trace.Destroy();
    }

    private void FinishTut()
    {
        GameSetting.TutDraw = 1;
        Answers = true;
    }
}
