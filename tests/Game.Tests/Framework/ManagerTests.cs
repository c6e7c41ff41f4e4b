/*
 * Checks with two scenes, each bringing a Porter of its own, that a SingletonPersistent survives
 * the change of scene and a later one gives way.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class ManagerTests
{
    [Fact]
    public void The_first_manager_outlives_its_scene_and_later_ones_remove_themselves()
    {
        using var game = new World(new WorldOptions { Strict = true });
        var (first, second) = (new Porter(), new Porter());
        game.Scenes.Add("morning", () => new SceneObject("porter") { first });
        game.Scenes.Add("evening", () => new SceneObject("porter") { second });
        foreach (var scene in (string[])["morning", "evening"])
        {
            game.Scenes.Load(scene);
            game.Step(0.1);
            Assert.Same(first, Porter.Instance);
        }
        Assert.True(first.IsOn);
        Assert.False(second.Exists());
        // One root is left, so the second porter's whole object is gone, not just the component.
        Assert.Single(game.Roots);
    }

    private sealed class Porter : SingletonPersistent<Porter>;
}
