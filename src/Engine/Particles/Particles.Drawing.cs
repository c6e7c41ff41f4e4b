/*
 * Draws the living particles after bringing them up to the present, as they may not have moved
 * since they were last seen. Each one's age as a share of its life sets its size and colour, and
 * its own matrix is followed by the object's, except when particles stay behind and are already in
 * the world.
 */
namespace Lumaren.Engine;

public sealed partial class Particles
{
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
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(particle.Angle));
            var (x, y) = (particle.Position.X, particle.Position.Y);
            var toPlace = new Matrix3x2(cos * size, sin * size, -sin * size, cos * size, x, y) * place;
            var colour = OverLife(Colours, share).Tinted(particle.Colour).Tinted(Colour);
            if (_pictures.Length == 0)
            {
                batch.Fill(s_square, toPlace, colour, Blend);
            }
            else
            {
                batch.Draw(_pictures[particle.Picture], toPlace, colour, Blend);
            }
        }
    }

    private Matrix3x2 ToWorld() => Matrix3x2.CreateScale(PixelSize) * Object.Matrix;

    private static Colour OverLife(Colour[] colours, float share)
    {
        var at = share * (colours.Length - 1);
        // With three colours and a share of 0.75, at is 1.5, so colours 1 and 2 mix by half. The
        // cap keeps a share of 1 on the last pair, and a single colour gives -1.
        var last = Math.Min((int)at, colours.Length - 2);
        return last < 0 ? colours[0] : Colour.Mix(colours[last], colours[last + 1], at - last);
    }
}
