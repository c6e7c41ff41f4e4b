namespace Lumaren.Engine;

/// <summary>Steps towards a point, and the test whether somebody has reached it.</summary>
public static class Motion
{
    /// <summary>A step of at most this length; never past the point.</summary>
    public static Vector2 MovedTowards(this Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        var length = way.Length();
        return length <= step || length == 0 ? to : from + way * (step / length);
    }

    /// <summary>Two places are the same when next to nothing lies between them.</summary>
    public static bool IsAt(this Vector2 one, Vector2 other) => Vector2.DistanceSquared(one, other) < 1e-10f;
}
