namespace Lumaren.Engine;

public sealed partial class Particles
{
    private static readonly Area s_all = new(0, 0, 1, 1);
    private static readonly Area s_square = new(-5, -5, 10, 10);

    protected internal override void Draw(DrawBatch batch)
    {
        CatchUp();
        var place = StaysBehind ? Matrix3x2.Identity : ToWorld();
        for (var i = 0; i < _count; i++)
        {
            ref readonly var particle = ref _particles[i];
            var share = particle.Age / particle.Life;
            var size = particle.Size * OverLife(Sizes, share);
            var (sin, cos) = MathF.SinCos(particle.Angle * (MathF.PI / 180));
            var (x, y) = (particle.Position.X, particle.Position.Y);
            var toPlace = new Matrix3x2(cos * size, sin * size, -sin * size, cos * size, x, y) * place;
            var colour = OverLife(Colours, share).Tinted(particle.Colour).Tinted(Colour);
            if (_pictures.Length == 0)
            {
                batch.Quad(0, s_square, s_all, toPlace, colour, Blend);
                continue;
            }
            var regions = _pictures[particle.Picture].Regions;
            for (var r = 0; r < regions.Count; r++)
            {
                batch.Quad(regions[r].Page, regions[r].Place, regions[r].Uv, toPlace, colour, Blend);
            }
        }
    }

    /// <summary>In the world 100 art pixels are a unit; on a canvas they are what everything there is measured in.</summary>
    private Matrix3x2 ToWorld() =>
        Canvas.Above(Object) is null ? Matrix3x2.CreateScale(0.01f) * Object.Matrix : Object.Matrix;

    private static Colour OverLife(Colour[] colours, float share)
    {
        var at = share * (colours.Length - 1);
        var last = Math.Min((int)at, colours.Length - 2);
        return last < 0 ? colours[0] : Colour.Mix(colours[last], colours[last + 1], at - last);
    }
}
