namespace Lumaren.Game;

/// <summary>A photo of a figure: its lines, and what it turns into once it is drawn.</summary>
internal static class StrokeMiniature
{
    private const float Nearest = 0.2f;
    private const float Width = 24;
    private const float Faint = 0.25f;

    private static readonly Vector2 s_rim = new(70);

    public static Box Of(int level, bool isDone)
    {
        var figure = StrokeFigure.Load(level);
        var scene = new Box("Miniature", (0, 0));
        foreach (var part in Parts(figure, isDone))
        {
            scene.Add(part);
        }
        return new LevelPhoto(new(Palette.Paper), [.. figure.Points.Values], s_rim, s_rim, Nearest, scene);
    }

    /// <summary>The figure in the size in which it is drawn.</summary>
    internal static IEnumerable<Box> Parts(StrokeFigure figure, bool isDone)
    {
        var drawn = figure.Drawn.Position / Picture.UnitsPerPixel;
        yield return new Icon(figure.Drawn.Picture, at: (drawn.X, drawn.Y)) { Image = { Colour = Colour.White.WithOpacity(isDone ? 1 : Faint) } };
        foreach (var (from, to) in figure.Lines)
        {
            yield return new Bar(figure.Points[from] / Picture.UnitsPerPixel, figure.Points[to] / Picture.UnitsPerPixel, Width, isDone ? Palette.Ink : Palette.Violet);
        }
    }
}
