/*
 * Checks the corners, clips and pixel sizes that images leave in a DrawBatch. The constructor
 * makes the window 2000 x 1000, so a box without a place lies around (1000, 500) and the expected
 * numbers are window pixels. Show places a canvas and draws it into _batch, which the tests then
 * read.
 */
namespace Lumaren.Engine.Tests;

public sealed class ImageTests : EngineTests
{
    /// <summary>100 x 50 art pixels on the whole of a page, of which 10 at each end keep their size.</summary>
    private static readonly Picture s_button = new("button", new(-50, -25, 100, 50), new(10, 5, 10, 5),
        [new Region(0, new(-50, -25, 100, 50), new(0, 0, 1, 1))]);

    private readonly DrawBatch _batch = new();

    public ImageTests() => _world.Resize(2000, 1000);

    [Fact]
    public void A_stretched_picture_keeps_its_borders_and_is_cut_where_the_bar_ends()
    {
        var image = new Image(s_button);
        Show(new Box("Button", size: (400, 200)) { image });
        Assert.Equal(9, _batch.Vertices.Length / 4);
        // The box reaches from 800 to 1200. Borders keep their 10 pixels, which are 10 / 100 = 0.1
        // of the picture, and the middle stretches between 810 and 1190. That makes three columns
        // by three rows, nine parts of four corners.
        Assert.Equal([(800, 0), (810, 0.1f), (1190, 0.9f), (1200, 1)], Columns());

        (image.Fill, image.Amount) = (ImageFill.FromLeft, 0.5f);
        _world.Draw(_batch);
        // Half of 400 ends at 1000, the middle of the stretched part and so 0.5 of the picture.
        // The right border is gone.
        Assert.Equal([(800, 0), (810, 0.1f), (1000, 0.5f)], Columns());
    }

    /// <summary>The middle between borders is plain. A picture that has none to a side is stretched that way as a whole.</summary>
    [Theory]
    [InlineData(10, 10, 400, 300, 1)]
    [InlineData(10, 0, 400, 20, 1)]
    [InlineData(10, 0, 400, 60, 3)]
    [InlineData(0, 0, 400, 20, 10)]
    public void The_stretched_middle_of_a_panel_does_not_tell_how_sharp_it_must_be(float side, float upper, float width, float height, float largest)
    {
        var page = new Page(40, 20);
        var panel = new Picture("panel", new(0, 0, 40, 20), new(side, upper, side, upper), [new Region(page.Number, new(0, 0, 40, 20), Area.Unit)]);
        Show(new Box("Panel", size: (width, height)) { new Image(panel) });
        Assert.Equal(largest, _batch.LargestPixelOf(page), 0.001f);
    }

    [Theory]
    [InlineData(0.125f, 1100, 400)]
    [InlineData(0.25f, 1100, 500)]
    [InlineData(0.5f, 1000, 600)]
    [InlineData(0.875f, 900, 400)]
    public void A_ring_fills_clockwise_from_the_top(float amount, float x, float y)
    {
        Show(new Box("Patience", size: (200, 200)) { new Image(Colour.White) { Fill = ImageFill.Ring, Amount = amount } });
        // The last corner is where the fill ends on the edge of the square: an eighth of a turn
        // from the top reaches the upper right corner, (1100, 400).
        var end = _batch.Vertices[^1].Position;
        Assert.Equal((x, y), (MathF.Round(end.X), MathF.Round(end.Y)));
    }

    [Fact]
    public void Groups_fade_and_clips_cut_what_they_hold_even_on_a_canvas_of_its_own()
    {
        var sparkle = new Box("Sparkle", size: (50, 50)) { new Canvas { Order = 5 }, new Image(Colour.White) };
        Show(new Box("Card", size: (400, 200)) { new Group { Opacity = 0.5f }, new Clipping(), new Image(Colour.White), sparkle });
        // The canvas of its own makes a second call, which must carry the card's clip too. Half of
        // 255 is rounded to 128.
        Assert.Equal([new Area(800, 400, 400, 200), new Area(800, 400, 400, 200)], _batch.Calls.Select(call => call.Clip!.Value));
        foreach (var corner in _batch.Vertices)
        {
            Assert.Equal(128, corner.Colour.A);
        }
    }

    private void Show(Box box)
    {
        World.Place(new ScreenCanvas("Test") { box });
        _world.Draw(_batch);
    }

    /// <summary>Where the parts of the picture begin and end in the window, and in the picture.</summary>
    private IEnumerable<(float, float)> Columns() => _batch.Vertices.ToArray()
        .Select(corner => (MathF.Round(corner.Position.X), MathF.Round(corner.Uv.X, 3))).Distinct().Order();
}
