namespace Lumaren.Engine;

/// <summary>A picture in the world, around the position of its object; 100 art pixels are a unit.</summary>
public sealed class Sprite(Picture? picture = null) : Drawable, IColoured
{
    public Picture? Picture { get; set; } = picture;

    /// <summary>The picture is seen through this colour.</summary>
    public Colour Colour { get; set; } = Colour.White;

    public bool Mirrored { get; set; }

    protected internal override void Draw(DrawBatch batch)
    {
        if (Picture is not { } picture)
        {
            return;
        }
        var place = Matrix3x2.CreateScale(Mirrored ? -0.01f : 0.01f, 0.01f) * Object.Matrix;
        for (var i = 0; i < picture.Regions.Count; i++)
        {
            var region = picture.Regions[i];
            batch.Quad(region.Page, region.Place, region.Uv, place, Colour);
        }
    }
}
