using System.Runtime.CompilerServices;

namespace Lumaren.Engine;

// An outline is the letter grown by an exact distance, with round corners: pixels near enough to its edge are covered.
internal sealed partial class GlyphShape
{
    private void Grow(float distance)
    {
        // Several pixels are measured at once; there is room for them behind each row.
        var stride = Width + Vector<float>.Count;
        var nearest = new float[stride * Height];
        Array.Fill(nearest, float.MaxValue);
        var corner = new Vector2(Left, Top);
        foreach (var (from, to) in _edges)
        {
            Approach(nearest, stride, from - corner, to - corner, distance + 1);
        }
        for (var i = 0; i < Coverage.Length; i++)
        {
            var (row, column) = Math.DivRem(i, Width);
            var covered = Math.Clamp(distance + 0.5f - MathF.Sqrt(nearest[row * stride + column]), 0, 1);
            Coverage[i] = Math.Max(Coverage[i], (byte)(covered * 255 + 0.5f));
        }
    }

    /// <summary>Notes for all pixels around a piece of the edge how near they are to it, squared.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Approach(float[] nearest, int stride, Vector2 from, Vector2 to, float reach)
    {
        var lower = Vector2.Max(Vector2.Min(from, to) - new Vector2(reach), Vector2.Zero);
        var upper = Vector2.Min(Vector2.Max(from, to) + new Vector2(reach), new Vector2(Width, Height));
        var way = to - from;
        var (wayX, wayY) = (new Vector<float>(way.X), new Vector<float>(way.Y));
        var perLength = new Vector<float>(1 / way.LengthSquared());
        for (var row = (int)lower.Y; row < upper.Y; row++)
        {
            var y = new Vector<float>(row + 0.5f - from.Y);
            for (var column = (int)lower.X; column < upper.X; column += Vector<float>.Count)
            {
                var x = Vector<float>.Indices + new Vector<float>(column + 0.5f - from.X);
                var along = Vector.Min(Vector.Max((x * wayX + y * wayY) * perLength, Vector<float>.Zero), Vector<float>.One);
                var (offX, offY) = (x - wayX * along, y - wayY * along);
                var noted = nearest.AsSpan(row * stride + column);
                Vector.Min(new Vector<float>(noted), offX * offX + offY * offY).CopyTo(noted);
            }
        }
    }
}
