namespace Lumaren.Engine.Tests;

public class ClosenessTests
{
    [Theory]
    [InlineData(50, 100, 0, 1)]
    [InlineData(25, 50, 0, 0.5f)]
    [InlineData(50, 100, 45, 1)]
    // Stretched to one side only.
    [InlineData(50, 300, 0, 3)]
    public void The_largest_pixel_of_a_page_counts(float height, float width, float angle, float largest)
    {
        var (page, other) = (new Page(200, 100), new Page(10, 10));
        var batch = new DrawBatch();
        batch.Begin();
        var turned = Matrix3x2.CreateRotation(angle * MathF.PI / 180);
        // Half of the page to each side, next to something much smaller on it and something much larger on another one.
        batch.Quad(page.Number, new Area(0, 0, width, height), new Area(0, 0, 0.5f, 0.5f), turned, Colour.White);
        batch.Quad(page.Number, new Area(0, 0, 1, 1), Area.Unit, turned, Colour.White);
        batch.Quad(other.Number, new Area(0, 0, 900, 900), Area.Unit, turned, Colour.White);
        batch.End();

        Assert.Equal(largest, batch.LargestPixelOf(page), 0.001f);
        Assert.Equal(0, batch.LargestPixelOf(new Page(1, 1)));
    }
}
