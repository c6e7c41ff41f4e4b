/*
 * Checks where rows, columns and grids put their children and how Fit sizes a box to what it
 * holds. Layout is worked out while the world steps, so a test places or changes its boxes, steps
 * once and then reads sizes and places. Places count from the parent's middle, with Y upwards.
 */
namespace Lumaren.Engine.Tests;

public sealed class LayoutTests : EngineTests
{
    [Fact]
    public void Rows_columns_and_grids_follow_what_they_hold()
    {
        var (first, second, third) = (Item(100, 40), Item(60, 60), Item(80, 20));
        var row = new Box("Row", size: (0, 0)) { new Row(gap: 10), new Fit(), first, second };
        var column = new Box("Column", size: (300, 200)) { new Column(gap: 5) { Padding = new(0, 15, 0, 0) }, row, third };
        World.Place(new ScreenCanvas("Test") { column });
        _world.Step(0.1);
        Assert.Equal(new Vector2(170, 60), row.Size);
        // The column's top is at 100, less 15 of padding is 85. The row is 60 high, so its middle
        // is at 55. After a gap of 5 the third item starts at 20 and has its middle at 10.
        AssertAt([(0, 55), (0, 10)], row, third);
        AssertAt([(-35, 0), (55, 0)], first, second);

        second.Active = false;
        third.Size = new(80, 40);
        _world.Step(0.1);
        // Without the second item the row is 40 high: 85 - 20 = 65, and the third, now 40 high,
        // has its middle at 85 - 40 - 5 - 20 = 20.
        AssertAt([(0, 65), (0, 20)], row, third);
        AssertAt([(0, 0)], first);
    }

    [Fact]
    public void A_grid_fills_its_rows_from_the_upper_left()
    {
        Box[] tiles = [Item(1, 1), Item(1, 1), Item(1, 1)];
        var grid = new Box("Grid", size: (250, 500)) { new Grid(cell: (100, 50), gap: (10, 20)), new Fit(width: false) };
        Array.ForEach(tiles, grid.Add);
        World.Place(new ScreenCanvas("Test") { grid });
        _world.Step(0.1);
        // Two cells and a gap take 210 of the 250, and a third would need 320, so three tiles make
        // two rows: 50 + 20 + 50 = 120. The 210 are centred, which puts the columns at -55 and 55.
        Assert.Equal(new Vector2(250, 120), grid.Size);
        AssertAt([(-55, 35), (55, 35), (-55, -35)], tiles);
    }

    [Fact]
    public void What_is_arranged_can_be_moved_until_something_changes_and_costs_nothing_meanwhile()
    {
        var item = Item(50, 50);
        var label = new Box("Label") { new Label("Ward 3"), new Fit() };
        World.Place(new ScreenCanvas("Test") { new Box("Row") { new Row(), item, label } });
        _world.Step(0.1);
        var place = item.LocalPosition;
        item.LocalPosition += new Vector2(0, 30);
        var batch = new DrawBatch();
        // These frames show that the moved item is left alone, and let first-time allocations
        // happen before counting starts.
        Pass(10);
        Assert.Equal(place + new Vector2(0, 30), item.LocalPosition);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Pass(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Pass(int frames)
        {
            for (; frames > 0; frames--)
            {
                _world.Step(0.1);
                _world.Draw(batch);
            }
        }
    }

    private static Box Item(float width, float height) => new("Item", size: (width, height));

    /// <summary>
    /// Compares without a tolerance, box by box in the order given.
    /// </summary>
    private static void AssertAt((float, float)[] places, params Box[] boxes) =>
        Assert.Equal(places, boxes.Select(static box => (box.LocalPosition.X, box.LocalPosition.Y)));
}
