using System.Numerics;
using Lumaren.Engine;

namespace Lumaren.Desktop;

/// <summary>A moving pattern that shows whether the window draws: a frame of ten units in height, a lamp, soft light.</summary>
internal sealed class TestCard : Drawable
{
    private static readonly Area s_all = new(0, 0, 1, 1);

    protected override void Draw(DrawBatch batch)
    {
        Box(batch, new(-8, -5, 16, 10), Colour.Hex("FFF1DC"));
        Box(batch, new(-7.9f, -4.9f, 15.8f, 9.8f), Colour.Hex("8FE0CC"));
        for (var i = 0; i < 12; i++)
        {
            var turn = Matrix3x2.CreateRotation(i * MathF.Tau / 12 + (float)Clock.GameTime) * Matrix3x2.CreateTranslation(Object.Position);
            batch.Quad(0, new Area(1, -0.2f, 2, 0.4f), s_all, turn, Colour.Hex("E8486F").WithOpacity((i + 1) / 12f));
            batch.Quad(0, new Area(2, -0.1f, 2, 0.2f), s_all, turn, Colour.Hex("F29F2E").WithOpacity(0.5f), Blend.Light);
        }
    }

    private static void Box(DrawBatch batch, Area area, Colour colour) =>
        batch.Quad(0, area, s_all, Matrix3x2.Identity, colour);
}
