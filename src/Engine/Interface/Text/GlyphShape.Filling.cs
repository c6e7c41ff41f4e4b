using System.Runtime.CompilerServices;

namespace Lumaren.Engine;

// Letters are filled here because the strokes of the game's fonts overlap: each pixel must count once, however many strokes
// lie over it. Many fine lines run through each row of pixels; along them the letter begins and ends at exact places.
internal sealed partial class GlyphShape
{
    private const int LinesOfPixel = 15;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Fill()
    {
        var (starts, crossings) = Crossings();
        var row = new float[Width + 1];
        for (var y = 0; y < Height; y++)
        {
            Array.Clear(row);
            for (var line = y * LinesOfPixel; line < (y + 1) * LinesOfPixel; line++)
            {
                var onLine = crossings.AsSpan(starts[line]..starts[line + 1]);
                Sort(onLine);
                var turns = 0;
                for (var i = 0; i < onLine.Length; i++)
                {
                    if (turns != 0)
                    {
                        Cover(row, onLine[i - 1].X, onLine[i].X);
                    }
                    turns += onLine[i].Turn;
                }
            }
            for (var x = 0; x < Width; x++)
            {
                Coverage[y * Width + x] = (byte)(Math.Min(1, row[x] / LinesOfPixel) * 255 + 0.5f);
            }
        }
    }

    /// <summary>Where the letter's edge crosses each fine line, and whether it goes down or up there.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private (int[] Starts, (float X, int Turn)[] Crossings) Crossings()
    {
        var ends = new int[Height * LinesOfPixel + 1];
        foreach (var (from, to) in _edges)
        {
            var last = LineBelow(Math.Max(from.Y, to.Y));
            for (var line = LineBelow(Math.Min(from.Y, to.Y)); line < last; line++)
            {
                ends[line]++;
            }
        }
        for (var line = 1; line < ends.Length; line++)
        {
            ends[line] += ends[line - 1];
        }
        // Filled from the back, each end becomes the start of its line.
        var crossings = new (float, int)[ends[^1]];
        foreach (var (from, to) in _edges)
        {
            var (upper, lower, turn) = from.Y < to.Y ? (from, to, 1) : (to, from, -1);
            var slope = (lower.X - upper.X) / (lower.Y - upper.Y);
            var last = LineBelow(lower.Y);
            for (var line = LineBelow(upper.Y); line < last; line++)
            {
                var y = Top + (line + 0.5f) / LinesOfPixel;
                crossings[--ends[line]] = (upper.X + (y - upper.Y) * slope - Left, turn);
            }
        }
        return (ends, crossings);
    }

    private int LineBelow(float y) => (int)MathF.Ceiling((y - Top) * LinesOfPixel - 0.5f);

    /// <summary>There are never more than a few on a line.</summary>
    private static void Sort(Span<(float X, int Turn)> crossings)
    {
        for (var i = 1; i < crossings.Length; i++)
        {
            var moved = crossings[i];
            var place = i;
            for (; place > 0 && crossings[place - 1].X > moved.X; place--)
            {
                crossings[place] = crossings[place - 1];
            }
            crossings[place] = moved;
        }
    }

    private static void Cover(float[] row, float from, float to)
    {
        for (var x = (int)from; x < to; x++)
        {
            row[x] += Math.Min(to, x + 1) - Math.Max(from, x);
        }
    }
}
