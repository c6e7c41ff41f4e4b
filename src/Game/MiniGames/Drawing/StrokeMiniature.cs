namespace Lumaren.Game;

/// <summary>The lines of a figure as small as a stamp.</summary>
internal static class StrokeMiniature
{
    private const float Size = 0.145f;
    private const float Width = 26;

    public static Box Of(int level)
    {
        var figure = StrokeFigure.Load(level);
        var box = new Box("Miniature", (0, 0));
        foreach (var (from, to) in figure.Lines)
        {
            box.Add(new Bar(figure.Points[from] / Picture.UnitsPerPixel, figure.Points[to] / Picture.UnitsPerPixel, Width, Palette.Violet));
        }
        return box.Times(Size);
    }
}
