/*
 * Checks how far the village can be dragged, how close the wheel can bring it, and where the
 * camera flies. Dragging is read from the position of the village, zooming and flying from the
 * camera itself. The helpers post pointer events and let a little time pass after each, so that
 * the game handles them one by one. xUnit creates the class anew for each test, so each has its
 * own map, which `Dispose` closes.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class CameraTests : IDisposable
{
    private const float Near = 0.01f;

    private readonly MapFixture _map = new();

    private static Vector2 Village => DecorateController.Instance!.Object.LocalPosition;

    private Camera Camera => _map.Game.World.Camera;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void The_player_drags_the_village_as_far_as_it_reaches()
    {
        _map.Game.Run(seconds: 1);
        Drag(by: new(-300, 100));
        // The view is 10 units high on 900 pixels, so 300 pixels are about 3.33 units. Downwards,
        // 100 pixels would be 1.11, but the village stops at -0.8.
        Assert.Equal(-300 * 10 / 900f, Village.X, Near);
        Assert.Equal(-0.8f, Village.Y, Near);

        for (var i = 0; i < 5; i++)
        {
            Drag(by: new(-700, -400));
        }
        // The village reaches 19 units from the middle, and half the width of the view is taken
        // off. At 16:9 that leaves 19 - 8.89 = 10.11.
        var end = 19 - 5 * Camera.Aspect;
        Assert.Equal((-end, 0.7f), (Village.X, Village.Y));

        // A wider window sees more of it.
        _map.Game.World.Resize(3000, 900);
        // At 3000 x 900 the limit shrinks to about 2.33, and the village must be pulled back
        // without a drag.
        _map.Game.Run(seconds: 0.1);
        Assert.Equal(-(19 - 5 * Camera.Aspect), Village.X, Near);
    }

    [Fact]
    public void The_wheel_brings_the_village_closer_within_limits()
    {
        _map.Game.Run(seconds: 1);
        Turn(1);
        Assert.InRange(Camera.HalfHeight, 4, 4.99f);
        // Far more notches than needed, to show that the view stops at 3.5, and at 5 the other
        // way.
        Turn(50);
        Assert.Equal(3.5f, Camera.HalfHeight);
        Turn(-50);
        Assert.Equal(5, Camera.HalfHeight);
    }

    [Fact]
    public void The_camera_flies_in_and_back_to_where_nothing_but_the_village_is_seen()
    {
        var camera = CameraController.Instance!;
        var arrived = 0;

        camera.ZoomOutCam();
        // Follows the flight out at once and must replace it. The camera ends 0.75 above the
        // point, and the callback is called once.
        camera.ZoomInCam(new Vector2(15, 2), () => arrived++);
        _map.Game.Run(seconds: 1.1);
        Assert.Equal((3.5f, new Vector2(15, 2.75f), 1), (Camera.HalfHeight, Camera.Position, arrived));

        camera.ZoomOutCam();
        _map.Game.Run(seconds: 1);
        // From x = 15 the wide view would show what lies beyond the village, so the camera also
        // moves back to its limit.
        Assert.Equal((5, new Vector2(19 - 5 * Camera.Aspect, -0.8f)), (Camera.HalfHeight, Camera.Position));

        // Closer onto a thing; and back after the first decoration, too.
        camera.ZoomInCam(World.Place(new SceneObject("Mill").At(-4, 0)));
        _map.Game.Run(seconds: 1.1);
        Assert.Equal((2.5f, new Vector2(-4, 0.75f)), (Camera.HalfHeight, Camera.Position));
        camera.ZoomOutCamDecorLv4();
        _map.Game.Run(seconds: 1.1);
        Assert.Equal((5, new Vector2(0.25f, -0.8f)), (Camera.HalfHeight, Camera.Position));
    }

    private void Drag(Vector2 by)
    {
        var start = new Vector2(800, 450);
        Post(PointerAction.Press, start);
        Post(PointerAction.Move, start + by / 2);
        Post(PointerAction.Move, start + by);
        Post(PointerAction.Release, start + by);
    }

    private void Turn(float notches)
    {
        _map.Game.World.Input.Post(new PointerEvent(PointerAction.Wheel, new(800, 450), notches));
        _map.Game.Run(seconds: 0.05);
    }

    private void Post(PointerAction action, Vector2 at)
    {
        _map.Game.World.Input.Post(new PointerEvent(action, at));
        _map.Game.Run(seconds: 0.02);
    }
}
