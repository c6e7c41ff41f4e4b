/*
 * Covers the arithmetic of places: how parents pass on position, angle and scale, how objects
 * change parent or order, and how points are approached and compared. Objects are placed in the
 * world and then read back without a step, so results must be right as soon as a value is set.
 */
namespace Lumaren.Engine.Tests;

public sealed class PlaceTests : EngineTests
{
    [Fact]
    public void A_child_moves_turns_and_grows_with_its_parents()
    {
        var hand = new SceneObject("hand") { LocalPosition = new(1, 0) };
        var arm = new SceneObject("arm") { LocalPosition = new(2, 0), LocalAngle = 90 };
        var nurse = World.Place(new SceneObject("nurse") { arm });
        arm.Add(hand);
        // Turned by 90 degrees, the hand's (1, 0) becomes (0, 1), and the arm's (2, 0) is added.
        // The nurse's scale then makes (2, 1) into (-4, 2).
        AssertNear(new(2, 1), hand.Position);

        nurse.LocalScale = new(-2, 2);
        AssertNear(new(-4, 2), hand.Position);
    }

    [Fact]
    public void Moving_to_another_parent_keeps_the_place_that_is_seen()
    {
        var coin = new SceneObject("coin") { LocalPosition = new(3, 4), LocalAngle = 30 };
        World.Place(coin);
        var purse = World.Place(new SceneObject("purse") { LocalPosition = new(1, 1), LocalScale = new(2, 2), LocalAngle = 45 });
        coin.MoveTo(purse);
        AssertNear(new(3, 4), coin.Position);
        // The coin keeps its seen angle of 30 under a parent turned by 45, so its own becomes 30 -
        // 45 = -15.
        Assert.Equal(-15, coin.LocalAngle, 3f);
        Assert.Same(purse, coin.Parent);
        Assert.DoesNotContain(coin, _world.Roots);
        // The coin is now a child of the purse, so the move would close a circle.
        Assert.Throws<InvalidOperationException>(() => purse.MoveTo(coin));
    }

    /// <summary>
    /// The children start as c, b, a. A place past the end, such as 9, means the last one.
    /// </summary>
    [Theory]
    [InlineData(0, "acb")]
    [InlineData(1, "cab")]
    [InlineData(9, "cba")]
    public void Brothers_change_their_order(int place, string expected)
    {
        var bed = World.Place(new SceneObject("bed") { new SceneObject("c"), new SceneObject("b"), new SceneObject("a") });
        bed.Find("a")!.Place = place;
        Assert.Equal(expected, string.Concat(bed.Children.Select(static child => child.Name)));
    }

    [Theory]
    [InlineData(2, 1.2f, 1.6f)]
    [InlineData(5, 3, 4)]
    [InlineData(9, 3, 4)]
    public void A_step_towards_a_point_never_goes_past_it(float step, float x, float y)
    {
        // The point lies 5 away, so a step of 2 covers two fifths: (1.2, 1.6). From 5 on the
        // result must equal the target exactly.
        var place = Vector2.Zero.MovedTowards(new(3, 4), step);
        AssertNear(new(x, y), place);
        Assert.Equal(step >= 5, place == new Vector2(3, 4));
    }

    [Theory]
    [InlineData(0.9e-5f, true)]
    [InlineData(1.1e-5f, false)]
    public void Places_are_the_same_when_next_to_nothing_lies_between(float way, bool same) =>
        Assert.Equal(same, Vector2.Zero.IsAt(new(way, 0)));

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-4f, $"expected {expected}, was {actual}");
}
