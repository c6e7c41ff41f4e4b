/*
 * Sends icons from a start to a target in the ways that GiftMoveType offers, and checks the time
 * of landing, the number of icons and the bend of the path. Fly starts a flight with a callback
 * that raises _landed, and IconCount counts the icons below the AnimationController, whether they
 * fly or rest. The test of the path calls MoveControl directly and needs no flight.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class FlightTests : IDisposable
{
    private static readonly Vector2 s_start = new(-3, -2);
    private static readonly Vector2 s_target = new(4, 3);

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private int _landed;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The seconds are the expected moment of landing, checked from 0.1 s before to 0.2 s after.
    /// FlyUp with 1.0 must be silent at 0.9 and have called by 1.2.
    /// </summary>
    [Theory]
    [InlineData(GiftMoveType.Linear, 1.5)]
    [InlineData(GiftMoveType.Bezier, 1.7)]
    [InlineData(GiftMoveType.Bezier_Random, 1.7)]
    [InlineData(GiftMoveType.ZoomIn, 1.5)]
    [InlineData(GiftMoveType.Fade, 1.5)]
    [InlineData(GiftMoveType.FlyUp, 1.0)]
    [InlineData(GiftMoveType.Multi_Bezier_Double, 1.81)]
    public void The_caller_is_called_once_when_the_last_icon_has_landed(GiftMoveType type, double seconds)
    {
        Fly(type);
        _game.Run(seconds - 0.1);
        Assert.Equal(0, _landed);
        _game.Run(seconds: 0.3);
        Assert.Equal(1, _landed);
        // Two more seconds would bring to light a second call from an icon that lands late.
        _game.Run(seconds: 2);
        Assert.Equal(1, _landed);
    }

    /// <summary>
    /// The value asks for a number of icons only in some ways: Numerous makes 24 of 24 but still
    /// one of 0, while Expand and Appear make six of 0.
    /// </summary>
    [Theory]
    [InlineData(GiftMoveType.Multi_Bezier_Expand, 0, 6)]
    [InlineData(GiftMoveType.Multi_Bezier_Appear, 0, 6)]
    [InlineData(GiftMoveType.Multi_Bezier_Numerous, 24, 24)]
    [InlineData(GiftMoveType.Multi_Bezier_Numerous, 0, 1)]
    public void Icons_are_used_again_by_the_next_flight(GiftMoveType type, int value, int icons)
    {
        Fly(type, value);
        Assert.Equal(icons, IconCount());
        _game.Run(seconds: 3);
        Assert.Equal(1, _landed);
        Fly(type, value);
        // The landed icons were kept and fly again; new ones beside them would make 48 instead of
        // 24.
        Assert.Equal(icons, IconCount());
        _game.Run(seconds: 3);
        Assert.Equal(2, _landed);
    }

    [Fact]
    public void One_icon_alone_leaves_from_where_it_was_seen()
    {
        Fly(GiftMoveType.Multi_Bezier_Numerous, 1);
        // Checked before any time has run, so the icon must be placed by the call itself.
        Assert.Equal(s_start, AnimationController.Instance.Object.Children.Single(static child => child.Name == "move_Item").Position);
    }

    [Fact]
    public void The_way_bends_towards_the_corner_that_its_sign_says()
    {
        // With 1 or -1 the point is a corner of the rectangle between start and end: 1 lies to the
        // left of the way, -1 to the right.
        Assert.Equal(new Vector2(2, 0), MiddleOf(new(0, 0), new(2, 2), -1));
        Assert.Equal(new Vector2(0, 2), MiddleOf(new(0, 0), new(2, 2), 1));
        Assert.Equal(new Vector2(0, 0), MiddleOf(new(0, 2), new(2, 0), -1));
        Assert.Equal(new Vector2(2, 2), MiddleOf(new(0, 2), new(2, 0), 1));
        // Half the bend goes half as far from the middle (1, 1) towards the corner (2, 0).
        Assert.Equal(new Vector2(1.5f, 0.5f), MiddleOf(new(0, 0), new(2, 2), -0.5f));
        // A level way spans no rectangle, so the point stays in the middle.
        Assert.Equal(new Vector2(1, 1), MiddleOf(new(0, 1), new(2, 1), -1));
    }

    private static Vector2 MiddleOf(Vector2 start, Vector2 end, float bend) => MoveControl.GetPath(start, end, bend);

    private static int IconCount() => AnimationController.Instance.Object.Children.Count(static child => child.Name == "move_Item");

    private void Fly(GiftMoveType type, int value = 0) => AnimationController.Instance.Move(
        Pictures.Get("ui/coin"), new(100, 100), [Colour.White, Colour.White], s_start, s_target, type, () => _landed++, value);
}
