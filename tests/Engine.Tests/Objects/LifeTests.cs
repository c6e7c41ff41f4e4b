/*
 * Pins down when components are created, enabled, started, run and removed. Objects holding Diary
 * components go into the world, the tests switch or destroy them between calls of Step, and the
 * shared list _pages is compared with the expected order of events. Doing runs an action in its
 * frame, for changes that must happen in the middle of a step.
 */
namespace Lumaren.Engine.Tests;

public sealed class LifeTests : EngineTests
{
    private readonly List<string> _pages = [];

    /// <summary>
    /// Each stage passes through the whole tree before the next begins: "b create" comes before "a
    /// enable". Start waits for the first step.
    /// </summary>
    [Fact]
    public void A_tree_is_created_and_enabled_before_placing_returns_and_starts_with_its_first_frame()
    {
        World.Place(new SceneObject("ward")
        {
            new Diary("a", _pages),
            new SceneObject("bed") { new Diary("b", _pages) },
        });
        _pages.Add("placed");
        _world.Step(0.1);

        Assert.Equal(
            ["a create", "b create", "a enable", "b enable", "placed",
                "a start", "b start", "a frame", "b frame", "a late", "b late"],
            _pages);
    }

    [Fact]
    public void What_is_kept_off_runs_nothing_until_it_is_switched_on()
    {
        var lamp = new SceneObject("lamp") { new Diary("lamp", _pages) };
        lamp.Active = false;
        var ward = World.Place(new SceneObject("ward") { lamp });
        _world.Step(0.1);
        Assert.Empty(_pages);

        lamp.Active = true;
        Assert.Equal(["lamp create", "lamp enable"], _pages);
        // Switching off the ward already disables the lamp, so the lamp's own switch adds no
        // second "lamp disable". It does keep the lamp off when the ward comes back.
        ward.Active = false;
        lamp.Active = false;
        ward.Active = true;
        _world.Step(0.1);
        Assert.Equal(["lamp create", "lamp enable", "lamp disable"], _pages);
    }

    [Fact]
    public void The_destroyed_count_as_missing_at_once_and_leave_when_the_frame_ends()
    {
        var diary = new Diary("a", _pages);
        var cup = new SceneObject("cup") { diary };
        var tray = World.Place(new SceneObject("tray") { cup });
        _world.Step(0.1);
        _pages.Clear();

        tray.Destroy();
        Assert.False(tray.Exists());
        Assert.False(cup.Exists());
        Assert.False(diary.Exists());
        // Exists turns false at once, but the callbacks wait: the next step still runs frame and
        // late before disable and destroy.
        Assert.Empty(_pages);

        _world.Step(0.1);
        Assert.Equal(["a frame", "a late", "a disable", "a destroy"], _pages);
        Assert.Empty(_world.Roots);
    }

    [Fact]
    public void Somebody_switched_off_by_another_in_the_same_frame_gets_no_more_frames()
    {
        var second = new SceneObject("second") { new Diary("second", _pages) };
        // The first object must be placed before the second, so that its action runs before the
        // second's turn in the same step.
        World.Place(new SceneObject("first") { new Doing(() => second.Active = false) });
        World.Place(second);
        _world.Step(0.1);
        Assert.DoesNotContain("second frame", _pages);
    }

    [Fact]
    public void A_broken_component_does_not_stop_the_others()
    {
        using var world = new World();
        var lines = new List<string>();
        void Write(string level, string text) => lines.Add(text);
        // Log.Written is static and outlives this world, so the listener is taken off again after
        // the step.
        Log.Written += Write;
        World.Place(new SceneObject("broken") { new Doing(() => throw new InvalidOperationException("no ink")) });
        World.Place(new SceneObject("sound") { new Diary("sound", _pages) });
        world.Step(0.1);
        Log.Written -= Write;

        Assert.Contains("sound frame", _pages);
        // Whoever reads the log learns what happened, to whom, and in which line of code.
        Assert.Contains(lines, line => line.Contains("broken") && line.Contains("no ink") && line.Contains(nameof(A_broken_component_does_not_stop_the_others)));
    }

    private sealed class Doing(Action action) : Component
    {
        protected override void OnFrame() => action();
    }
}
