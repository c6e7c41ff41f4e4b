namespace Lumaren.Engine;

/// <summary>
/// A smooth curve through points (Catmull-Rom), followed at constant speed: each segment is drawn as ten straight pieces,
/// and time is shared among all pieces by their length, so that far points do not make anybody run.
/// </summary>
public sealed class CurvedPath
{
    private const int Pieces = 10;

    private readonly Vector2[] _points;
    private readonly float[] _ways;

    /// <param name="points">At least one. The first and the last are the ends of the curve.</param>
    public CurvedPath(ReadOnlySpan<Vector2> points)
    {
        _points = new Vector2[(points.Length - 1) * Pieces + 1];
        _ways = new float[_points.Length];
        _points[0] = points[0];
        for (var i = 1; i < _points.Length; i++)
        {
            var segment = (i - 1) / Pieces;
            var before = points[Math.Max(0, segment - 1)];
            var after = points[Math.Min(points.Length - 1, segment + 2)];
            _points[i] = i % Pieces == 0
                ? points[i / Pieces]
                : Between(before, points[segment], points[segment + 1], after, i % Pieces / (float)Pieces);
            _ways[i] = _ways[i - 1] + Vector2.Distance(_points[i - 1], _points[i]);
        }
    }

    /// <summary>Length of the whole curve.</summary>
    public float Length => _ways[^1];

    /// <summary>The point after a share of the way, from 0 to 1.</summary>
    public Vector2 At(float share)
    {
        if (share >= 1 || Length == 0)
        {
            return _points[^1];
        }
        var way = Math.Max(0, share) * Length;
        var found = Array.BinarySearch(_ways, way);
        if (found >= 0)
        {
            return _points[found];
        }
        var next = ~found;
        return Vector2.Lerp(_points[next - 1], _points[next], (way - _ways[next - 1]) / (_ways[next] - _ways[next - 1]));
    }

    private static Vector2 Between(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        0.5f * (2 * from + (to - before) * t
            + (2 * before - 5 * from + 4 * to - after) * (t * t)
            + (3 * from - before - 3 * to + after) * (t * t * t));
}
