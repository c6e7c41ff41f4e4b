/*
 * Checks that snowflakes keep their place in the village while the camera zooms in. The world is
 * drawn before and after the zoom with no frame between, and the corners are turned back into
 * world positions, so any difference comes from the zoom.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class SnowfallTests
{
    [Fact]
    public void No_flake_jumps_while_the_camera_comes_closer()
    {
        using var game = HeadlessGame.Start();
        World.Place(new SceneObject("Weather") { new Snowfall() });
        game.Run(seconds: 60);
        var flakes = Flakes();
        // Assert.All passes on an empty list, so there must be flakes first.
        Assert.NotEmpty(flakes);

        game.World.Camera.HalfHeight -= 0.1f;
        Assert.All(flakes.Zip(Flakes()), static pair => Assert.Equal(0, Vector2.Distance(pair.First, pair.Second), 0.01f));

        // All their corners, where they are in the village.
        List<Vector2> Flakes()
        {
            var batch = new DrawBatch();
            game.World.Draw(batch);
            return [.. batch.Vertices.ToArray().Select(corner => game.World.Camera.ToWorld(new(corner.Position.X, corner.Position.Y)))];
        }
    }
}
