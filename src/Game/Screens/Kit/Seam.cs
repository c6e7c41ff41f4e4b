/*
 * Repeats one stitch picture along the middle of its box, as often as the width allows.
 */
namespace Lumaren.Game;

/// <summary>A line of stitches across its box.</summary>
public sealed class Seam : Drawable
{
    private const float Stitch = 9;

    private readonly Picture _stitch = Pictures.Get("ui/stitch");

    protected override void Draw(DrawBatch batch)
    {
        var area = ((Box)Object).Area;
        // A width of 100 gives 6 stitches, from 45 left to 45 right of the centre; below 9 there
        // are none.
        var count = (int)((area.Width + Stitch) / (2 * Stitch));
        var x = area.Centre.X - (count - 1) * Stitch;
        for (; count > 0; count--, x += 2 * Stitch)
        {
            batch.Draw(_stitch, Matrix3x2.CreateTranslation(x, area.Centre.Y) * Object.Matrix, Colour.White);
        }
    }
}
