namespace Lumaren.Content;

/// <summary>Finds places for rectangles on a page: each as high up as the ones before it allow.</summary>
public sealed class Skyline(int width, int maxHeight)
{
    // The lower edge of what is placed so far, from left to right.
    private readonly List<(int X, int Y, int Width)> _steps = [(0, 0, width)];

    /// <summary>The lower edge of all.</summary>
    public int Height { get; private set; }

    public (int X, int Y)? Place(int itemWidth, int itemHeight)
    {
        var best = -1;
        var bestY = int.MaxValue;
        for (var i = 0; i < _steps.Count && _steps[i].X + itemWidth <= width; i++)
        {
            var y = Under(i, itemWidth);
            if (y < bestY && y + itemHeight <= maxHeight)
            {
                (best, bestY) = (i, y);
            }
        }
        if (best < 0)
        {
            return null;
        }
        var x = _steps[best].X;
        Cover(best, x, bestY + itemHeight, itemWidth);
        Height = Math.Max(Height, bestY + itemHeight);
        return (x, bestY);
    }

    private int Under(int first, int itemWidth)
    {
        var y = 0;
        var end = _steps[first].X + itemWidth;
        for (var i = first; i < _steps.Count && _steps[i].X < end; i++)
        {
            y = Math.Max(y, _steps[i].Y);
        }
        return y;
    }

    private void Cover(int at, int x, int y, int itemWidth)
    {
        var end = x + itemWidth;
        while (at < _steps.Count && _steps[at].X + _steps[at].Width <= end)
        {
            _steps.RemoveAt(at);
        }
        if (at < _steps.Count && _steps[at].X < end)
        {
            var rest = _steps[at];
            _steps[at] = (end, rest.Y, rest.X + rest.Width - end);
        }
        _steps.Insert(at, (x, y, itemWidth));
    }
}
