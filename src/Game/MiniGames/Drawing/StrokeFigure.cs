namespace Lumaren.Game;

/// <summary>A figure to be drawn in one stroke, as content/rooms shows it: numbered points, and lines that join them.</summary>
public sealed class StrokeFigure
{
    private readonly Scenery _plan;

    private StrokeFigure(Scenery plan, string name)
    {
        (_plan, Name) = (plan, name);
        Points = plan.Marks.ToDictionary(static mark => Number(mark.Name.Split('-')[1]), static mark => mark.Position);
        Lines = [.. plan.Lines.Select(static line => line.Name.Split('-')).Select(static name => (Number(name[1]), Number(name[2])))];
    }

    public string Name { get; }

    /// <summary>Where the points are, by their numbers.</summary>
    public IReadOnlyDictionary<int, Vector2> Points { get; }

    public IReadOnlyList<(int From, int To)> Lines { get; }

    /// <summary>What the figure turns into when the last line is there.</summary>
    public Scenery.Piece Drawn => _plan.Pieces[0];

    public static StrokeFigure Load(int level)
    {
        var name = "stroke" + GameSetting.GetExactFormat(level);
        return new(Scenery.Load(name), name);
    }

    /// <summary>The points to which a point may be joined.</summary>
    public IEnumerable<int> Neighbours(int point) =>
        Lines.Where(line => line.From == point || line.To == point).Select(line => line.From == point ? line.To : line.From);

    /// <summary>The points in an order that draws every line once; empty if there is none.</summary>
    public IReadOnlyList<int> Solve()
    {
        // Where an odd number of lines meet, the stroke begins or ends. Dead ends are put aside until the rest has come back to them.
        var left = Points.Keys.ToDictionary(static point => point, point => Neighbours(point).ToList());
        var way = new Stack<int>([left.Keys.FirstOrDefault(point => left[point].Count % 2 == 1, left.Keys.First())]);
        var solved = new List<int>();
        while (way.TryPeek(out var at))
        {
            if (left[at] is [.., var next])
            {
                left[at].Remove(next);
                left[next].Remove(at);
                way.Push(next);
            }
            else
            {
                solved.Add(way.Pop());
            }
        }
        return solved.Count == Lines.Count + 1 ? solved : [];
    }

    private static int Number(string text) => int.Parse(text, System.Globalization.CultureInfo.InvariantCulture);
}
