/*
 * Checks the order in which drawables are drawn and how quads are gathered into calls. Place puts
 * a named Mark into the world, and Mark writes its name to _drawn instead of adding quads, so the
 * list runs from the back to the front.
 */
namespace Lumaren.Engine.Tests;

public sealed class OrderTests : EngineTests
{
    private readonly List<string> _drawn = [];

    [Fact]
    public void Layer_then_order_then_feet_decide_what_is_in_front()
    {
        // "popup" comes last despite its order of -5 because the layer counts first; at the equal
        // order of 24 the lower feet, y -2, come after y 3.
        Place("popup", Layer.Popup, -5);
        Place("low feet", Layer.Default, 24, y: -2);
        Place("high feet", Layer.Default, 24, y: 3);
        Place("behind", Layer.Default, -1);
        Place("floor", Layer.Default, -1000);
        Place("front", Layer.Default, 25, y: 4);
        _world.Draw(new DrawBatch());
        Assert.Equal(["floor", "behind", "high feet", "low feet", "front", "popup"], _drawn);
    }

    [Fact]
    public void Neighbours_on_one_page_share_a_call_and_a_clip_parts_them()
    {
        var batch = new DrawBatch();
        batch.Begin();
        var unit = new Area(0, 0, 1, 1);
        batch.Quad(1, unit, unit, Matrix3x2.Identity, Colour.White);
        batch.Quad(1, unit, unit, Matrix3x2.Identity, Colour.White);
        batch.PushClip(new Area(0, 0, 10, 10));
        batch.PushClip(new Area(5, 5, 10, 10));
        // Nested clips intersect: what is left runs from 5 to 10 both ways, hence 5 by 5.
        batch.Quad(1, unit, unit, Matrix3x2.Identity, Colour.White);
        batch.PopClip();
        batch.PopClip();
        // As small as a point, it needs no page.
        batch.Quad(3, unit, unit, Matrix3x2.CreateScale(0), Colour.White);
        // This one is expected as quad 3, so the quad scaled to nothing took no place in the
        // count.
        batch.Quad(2, unit, unit, Matrix3x2.Identity, Colour.White);
        batch.End();
        Assert.Equal(
            [new(1, Blend.Normal, null, 0, 2), new(1, Blend.Normal, new Area(5, 5, 5, 5), 2, 1), new(2, Blend.Normal, null, 3, 1)],
            batch.Calls);
    }

    private void Place(string name, Layer layer, int order, float? y = null) =>
        World.Place(new SceneObject(name)
        {
            new Mark(_drawn) { Layer = layer, Order = order, Stands = y is not null },
        }).Position = new Vector2(0, y ?? 0);

    private sealed class Mark(List<string> drawn) : Drawable
    {
        protected override void Draw(DrawBatch batch) => drawn.Add(Object.Name);
    }
}
