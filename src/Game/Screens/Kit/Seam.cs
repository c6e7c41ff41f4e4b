namespace Lumaren.Game;

/// <summary>A line of stitches across its box.</summary>
public sealed class Seam : Drawable
{
    private const float Stitch = 9;

    private readonly Picture _stitch = Pictures.Get("ui/stitch");

    protected override void Draw(DrawBatch batch)
    {
        var (area, ink) = (((Box)Object).Area, _stitch.Bounds);
        var count = (int)((area.Width + Stitch) / (2 * Stitch));
        var x = area.Centre.X - (count - 1) * Stitch;
        for (; count > 0; count--, x += 2 * Stitch)
        {
            var place = ink with { Left = x + ink.Left, Bottom = area.Centre.Y + ink.Bottom };
            batch.Quad(_stitch.Regions[0].Page, place, _stitch.Regions[0].Uv, Object.Matrix, Colour.White);
        }
    }
}
