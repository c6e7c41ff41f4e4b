/*
 * Checks how boxes find their place and size: on a screen that covers the window, inside a parent
 * box, and on a canvas that stands in the world. A screen has a measure of its own, apart from the
 * window's pixels.
 */
namespace Lumaren.Engine.Tests;

public sealed class BoxTests : EngineTests
{
    [Theory]
    [InlineData(1600, 900, 1777.8f, 1000)]
    [InlineData(2400, 1000, 2400, 1000)]
    [InlineData(1200, 900, 1650, 1237.5f)]
    public void A_screen_covers_every_window_and_its_boxes_keep_to_their_edges(int width, int height, float across, float up)
    {
        var gear = new Box("Gear", size: (80, 60), at: (-20, -10), anchor: Anchor.TopRight);
        var bar = new Box("Bar", size: (-100, 50), anchor: Anchor.AcrossBottom);
        var screen = World.Place(new ScreenCanvas("Hud") { gear, bar });
        _world.Camera.Position = new(7, 3);
        _world.Resize(width, height);
        _world.Step(0.1);

        // 1200 by 900 would be only 1333 wide at a height of 1000, so the width becomes 1650 and
        // the height grows to 1650 * 900 / 1200 = 1237.5.
        Assert.Equal(across, screen.Size.X, 0.1f);
        Assert.Equal(up, screen.Size.Y, 0.1f);
        Assert.Equal(across - 100, bar.Size.X, 0.1f);
        // Its middle is half its size and its distance away from the corner of the window.
        var pixel = height / up;
        var seen = _world.Camera.ToWindow(gear.Position);
        Assert.Equal(width - 60 * pixel, seen.X, 0.1f);
        Assert.Equal(40 * pixel, seen.Y, 0.1f);
    }

    [Theory]
    [InlineData(1649, WindowShape.Tablet)]
    [InlineData(1650, WindowShape.Usual)]
    [InlineData(1999, WindowShape.Usual)]
    [InlineData(2000, WindowShape.Long)]
    public void Layouts_can_ask_for_the_shape_of_the_window(int width, WindowShape shape)
    {
        _world.Resize(width, 1000);
        Assert.Equal(shape, _world.Camera.Shape);
    }

    [Fact]
    public void A_box_grows_around_its_pivot_and_keeps_its_place_when_it_is_moved_by_code()
    {
        var coin = new Box("Coin", size: (100, 100), anchor: Anchor.TopLeft) { Pivot = new(0, 1) };
        var card = new Box("Card", size: (400, 200)) { coin };
        World.Place(card);
        coin.LocalScale = new(2, 2);
        // The pivot holds the upper left corner at -200, 100; at double size the coin reaches to
        // 0, -100.
        Assert.True(coin.Contains(new(-1, -99)));
        Assert.False(coin.Contains(new(1, -101)));

        coin.LocalPosition = new(10, 20);
        Assert.Equal(new Vector2(10, 20), coin.Position);
        card.Size = new(600, 200);
        // The card's left edge moves from -200 to -300 and takes the coin along, from 10 to -90.
        Assert.Equal(new Vector2(-90, 20), coin.Position);
    }

    [Fact]
    public void A_bubble_stands_in_the_world_with_a_hundred_pixels_to_the_unit()
    {
        var icon = new Box("Icon", size: (64, 64), at: (-10, 0), anchor: Anchor.Right);
        var bubble = new WorldCanvas("Bubble", size: (200, 100), at: (0, 1), anchor: Anchor.Bottom) { icon };
        World.Place(new SceneObject("patient") { bubble }).Position = new(3, 0);
        // The icon's middle is 100 - 10 - 32 = 58 pixels right of the bubble's, so 0.58 units from
        // x 3; the bubble's foot is at 1 and its middle at 1.5.
        AssertAt(new(3.58f, 1.5f), icon);

        bubble.LocalScale = new(2, 2);
        // Scaling doubles the 0.58 to 1.16 around the bubble's middle; the move to the bed then
        // keeps place and scale.
        AssertAt(new(4.16f, 1.5f), icon);
        bubble.MoveTo(World.Place(new SceneObject("bed")));
        AssertAt(new(4.16f, 1.5f), icon);
        Assert.Equal(2, bubble.LocalScale.X, 0.001f);

        static void AssertAt(Vector2 place, Box box) => Assert.Equal(0, Vector2.Distance(place, box.Position), 0.001f);
    }
}
