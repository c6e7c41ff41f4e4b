namespace Lumaren.Engine;

/// <summary>A picture in the world, around the position of its object.</summary>
public sealed class Sprite(Picture? picture = null) : Drawable, IColoured
{
    public Picture? Picture { get; set; } = picture;

    /// <summary>The picture is seen through this colour.</summary>
    public Colour Colour { get; set; } = Colour.White;

    public bool Mirrored { get; set; }

    protected internal override void Draw(DrawBatch batch)
    {
        if (Picture is not null)
        {
            const float Size = Picture.UnitsPerPixel;
            batch.Draw(Picture, Matrix3x2.CreateScale(Mirrored ? -Size : Size, Size) * Object.Matrix, Colour);
        }
    }
}
