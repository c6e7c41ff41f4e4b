namespace Lumaren.Game;

/// <summary>The two lines that the runners of the sledge leave in the snow. They lie on the road, and pass by with it.</summary>
internal sealed class RunnerTrack : Drawable
{
    private const float Apart = 0.15f;
    private const float Depth = 0.06f;
    private const float Rim = 0.04f;

    /// <summary>From the middle of the sledge to the end of its runners.</summary>
    private static readonly Vector2 s_end = new(-1.1f, 0.08f);

    private static readonly Colour s_shadow = Colour.Mix(Palette.Blue, Palette.Ink, 0.4f).WithOpacity(0.45f);
    private static readonly Colour s_light = Colour.White.WithOpacity(0.5f);

    /// <summary>Where the way bends, and its two ends; the oldest first.</summary>
    private readonly List<Vector2> _way = [];

    public RunnerTrack() => Order = RunnerRoad.Order - 2;

    protected override void OnFrame()
    {
        if (MiniGameRunController.Instance is { IsStill: false } game)
        {
            var passed = new Vector2(game.speedItem * Clock.Delta, 0);
            for (var i = 0; i < _way.Count; i++)
            {
                _way[i] -= passed;
            }
            while (_way.Count > 2 && _way[1].X < RunnerRoad.End)
            {
                _way.RemoveAt(0);
            }
        }
    }

    /// <summary>Notes where the sledge has come, after everything that moves it.</summary>
    protected override void OnLateFrame()
    {
        var here = Object.Position + s_end;
        if (_way.Count == 0 || here.X < _way[^1].X)
        {
            // Another run: it came here from afar.
            _way.Clear();
            _way.Add(here with { X = RunnerRoad.End });
        }
        else if (_way.Count > 1 && _way[^1].Y == here.Y && _way[^2].Y == here.Y)
        {
            _way.RemoveAt(_way.Count - 1);
        }
        _way.Add(here);
    }

    protected override void Draw(DrawBatch batch)
    {
        foreach (var side in (ReadOnlySpan<float>)[Apart, 0])
        {
            Draw(batch, side, Depth, s_shadow);
            Draw(batch, side - Depth, Rim, s_light);
        }
    }

    /// <summary>One line, whose upper edge lies so much above the way.</summary>
    private void Draw(DrawBatch batch, float above, float height, Colour colour)
    {
        for (var i = 1; i < _way.Count; i++)
        {
            var (from, to) = (_way[i - 1] + new Vector2(0, above), _way[i] + new Vector2(0, above));
            var down = new Vector2(0, -height);
            batch.Quad(0, [(from, default, colour), (from + down, default, colour), (to, default, colour), (to + down, default, colour)], Matrix3x2.Identity);
        }
    }
}
