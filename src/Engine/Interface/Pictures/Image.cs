namespace Lumaren.Engine;

/// <summary>
/// A picture that fills its box. One with borders keeps them and stretches only its middle; without a picture the box is
/// plain colour.
/// </summary>
public class Image : Drawable, IContent, IColoured
{
    public Image(Picture? picture = null) => Picture = picture;

    public Image(string picture) : this(Pictures.Get(picture)) { }

    public Image(Colour colour) => Colour = colour;

    public Picture? Picture { get; set; }

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>How the picture fills up with <see cref="Amount"/>: a bar or a ring.</summary>
    public ImageFill Fill { get; set; }

    /// <summary>How much of it is filled, from 0 to 1.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>
    /// The box around its pivot for which the picture was drawn: outlines and shadows reach beyond it, icons keep their place
    /// in it. Without it, the ink fills the box.
    /// </summary>
    public Vector2 DrawnFor { get; set; }

    /// <summary>Keeps the picture's own shape within the box.</summary>
    public bool KeepShape { get; set; }

    /// <summary>The size in which the picture was drawn.</summary>
    public Vector2 ContentSize => Picture?.Bounds.Size ?? Vector2.Zero;

    /// <summary>Gives the box the size in which the picture was drawn.</summary>
    public void UseOwnSize() => ((Box)Object).Size = ContentSize;

    protected internal override void Draw(DrawBatch batch) => Draw(batch, null);

    /// <summary>Draws the picture itself, or only the light that falls on it.</summary>
    internal void Draw(DrawBatch batch, Shine? light)
    {
        var area = AreaIn(((Box)Object).Area);
        if (Colour.A == 0 || area.Width <= 0 || area.Height <= 0)
        {
            return;
        }
        var pen = new ImagePen(batch, Object.Matrix, Colour, Fill, Math.Clamp(Amount, 0, 1), area, light);
        if (Picture is not { } picture)
        {
            pen.Draw(0, area, Area.Unit);
        }
        else if (picture.Borders != default && picture.Regions is [var only])
        {
            DrawNineParts(pen, picture, only, area);
        }
        else
        {
            DrawStretched(pen, picture, area);
        }
    }

    private Area AreaIn(Area box)
    {
        if (Picture is not { Bounds: var ink } picture || DrawnFor == default)
        {
            return box;
        }
        if (picture.Borders != default)
        {
            return new(box.Left + ink.Left + DrawnFor.X / 2, box.Bottom + ink.Bottom + DrawnFor.Y / 2,
                box.Width + ink.Width - DrawnFor.X, box.Height + ink.Height - DrawnFor.Y);
        }
        var scale = Math.Min(box.Width / DrawnFor.X, box.Height / DrawnFor.Y);
        var (middle, size) = (box.Centre, ink.Size * scale);
        return new(middle.X + ink.Left * scale, middle.Y + ink.Bottom * scale, size.X, size.Y);
    }

    private void DrawStretched(in ImagePen pen, Picture picture, Area area)
    {
        var scale = area.Size / picture.Bounds.Size;
        if (KeepShape)
        {
            scale = new Vector2(Math.Min(scale.X, scale.Y));
        }
        var corner = area.Centre - picture.Bounds.Size * scale / 2;
        for (var i = 0; i < picture.Regions.Count; i++)
        {
            var region = picture.Regions[i];
            var from = corner + (new Vector2(region.Place.Left, region.Place.Bottom)
                - new Vector2(picture.Bounds.Left, picture.Bounds.Bottom)) * scale;
            pen.Draw(region.Page, new(from.X, from.Y, region.Place.Width * scale.X, region.Place.Height * scale.Y), region.Uv);
        }
    }

    private static void DrawNineParts(in ImagePen pen, Picture picture, Region region, Area area)
    {
        // A picture may have more on its page than its ink, or less; borders count from the region's own edges.
        var (place, uv, borders) = (region.Place, region.Uv, picture.Borders);
        var shrink = Math.Min(1, Math.Min(
            area.Width / Math.Max(1, borders.Left + borders.Right), area.Height / Math.Max(1, borders.Top + borders.Bottom)));
        Span<float> x = [area.Left, area.Left + borders.Left * shrink, area.Right - borders.Right * shrink, area.Right];
        Span<float> y = [area.Top, area.Top - borders.Top * shrink, area.Bottom + borders.Bottom * shrink, area.Bottom];
        Span<float> u = [0, borders.Left / place.Width, 1 - borders.Right / place.Width, 1];
        Span<float> v = [0, borders.Top / place.Height, 1 - borders.Bottom / place.Height, 1];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var part = new Area(x[column], y[row + 1], x[column + 1] - x[column], y[row] - y[row + 1]);
                if (part.Width <= 0 || part.Height <= 0)
                {
                    continue;
                }
                var from = new Area(
                    uv.Left + u[column] * uv.Width, uv.Bottom + v[row] * uv.Height,
                    (u[column + 1] - u[column]) * uv.Width, (v[row + 1] - v[row]) * uv.Height);
                // Without borders to a side, all of it is stretched that way, and none of it is plain.
                if ((column == 1 && borders.Left + borders.Right > 0) || (row == 1 && borders.Top + borders.Bottom > 0))
                {
                    pen.DrawMiddle(region.Page, part, from);
                }
                else
                {
                    pen.Draw(region.Page, part, from);
                }
            }
        }
    }
}
