/*
 * Places the loading picture of each hospital in a wide, a squarer and an upright window, and
 * checks that its scene covers the four corners and so the whole window.
 */
namespace Lumaren.Game.Tests.StartUp;

public sealed class LoadingPictureTests
{
    [Theory]
    [InlineData(1680, 720)]
    [InlineData(1024, 768)]
    [InlineData(720, 1280)]
    public void Every_hospitals_village_hides_what_loads_behind_it_in_a_window_of_any_shape(int width, int height)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(width, height);
        for (var hospital = 1; hospital <= MapScene.Count; hospital++)
        {
            // Set before the curtain is made, so that the curtain shows this hospital's village.
            GameSetting.IDHospital = hospital;
            var curtain = World.Place(Templates.Make("Prefabs/UI/Map/UILoading")!);
            game.Run(0.1);
            var scene = (Box)curtain.Find("Scene")!;
            foreach (var corner in (Vector2[])[Vector2.Zero, new(width, 0), new(0, height), new(width, height)])
            {
                Assert.True(scene.Contains(game.World.Camera.ToWorld(corner)), $"Hospital {hospital} leaves {corner} open.");
            }
            // Removed before the next hospital's curtain takes its place.
            curtain.Destroy();
        }
    }
}
