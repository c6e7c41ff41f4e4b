/*
 * Checks how scenes replace one another. A scene is registered under a name with a function that
 * builds its root; Load asks for it, and the next step opens it if it may. Opened tells listeners,
 * and _pages records that call among the life events of old and new objects.
 */
namespace Lumaren.Engine.Tests;

public sealed class SceneTests : EngineTests
{
    private readonly List<string> _pages = [];

    [Fact]
    public void A_scene_is_held_until_its_word_and_replaces_all_that_is_not_kept()
    {
        var music = World.Place(new SceneObject("music"));
        music.Keep();
        var map = World.Place(new SceneObject("map") { new Diary("map", _pages) });
        _world.Scenes.Opened += name => _pages.Add($"{name} opened");
        _world.Scenes.Add("ward", () => new SceneObject("ward") { new Diary("ward", _pages) });

        var load = _world.Scenes.Load("ward");
        load.MayOpen = false;
        _world.Step(0.1);
        // While MayOpen is false, progress stops at 0.9 and the old scene stays whole.
        Assert.Equal(0.9f, load.Progress);
        Assert.True(map.Exists());

        _pages.Clear();
        load.MayOpen = true;
        _world.Step(0.1);
        Assert.Equal(1, load.Progress);
        // The old scene is gone before the new one is built, and listeners hear of it after
        // enabling but before the first start and frame.
        Assert.Equal(
            ["map disable", "map destroy", "ward create", "ward enable", "ward opened", "ward start", "ward frame", "ward late"],
            _pages);
        Assert.True(music.Exists());
        Assert.False(map.Exists());
    }

    [Fact]
    public void Only_objects_without_a_parent_can_be_kept()
    {
        var child = new SceneObject("child");
        World.Place(new SceneObject("parent") { child });
        child.Keep();
        Assert.False(child.IsKept);
    }

    [Fact]
    public void A_scene_opens_for_all_others_when_one_thing_or_one_listener_fails()
    {
        using var world = new World();
        var opened = new List<string>();
        // The failing listener is added first, so the second is reached only if its exception is
        // caught.
        world.Scenes.Opened += static _ => throw new InvalidOperationException("The door is stuck.");
        world.Scenes.Opened += opened.Add;
        world.Scenes.Add("broken", static () => throw new InvalidOperationException("There is no chair -3."));
        world.Scenes.Add("ward", static () => new SceneObject("ward"));
        foreach (var name in (string[])["broken", "ward"])
        {
            var load = world.Scenes.Load(name);
            world.Step(0.1);
            // A scene whose builder throws still counts as open and is announced, though it adds
            // no root.
            Assert.True(load.IsOpen);
        }
        Assert.Equal(["broken", "ward"], opened);
        Assert.Single(world.Roots, static root => root.Name == "ward");
    }
}
