namespace Lumaren.Engine;

/// <summary>
/// A soft band of light across the picture on the same box. It only falls where the picture is, and shows in the picture's
/// own colours.
/// </summary>
public sealed class Shine : Drawable
{
    /// <summary>The light changes softly, so the picture is lit in patches of this size.</summary>
    private const float Patch = 10;

    /// <summary>Where the band is: at 0 just before the picture, at 1 just past it.</summary>
    public float Location { get; set => field = Math.Clamp(value, 0, 1); }

    /// <summary>Half the width of the band, as a share of the picture.</summary>
    public float Width { get; set => field = Math.Clamp(value, 0, 1); } = 0.25f;

    /// <summary>How much of the band is edge.</summary>
    public float Softness { get; set => field = Math.Clamp(value, 0.01f, 1); } = 1;

    public float Brightness { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>How much the light brings out the picture's colours.</summary>
    public float Highlight { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>How the band leans, in degrees: upright at 90.</summary>
    public float Rotation { get; set; } = 135;

    protected internal override void Draw(DrawBatch batch)
    {
        if (Location is > 0 and < 1 && Width > 0)
        {
            Object.Get<Image>()?.Draw(batch, this);
        }
    }

    /// <summary>Lights one part of the picture.</summary>
    internal void Draw(DrawBatch batch, int page, Area part, Area uv, in Matrix3x2 place, Area whole)
    {
        var (columns, rows) = ((int)MathF.Ceiling(part.Width / Patch), (int)MathF.Ceiling(part.Height / Patch));
        var patch = part.Size / new Vector2(columns, rows);
        Span<(Vector2 At, Vector2 Uv, Colour Colour)> corners = stackalloc (Vector2, Vector2, Colour)[4];
        for (var i = 0; i < columns * rows; i++)
        {
            var corner = new Vector2(part.Left, part.Bottom) + new Vector2(i % columns, i / columns) * patch;
            var light = 0;
            for (var k = 0; k < 4; k++)
            {
                var at = corner + new Vector2(k % 2, 1 - k / 2) * patch;
                var strength = LightAt(at, whole);
                light += strength;
                corners[k] = (at, ImagePen.UvAt(at, part, uv), Colour.White with { A = strength });
            }
            if (light > 0)
            {
                batch.Quad(page, corners, place, Blend.Light);
            }
        }
    }

    private byte LightAt(Vector2 point, Area whole)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Rotation));
        var across = new Vector2(sin, -cos);
        var place = Vector2.Dot(point - whole.Centre, across) / Vector2.Dot(whole.Size, Vector2.Abs(across)) + 0.5f;
        var middle = -Width + Location * (1 + 2 * Width);
        var near = Math.Clamp((1 - Math.Abs(place - middle) / Width) / Softness, 0, 1);
        var strength = Math.Min(1, Brightness * (0.5f + 3 * Highlight));
        return (byte)(near * near * (3 - 2 * near) * strength * 255);
    }
}
